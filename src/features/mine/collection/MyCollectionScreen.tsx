/*
 * Shows the user's collection as five tabs, one list for each kind of content, under a plain title
 * bar. The lists load and page by themselves; this screen only arranges them and holds the menu
 * that floats above.
 */
import { UnderlinedTabs } from '@/components/tabs/UnderlinedTabs';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';
import { FeedMenuHolder } from '@/features/feed/menus/FeedMenuHolder';
import {
  CollectionArticlesList,
  CollectionFeedsList,
  CollectionManuscriptsList,
  CollectionSpecialPriceList,
  CollectionWorksList,
} from './collectionLists';

export class MyCollectionScreen extends WhiteScreen<'MyCollection'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="我的收藏" />;
  }

  override renderBody() {
    return (
      <UnderlinedTabs
        lazy
        tabs={[
          { title: '动态', scene: <CollectionFeedsList /> },
          { title: '作品', scene: <CollectionWorksList /> },
          { title: '手稿', scene: <CollectionManuscriptsList /> },
          { title: '特价', scene: <CollectionSpecialPriceList /> },
          { title: '文章', scene: <CollectionArticlesList /> },
        ]}
      />
    );
  }

  override renderFloatViews() {
    // One holder outside the tabs, reached by the event's name, so the lists need no reference to
    // it.
    return <FeedMenuHolder event="FeedMenuDialogNotice" />;
  }
}
