/*
 * Draws the contents of the two filter menus: categories in two columns, and brands as a grid of
 * logos. Both report a choice through `onSelected` and leave closing the menu and querying again
 * to their parent. The only state is the first-level category being browsed; tapping the left
 * column changes that alone, and a choice is made in the right one.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { OptionColumn } from '@/components/dropDowns/OptionColumn';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Grid, NetImage, PillButton, Text, Touchable } from '@/components/uiKit';
import type { Named } from '../types';
import type { Brand, FilterCategory } from './api';

interface CateProps {
  cates: FilterCategory[];
  selectCateId?: string;
  onSelected: (category: Named) => unknown;
}

interface BrandProps {
  brands: Brand[];
  /** Called without a brand for all of them. */
  onSelected: (brand?: Brand) => unknown;
}

/**
 * On a window 375 wide this gives 87.5, so a logo is 86.5 wide. A cell is a quarter of 375 less
 * the grid's padding of 5, or 92.5, which leaves 6 between logos.
 */
const BRAND_SIDE = (windowWidth - 25) / 4;

/**
 * Another `name` changes just the label: the option "全部" still carries the parent category, so
 * choosing it selects the parent itself.
 */
const optionOf = (category: Named, name = category.name ?? '') => ({ code: category._id, name, category });

/** First-level categories at the left; at the right the one shown, as "全部", and its children. */
export function CateFilterList({ cates, selectCateId, onSelected }: CateProps) {
  // Found only when the selected id is a first-level category; for a child it is undefined.
  const chosenParent = cates.find(({ _id }) => _id === selectCateId);
  const marked = chosenParent?.children?.[0]?._id ?? selectCateId;
  // Opens on the selected category, or on the parent whose children include it. The value is
  // computed at mounting only, which is enough because the filter bar mounts this list anew at
  // each opening. If nothing matches, the right column stays empty until a category is tapped.
  const [shown, setShown] = useState(
    chosenParent ?? cates.find(({ children }) => children?.some(({ _id }) => _id === selectCateId)),
  );
  return (
    <View style={styles.columns}>
      <OptionColumn
        side
        options={cates.map((category) => optionOf(category))}
        selected={shown?._id}
        style={commonStyles.fill}
        onSelect={({ category }) => setShown(category)}
      />
      <OptionColumn
        options={
          shown ? [optionOf(shown, '全部'), ...(shown.children ?? []).map((child) => optionOf(child))] : []
        }
        selected={marked}
        style={styles.children}
        onSelect={({ category }) => onSelected(category)}
      />
    </View>
  );
}

/**
 * The button under the grid stays in place while the brands scroll. Its arrow function calls
 * `onSelected` with no argument, so a press event can never be taken for a brand.
 */
export function BrandFilterGrid({ brands, onSelected }: BrandProps) {
  return (
    <View style={styles.brands}>
      <ScrollView>
        <Grid style={styles.grid}>
          {brands.map((brand, index) => (
            <Touchable key={index} style={styles.brand} onPress={() => onSelected(brand)}>
              <NetImage source={brand.pic} style={styles.logo} />
              <Text numberOfLines={1} style={styles.name}>
                {brand.name}
              </Text>
            </Touchable>
          ))}
        </Grid>
      </ScrollView>
      <PillButton text="显示全部" height={30} outlined style={styles.all} onPress={() => onSelected()} />
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  children: { flex: 1, backgroundColor: '#fbfbfc' },
  brands: { flex: 1, backgroundColor: marketColors.ground },
  grid: { padding: 2.5 },
  brand: { width: '25%', alignItems: 'center', paddingTop: 2.5 },
  logo: { width: BRAND_SIDE - 1, height: BRAND_SIDE - 1, borderRadius: 4, backgroundColor: colors.white },
  name: { fontSize: 12, lineHeight: 26 },
  all: { margin: 12 },
});
