/*
 * Lists orders by offset, either those bought or those sold, and opens an order's detail on a tap.
 * A submitted review reloads the list, so that the buttons match the order's new state.
 */
import {
  getFansOrdersSpecialBuyListAPI,
  getTattooOrdersSpecialSaleListAPI,
  type SpecialTattooOrder,
} from '@/app/api/specialOrders';
import { navigation } from '@/app/navigation/navigation';
import { Sector } from '@/app/roles';
import { ListScreen, Touchable, type Row } from '@/components/uiKit';
import { OrderBlock } from './OrderBlock';

interface Props {
  /** Lists what the user has sold in place of what they have bought. */
  isTattoo?: boolean;
}

/** A tab page of the orders screens. */
export class SpecialOrderList extends ListScreen<never, SpecialTattooOrder, object, Props> {
  override onMount() {
    this.listen('specialTattooCommentSubmitSuccess', this.reInit);
  }

  override renderHeader() {
    return null;
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    // The same flag picks the endpoint here and the viewer's side in the row below. The two must
    // agree, or sold orders would be drawn with the buyer's buttons.
    return (this.props.isTattoo ? getTattooOrdersSpecialSaleListAPI : getFansOrdersSpecialBuyListAPI)(offset);
  }

  override renderItem = ({ item }: Row<SpecialTattooOrder>) => (
    <SpecialOrderItem data={item} isTattoo={this.props.isTattoo} />
  );
}

function SpecialOrderItem({ data, isTattoo }: Props & { data: SpecialTattooOrder }) {
  return (
    <Touchable
      holdsButtons
      activeOpacity={0.85}
      onPress={() => navigation.push('SpecialTattooOrderDetail', { _id: data._id })}
    >
      <OrderBlock order={data} sector={isTattoo ? Sector.tattooist : Sector.fan} />
    </Touchable>
  );
}
