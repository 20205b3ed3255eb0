/*
 * Lists posts that the server suggests for the user, page by page, and holds the menu that a post
 * can open.
 */
import { getUserPortraitGenerationAPI } from '@/app/api/users';
import type { Feed } from '@/app/records/feed';
import { CommonWithoutBottomLineNavBar, type Row } from '@/components/uiKit';
import { FeedMenuHolder } from '@/features/feed/menus/FeedMenuHolder';
import { GreyBand, MineListScreen } from '../components/MineListScreen';

/** Posts that the server picks for the user. */
export class RecommendLikeScreen extends MineListScreen<'RecommendLike', Feed> {
  /**
   * Paging rests on the offset alone, so the first page and later ones take the same path.
   */
  override getDataByApi(_isMore: boolean, offset: number) {
    return getUserPortraitGenerationAPI(offset);
  }

  override emptyKind() {
    return 'posts' as const;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="猜你喜欢" />;
  }

  /**
   * Takes the place of a heading: a grey band sets the posts off from the bar above.
   */
  override _getHeaderComponent() {
    return <GreyBand />;
  }

  override renderItem = ({ item }: Row<Feed>) => this.renderPost(item);

  override renderFloatViews() {
    return <FeedMenuHolder event="FeedMenuDialogNotice" />;
  }
}
