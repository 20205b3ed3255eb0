import { CommonWithoutBottomLineNavBar, ListScreen, type Row } from '@/components/uiKit';
import { GoodsCommentItem } from '../components/GoodsCommentItem';
import type { GoodsComment } from '../types';
import { getCommentsAPI } from './api';

/** The reviews of one product, of either shop. */
export class HotComment extends ListScreen<'HotComment', GoodsComment> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="热门评论" />;
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getCommentsAPI(this.navigationParams.spu_id, offset);
  }

  override renderItem = ({ item }: Row<GoodsComment>) => <GoodsCommentItem comment={item} />;
}
