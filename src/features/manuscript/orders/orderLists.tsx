import { ListScreen, type Row } from '@/components/uiKit';
import { getUsersOrdersManuscriptsBuyListAPI, getUsersOrdersManuscriptsSaleListAPI } from '../orderApi';
import type { ManuscriptOrder } from '../types';
import { ManuscriptOrderCard } from './ManuscriptOrderCard';

interface Props {
  /** Lists what the user has sold in place of what they have bought. */
  isTattoo?: boolean;
}

/** A tab page of the orders screens. */
export class ManuscriptOrderList extends ListScreen<never, ManuscriptOrder, object, Props> {
  override renderHeader() {
    return null;
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return this.props.isTattoo
      ? getUsersOrdersManuscriptsSaleListAPI(offset)
      : getUsersOrdersManuscriptsBuyListAPI(offset);
  }

  override renderItem = ({ item }: Row<ManuscriptOrder>) => (
    <ManuscriptOrderCard data={item} isShowAuthor={!this.props.isTattoo} />
  );
}

/** What the user has bought, whoever they are. */
export const ManuscriptBuyOrderList = () => <ManuscriptOrderList isTattoo={false} />;
