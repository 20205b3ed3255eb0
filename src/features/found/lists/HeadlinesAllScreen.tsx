/*
 * Puts the news and the categories of knowledge into two tabs under one header. Each scene is a
 * complete list screen whose own `renderHeader` returns null, so no second header appears below
 * the tabs. The tab bar receives everything `TabView` hands over, and the props written after the
 * spread override it.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { ScrollTabBar } from '@/components/tabs/ScrollTabBar';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import { TabView } from '@/components/tabs/TabView';
import { CommonWithoutBottomLineNavBar, Screen } from '@/components/uiKit';
import { KnowCategoryList, NewsList } from './articleLists';

export class HeadlinesAllScreen extends Screen<'HeadlinesAll'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="纹身头条" />;
  }

  override renderBody() {
    return (
      <TabView
        tabs={[
          { title: '纹身资讯', scene: <NewsList /> },
          { title: '纹身常识', scene: <KnowCategoryList /> },
        ]}
        renderTabBar={(bar) => (
          <ScrollTabBar
            {...bar}
            style={styles.bar}
            textStyle={styles.label}
            underlineStyle={tabUnderline(12, 3)}
          />
        )}
      />
    );
  }
}

const styles = StyleSheet.create({
  bar: { height: 42, paddingBottom: 5, backgroundColor: colors.white },
  label: { fontSize: 15 },
});
