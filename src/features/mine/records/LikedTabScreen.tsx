/*
 * Shows what the user has liked under three tabs: posts, picture sets and articles. Each tab is a
 * record list that gets its loader, heading and empty picture from one shared helper, so the tabs
 * differ by a type number, a noun and the list class.
 */
import { UnderlinedTabs } from '@/components/tabs/UnderlinedTabs';
import { CommonWithoutBottomLineNavBar, Screen } from '@/components/uiKit';
import { getLikedListAPI } from '@/features/feed/api';
import { FeedMenuHolder } from '@/features/feed/menus/FeedMenuHolder';
import type { LikedItems } from '@/features/feed/types';
import { ArticleRecords, FeedRecords, PictureSetRecords } from './recordLists';

/**
 * The number sent to the server must match the list class that draws the rows. A total of 2 with
 * the noun 动态 gives the heading 我赞过的动态(2).
 */
const liked = <Kind extends keyof LikedItems>(type: Kind, noun: string) => ({
  load: (index: number) => getLikedListAPI(index, type),
  heading: (count: number) => `我赞过的${noun}(${count})`,
  empty: 'likes' as const,
});

const LikedFeedsList = () => <FeedRecords {...liked(1, '动态')} />;
const LikedPictureSetsList = () => <PictureSetRecords {...liked(2, '图集')} />;
const LikedArticlesList = () => <ArticleRecords {...liked(3, '文章')} />;

export class LikedTabScreen extends Screen<'LikedTab'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="我赞过的" />;
  }

  override renderBody() {
    return (
      <UnderlinedTabs
        lazy
        tabs={[
          { title: '动态', scene: <LikedFeedsList /> },
          { title: '图集', scene: <LikedPictureSetsList /> },
          { title: '文章', scene: <LikedArticlesList /> },
        ]}
      />
    );
  }

  override renderFloatViews() {
    return <FeedMenuHolder event="FeedMenuDialogNotice" />;
  }
}
