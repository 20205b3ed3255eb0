/*
 * Lays out one line of a checked order: picture, title, price and stepper, with three optional
 * slots for what differs between shops. The stepper asks canStep about each direction, so minus
 * works only above a quantity of 1 and plus only below the line's stock. A press goes no further
 * than onStep, and the count shown is read from the line prop, so it moves only when the owner
 * passes a new line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { Price, StruckPrice } from '../components/Price';
import { Stepper } from '../components/Stepper';
import { LineFrame, lineStyles } from '../order/lineParts';
import type { OrderCheckLine } from '../order/types';
import { quantityOf } from '../skuMap';
import { canStep } from './checkoutRules';

export interface CheckoutLineProps {
  line: OrderCheckLine;
  /**
   * Gets only the direction, not the new quantity or the line, so the owner must bind it to the
   * right line.
   */
  onStep: (step: 1 | -1) => unknown;
}

interface Props extends CheckoutLineProps {
  titleLines: number;
  /** Under the title. */
  details?: ReactNode;
  /** After the price. */
  badge?: ReactNode;
  /** Before the stepper. */
  marks?: ReactNode;
}

export function CheckoutLine({ line, titleLines, details, badge, marks, onStep }: Props) {
  return (
    <LineFrame pic={line.pic}>
      <View style={[lineStyles.middle, styles.column]}>
        <Text numberOfLines={titleLines} style={lineStyles.title}>
          {line.title}
        </Text>
        {details}
        <View style={[commonStyles.row, styles.row]}>
          <Price amount={line.price} size={15} />
          {badge}
          <StruckPrice amount={line.price_cost} />
        </View>
        <View style={[commonStyles.row, styles.row]}>
          <View style={[commonStyles.row, styles.marks]}>{marks}</View>
          <Stepper
            count={quantityOf(line)}
            canMinus={canStep(line, -1)}
            canPlus={canStep(line, 1)}
            onMinus={() => onStep(-1)}
            onPlus={() => onStep(1)}
          />
        </View>
      </View>
    </LineFrame>
  );
}

const styles = StyleSheet.create({
  column: { justifyContent: 'space-between', gap: 2 },
  row: { gap: 6 },
  marks: { flex: 1 },
});
