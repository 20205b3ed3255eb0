/*
 * Shows the results of one search in three tabs: works, manuscripts and sets. The word comes from
 * the navigation parameters and goes to each list as `searchWord`. The lists make their own
 * requests, so the screen itself loads nothing and holds no state.
 */
import { StyleSheet } from 'react-native';
import { ScrollTabBar } from '@/components/tabs/ScrollTabBar';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import { TabView } from '@/components/tabs/TabView';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';
import { GalleryManuscriptResultList, GallerySetResultList, GalleryWorkResultList } from './resultLists';

export class GallerySearchTabScreen extends WhiteScreen<'GallerySearchTab'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title={this.navigationParams.searchContent} />;
  }

  override renderBody() {
    // The lists require a string, so a missing word becomes an empty one for them; the title above
    // takes the parameter as it is.
    const { searchContent = '' } = this.navigationParams;
    return (
      <TabView
        tabs={[
          { title: '作品', scene: <GalleryWorkResultList searchWord={searchContent} /> },
          { title: '手稿', scene: <GalleryManuscriptResultList searchWord={searchContent} /> },
          { title: '图集', scene: <GallerySetResultList searchWord={searchContent} /> },
        ]}
        renderTabBar={(bar) => (
          <ScrollTabBar
            {...bar}
            style={styles.bar}
            tabsContainerStyle={styles.tabs}
            textStyle={styles.title}
            underlineStyle={tabUnderline(30, 2)}
          />
        )}
      />
    );
  }
}

/**
 * `flex-start` packs the tabs at the left end of the bar.
 */
const styles = StyleSheet.create({
  bar: { height: 38, marginBottom: 4 },
  tabs: { justifyContent: 'flex-start' },
  title: { fontSize: 15 },
});
