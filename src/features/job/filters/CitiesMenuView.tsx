import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { sameId, type RegionCode } from '@/app/records/common';
import { getCities, getHotCities, getProvinces } from '@/app/regions';
import { navBarMetrics, windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import type { CityEntry } from '../places';

export interface CitiesMenuViewProps {
  visible?: boolean;
  /** The province that shows first. Read once. */
  provinceCode?: RegionCode;
  provinceName?: string;
  /** The panel stays open for its owner to hide. */
  selectedCity: (place: CityEntry) => unknown;
  /** Drawn above the hot cities. */
  children?: ReactNode;
}

interface Entry {
  code: RegionCode;
  name?: string;
}

const RECOMMENDED: Entry = { code: 0, name: '推荐' };
const WHOLE_PROVINCE: Entry = { code: '0', name: '全部' };

/** Provinces beside the cities of one of them. While hidden it remembers which. */
export function CitiesMenuView(props: CitiesMenuViewProps) {
  const { visible, provinceCode = 0, provinceName, selectedCity, children } = props;
  const [province, setProvince] = useState<Entry>({ code: provinceCode, name: provinceName });
  if (!visible) return null;

  const provinceList = [RECOMMENDED, ...getProvinces()];
  const isFirstPage = province.code === RECOMMENDED.code;
  const cityList = isFirstPage ? getHotCities() : [WHOLE_PROVINCE, ...getCities(province.code)];
  const choose = ({ code, name }: Entry) =>
    selectedCity({
      provinceCode: province.code,
      provinceName: province.name,
      cityCode: code,
      cityName: name,
    });

  return (
    <View style={styles.panel}>
      <ScrollView style={styles.provinces} contentContainerStyle={styles.clear}>
        {provinceList.map((entry) => {
          const isShown = sameId(entry.code, province.code);
          return (
            <Touchable
              key={entry.code}
              aria-selected={isShown}
              style={[commonStyles.center, styles.province, isShown && styles.shownProvince]}
              onPress={() => setProvince(entry)}
            >
              <Text numberOfLines={2} style={[styles.name, isShown && styles.shownName]}>
                {entry.name}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
      <ScrollView key={province.code} style={commonStyles.fill} contentContainerStyle={styles.clear}>
        {isFirstPage && children}
        {isFirstPage && <Text style={styles.heading}>热门城市</Text>}
        <View style={styles.cities}>
          {cityList.map((city) => (
            <Touchable
              key={city.code}
              style={[commonStyles.center, styles.city]}
              onPress={() => choose(city)}
            >
              <Text numberOfLines={2} style={styles.name}>
                {city.name}
              </Text>
            </Touchable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.mist,
    backgroundColor: colors.white,
  },
  clear: { paddingBottom: navBarMetrics.IphoneXTH },
  provinces: { flexGrow: 0, flexShrink: 0, width: 100, backgroundColor: colors.ground },
  province: { height: 50, paddingHorizontal: 8 },
  shownProvince: { backgroundColor: colors.white },
  name: { fontSize: 13, lineHeight: 16, textAlign: 'center' },
  shownName: { fontWeight: '600', color: colors.accent },
  heading: { marginTop: pageMargin2, marginLeft: pageMargin2, fontSize: 13, color: colors.muted },
  // No padding on the right: slack for rounding, or the second cell of a row could wrap.
  cities: { flexDirection: 'row', flexWrap: 'wrap', gap: 15, padding: pageMargin2, paddingRight: 0 },
  city: {
    width: (windowWidth - 145) / 2,
    height: 35,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colors.mist,
    borderRadius: 4,
  },
});
