import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { CommonWithoutBottomLineNavBar, type Row } from '@/components/uiKit';
import { getUsedDismissAdCardListAPI } from './freeAdApi';
import type { FreeAdCard } from './types';
import { UsedDismissAdCardItem } from './UsedDismissAdCardItem';

export class UsedDismissAdCardListScreen extends WhiteListScreen<'UsedDismissAdCardList', FreeAdCard> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="免广告卡" />;
  }

  override getDataByApi(isMore: boolean, offset: number) {
    return getUsedDismissAdCardListAPI(isMore ? offset : undefined);
  }

  override getListFooterNoMoreText() {
    return '';
  }

  override renderItem = ({ item }: Row<FreeAdCard>) => <UsedDismissAdCardItem data={item} />;
}
