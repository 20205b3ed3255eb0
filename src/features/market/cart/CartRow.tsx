import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { NetImage, Text } from '@/components/uiKit';
import { MemberBadge } from '../components/MemberBadge';
import { Price, StruckPrice } from '../components/Price';
import { Stepper } from '../components/Stepper';
import { ActivityTags, SeckillMark } from '../components/tags';
import { GoodsNote } from '../goods/GoodsRow';
import { quantityOf } from '../skuMap';
import { specsText } from '../specsText';
import { OFF_SHELF } from '../types';
import { CartCheckBox } from './CartCheckBox';
import { canBuy, type CartLine } from './cartRules';

interface Props {
  line: CartLine;
  /** The user's. */
  membership?: number;
  onSelect: () => unknown;
  onMinus: () => unknown;
  onPlus: () => unknown;
}

export function CartRow({ line, membership, onSelect, onMinus, onPlus }: Props) {
  const isAvailable = canBuy(line);
  const grey = isAvailable ? undefined : colors.faint;
  const quantity = quantityOf(line);
  return (
    <View style={styles.row}>
      <CartCheckBox
        on={line.on}
        isGray={!isAvailable}
        label={`选择${line.title ?? '商品'}`}
        style={styles.box}
        onPress={onSelect}
      />
      <View style={commonStyles.center}>
        <NetImage source={line.pic} style={styles.picture} />
        {!isAvailable && <Text style={styles.mark}>{line.status === OFF_SHELF ? '已下架' : '已售罄'}</Text>}
      </View>
      <View style={styles.column}>
        <Text numberOfLines={1} style={[styles.title, { color: grey ?? colors.ink }]}>
          {line.title}
        </Text>
        <GoodsNote text={specsText(line.specs)} color={grey} />
        <View style={[commonStyles.row, styles.line]}>
          <Price amount={line.price} color={grey} />
          {line.membership === 1 && <MemberBadge level={membership} />}
          <StruckPrice amount={line.price_cost} color={grey} />
        </View>
        <View style={[commonStyles.row, styles.line, styles.foot]}>
          <ActivityTags goods={line} />
          {line.sec_kill === 1 && <SeckillMark />}
          <View style={styles.stepper}>
            <Stepper
              count={quantity}
              canMinus={isAvailable}
              canPlus={isAvailable && quantity < (line.stock ?? 0)}
              onMinus={onMinus}
              onPlus={onPlus}
            />
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 12, paddingRight: pageMargin2 },
  box: { paddingLeft: pageMargin2, paddingRight: 10 },
  picture: { width: 84, height: 84, borderRadius: 4, backgroundColor: colors.ground },
  mark: {
    position: 'absolute',
    width: 56,
    borderRadius: 28,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 56,
    color: colors.white,
    textAlign: 'center',
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  column: { flex: 1, gap: 3, marginLeft: 10 },
  title: { fontSize: 14 },
  line: { flexWrap: 'wrap', gap: 4 },
  foot: { marginTop: 'auto' },
  stepper: { marginLeft: 'auto' },
});
