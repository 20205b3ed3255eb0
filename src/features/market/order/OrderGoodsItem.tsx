/*
 * Draws one order line with its picture, title and amount, and leaves room under the title for
 * what a shop wants to add. Only the title can be pressed here; it opens the goods through the
 * given shop.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text, Touchable } from '@/components/uiKit';
import { quantityOf } from '../skuMap';
import { LineAmount, LineFrame, lineStyles } from './lineParts';
import { openGoods } from './orderActions';
import type { OrderShop } from './OrderShop';
import type { MallOrderSku } from './types';

interface Props {
  shop: OrderShop;
  product: MallOrderSku;
  /**
   * Passed straight to the frame, which decides what it changes.
   */
  fitted?: boolean;
  /** Under the title. */
  children?: ReactNode;
}

/** A line on an order's own page, with what it comes to. */
export function OrderGoodsItem({ shop, product, fitted, children }: Props) {
  // The amount is for the whole line: a price of 1995 and a quantity of 2 give 3990 tenths of a
  // yuan. The price is converted first, as it may come as text.
  return (
    <LineFrame pic={product.pic} fitted={fitted}>
      <View style={lineStyles.middle}>
        <Touchable onPress={() => openGoods(shop, product)}>
          <Text numberOfLines={2} style={lineStyles.title}>
            {product.title}
          </Text>
        </Touchable>
        {children}
      </View>
      <LineAmount amount={Number(product.price) * quantityOf(product)} line={product} />
    </LineFrame>
  );
}
