import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { ScrollTabBar } from '@/components/tabs/ScrollTabBar';
import { TabView } from '@/components/tabs/TabView';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';
import { AttentionCompanyListScreen } from './AttentionCompanyListScreen';
import { FollowingUserListScreen } from './followingLists';

export class AttentionTabScreen extends WhiteScreen<'AttentionTab'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="我的关注" />;
  }

  override renderBody() {
    return (
      <TabView
        lazy={false}
        tabs={[
          { title: '用户', scene: <FollowingUserListScreen isMine /> },
          { title: '店铺', scene: <AttentionCompanyListScreen inTab /> },
        ]}
        renderTabBar={(bar) => (
          <ScrollTabBar
            {...bar}
            style={styles.bar}
            textStyle={styles.label}
            underlineStyle={styles.underline}
          />
        )}
      />
    );
  }
}

const styles = StyleSheet.create({
  bar: { height: 44 },
  label: { fontSize: 15 },
  underline: { width: 20, height: 3, marginBottom: 4, borderRadius: 2, backgroundColor: colors.accent },
});
