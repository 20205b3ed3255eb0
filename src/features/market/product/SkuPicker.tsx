/*
 * Draws the sheet in which a SKU and a quantity are picked, wholly from the `choice` it is given.
 * It holds no state: taps on values and on the stepper go up as callbacks, and the new choice
 * comes back as props. One tip, worked out from the choice, decides the price line, the button's
 * text and colour, and whether it can be pressed.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { BottomSheet } from '@/components/dialogs/BottomSheet';
import { windowHeight } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Chip, Divider, Grid, IconButton, NetImage, PillButton, Text } from '@/components/uiKit';
import { Stepper } from '../components/Stepper';
import type { MarketSku } from '../types';
import {
  getNoCommodityTip,
  isSelected,
  selectedValue,
  stockOf,
  withFewer,
  withMore,
  type SkuChoice,
  type SpecRow,
  type SpecValue,
} from './skuChoice';

interface Props {
  rows: SpecRow[];
  choice: SkuChoice;
  /**
   * Changes the button's text alone; what confirming does is up to `onConfirm`.
   */
  isBuyNow: boolean;
  /** Keeps the quantity row while the stock is short of the quantity. */
  adjustsToStock: boolean;
  renderPrice: (sku: MarketSku) => ReactNode;
  onValuePress: (specId: string, valueId: string) => unknown;
  /**
   * Receives a function from choice to choice, not a number, so the holder can apply it to its
   * newest state instead of the one this render saw.
   */
  onCountPress: (change: (choice: SkuChoice) => SkuChoice) => unknown;
  onConfirm: () => unknown;
  onCancel: () => unknown;
}

/**
 * One row of the specification, with a second line of chips when the selected value is a group.
 */
function SpecValues({
  row,
  choice,
  onValuePress,
}: { row: SpecRow } & Pick<Props, 'choice' | 'onValuePress'>) {
  // Comes from the selected value, so the second line changes or vanishes as another value is
  // picked. It is undefined for a value without children.
  const children = selectedValue(choice, row)?.children;

  // Serves both levels. A child is reported under the same `row._id` as its group, so the handler
  // has to find a value at either depth.
  const renderLine = (values: SpecValue[]) => (
    <Grid style={styles.values}>
      {values.map((value, index) => {
        const selected = isSelected(choice, row, value);
        return (
          <Chip
            key={index}
            text={value.name}
            look={selected ? 'pale' : 'plain'}
            selected={selected}
            style={styles.value}
            onPress={() => onValuePress(row._id, value._id)}
          />
        );
      })}
    </Grid>
  );

  return (
    <View style={styles.spec}>
      <Text style={styles.label}>{row.name}</Text>
      {renderLine(row.values)}
      {children && <Divider />}
      {children && renderLine(children)}
    </View>
  );
}

/** The sheet in which a SKU and a quantity are chosen. Its page keeps the choice, so that it outlives the sheet. */
export function SkuPicker(props: Props) {
  const { rows, choice, isBuyNow, adjustsToStock, renderPrice, onCountPress, onConfirm, onCancel } = props;
  const { sku, count } = choice;
  // The sheet judges the quantity against this stock. With 4 chosen and 2 in stock, "+" is off
  // because 4 < 2 fails, and "-" stays on because 4 > 1.
  const stock = stockOf(choice);
  // Empty or undefined when the choice can be bought. Otherwise it takes the place of the price
  // and of the button's text, and disables the button.
  const tip = getNoCommodityTip(choice);
  // The quantity row follows one of two rules. With `adjustsToStock` it stays while there is any
  // stock, so that a quantity of 4 can be brought down to a stock of 2. Without it the row hides
  // as soon as there is a tip, and another value must be picked to get it back. The header needs a
  // SKU, but the rows do not, so a combination without one can still be left.
  return (
    <BottomSheet visible dim={0.7} style={styles.sheet} onBackdropPress={onCancel}>
      {sku && (
        <View style={styles.header}>
          <NetImage source={sku.pic?.[0]} style={styles.picture} />
          <View style={styles.summary}>
            <View style={[commonStyles.row, styles.prices]}>
              {tip ? <Text style={styles.tip}>{tip}</Text> : renderPrice(sku)}
            </View>
            <Text numberOfLines={1} style={styles.title}>{`已选：${sku.title ?? ''}`}</Text>
          </View>
        </View>
      )}
      <ScrollView contentContainerStyle={styles.rows}>
        {rows.map((row, index) => (
          <SpecValues key={index} row={row} choice={choice} onValuePress={props.onValuePress} />
        ))}
        {(adjustsToStock ? stock > 0 : !tip) && (
          <View style={[commonStyles.row, styles.quantity]}>
            <Text style={styles.label}>数量</Text>
            <Stepper
              count={count}
              canMinus={count > 1}
              canPlus={count < stock}
              onMinus={() => onCountPress(withFewer)}
              onPlus={() => onCountPress(withMore)}
            />
            <Text style={styles.stock}>{`库存${stock}件`}</Text>
          </View>
        )}
      </ScrollView>
      <PillButton
        text={tip || (isBuyNow ? '立即购买' : '加入购物车')}
        height={42}
        color={tip ? colors.faint : marketColors.action}
        disabled={!!tip}
        style={styles.confirm}
        onPress={onConfirm}
      />
      <IconButton
        icon={X}
        label="关闭"
        size={20}
        color={colors.muted}
        style={styles.close}
        onPress={onCancel}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: (windowHeight * 596) / 813, paddingTop: pageMargin2 },
  header: { flexDirection: 'row', gap: 12, paddingHorizontal: pageMargin2, paddingBottom: 6 },
  picture: { width: 94, height: 94, borderRadius: 6, backgroundColor: colors.ground },
  summary: { flex: 1, justifyContent: 'flex-end', gap: 6 },
  prices: { flexWrap: 'wrap', columnGap: 5 },
  tip: { fontSize: 18, fontWeight: '700', color: colors.muted },
  title: { fontSize: 13, color: colors.secondary },
  rows: { gap: 20, padding: pageMargin2 },
  spec: { gap: 12 },
  label: { fontSize: 14, fontWeight: '600', color: colors.ink },
  values: { gap: 10 },
  value: { maxWidth: '100%' },
  quantity: { gap: 16 },
  stock: { marginLeft: 'auto', fontSize: 12, color: colors.muted },
  confirm: { marginVertical: 10, marginHorizontal: pageMargin2 },
  close: { position: 'absolute', top: 4, right: 4, width: 40, height: 40 },
});
