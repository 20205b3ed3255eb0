/*
 * Lists a sticker's style, elements, body parts and sizes, one labelled row for each, with every
 * value in a small box of its own. `splitTags` turns each field of the SKU into its values.
 */
import { StyleSheet, View } from 'react-native';
import { splitTags } from '@/app/lists';
import { marketColors } from '@/assets/market/marketColors';
import { colors } from '@/components/styles';
import { Grid, Text } from '@/components/uiKit';
import { FactRow } from '@/features/market/product/productBlocks';
import type { MarketSku } from '@/features/market/types';

/**
 * The order here is the order of the rows. `as const` keeps the field names as literal types,
 * which lets `sku[field]` be checked against `MarketSku`.
 */
const FACTS = [
  ['styleTags', '设计风格'],
  ['elementTags', '包含元素'],
  ['partTags', '适合部位'],
  ['sizeTags', '尺寸大小'],
] as const;

/** A fact without values gets no row. */
export function StickerFacts({ sku }: { sku: MarketSku }) {
  return FACTS.map(([field, label]) => {
    // The values are keyed by index below, so the same tag appearing twice causes no clash of
    // keys.
    const values = splitTags(sku[field]);
    if (values.length === 0) return null;
    return (
      <FactRow key={field} label={label} mark={<View style={styles.mark} />}>
        <Grid style={styles.values}>
          {values.map((value, index) => (
            <Text key={index} style={styles.value}>
              {value}
            </Text>
          ))}
        </Grid>
      </FactRow>
    );
  });
}

const styles = StyleSheet.create({
  mark: { width: 5, height: 5, marginRight: 7, backgroundColor: marketColors.action },
  values: { gap: 6 },
  value: {
    paddingHorizontal: 10,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    backgroundColor: colors.ground,
  },
});
