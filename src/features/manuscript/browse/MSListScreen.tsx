import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isTattoo } from '@/app/roles';
import { FIRST_ALERT_DISLODGE_AD_IN_MSLIST_KEY } from '@/app/storage/keys';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import { TabView, type TabBarProps } from '@/components/tabs/TabView';
import { Text, Touchable, WhiteScreen } from '@/components/uiKit';
import { AdFreeOffer } from '../components/AdFreeOffer';
import { ManuscriptWaterfall } from '../components/ManuscriptWaterfall';
import { getManuscriptListAPI } from '../listApi';
import { ManuscriptListType } from '../types';
import { HomeHeader, HostTabsStrip, isAboveHostTabs, IssueButton } from './browseParts';

const TABS = [
  { title: '精选', type: ManuscriptListType.featured },
  { title: '热门', type: ManuscriptListType.hot },
  { title: '最新', type: ManuscriptListType.newest },
];

class ManuscriptListTab extends ManuscriptWaterfall<'MSList', object, { type: number }> {
  override getDataByApi(_isMore: boolean, offset: number) {
    return getManuscriptListAPI(this.props.type, offset);
  }

  override rootStyle() {
    return styles.white;
  }

  override flatListStyle() {
    return styles.white;
  }

  override renderHeader() {
    return null;
  }

  override renderListFooter() {
    return null;
  }

  override renderFooter() {
    return <HostTabsStrip back={this.navigationParams.back} />;
  }
}

export class MSListScreen extends WhiteScreen<'MSList'> {
  override renderHeader() {
    return <HomeHeader title="纹身手稿" back={!isAboveHostTabs(this.navigationParams)} />;
  }

  override renderBody() {
    const tabs = TABS.map(({ title, type }) => ({ title, scene: <ManuscriptListTab type={type} /> }));
    return (
      <TabView tabs={tabs} lazy={false} animated={false} renderTabBar={(bar) => <PillTabs {...bar} />} />
    );
  }

  override renderFooter() {
    return <HostTabsStrip back={this.navigationParams.back} />;
  }

  override renderFloatViews() {
    return (
      <>
        {isTattoo(this.ownerInfo) && (
          <IssueButton
            size={82}
            bottom={56}
            onPress={() => navigation.push('MSSelectIssue', { isEdit: false })}
          />
        )}
        <AdFreeOffer
          seenKey={FIRST_ALERT_DISLODGE_AD_IN_MSLIST_KEY}
          title="免广告下载超清手稿"
          tattooistText={'实名认证的纹身师\n可免广告下载Quorlin所有超清手稿'}
          fanText={'使用广告卡去除所有功能广告，并获\n得纹身课堂超前点播权限'}
        />
      </>
    );
  }
}

/** The last pill looks like a tab, and opens the categories. */
function PillTabs({ tabs, activeTab, goToPage }: TabBarProps) {
  return (
    <View style={styles.bar}>
      {tabs.map((title, page) => (
        <TabButton
          key={title}
          title={title}
          active={page === activeTab}
          style={[styles.pill, page === activeTab && styles.activePill]}
          textStyle={[styles.label, page === activeTab && styles.activeLabel]}
          onPress={() => goToPage(page)}
        />
      ))}
      <Touchable style={[commonStyles.center, styles.pill]} onPress={() => navigation.push('MSCatalogue')}>
        <Text style={styles.label}>分类</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  bar: { flexDirection: 'row', gap: windowWidth < 340 ? 11 : 18, paddingVertical: 10, paddingLeft: 15 },
  pill: { width: 64, height: 30, borderRadius: 15, backgroundColor: colors.ground },
  activePill: { backgroundColor: colors.accentPale },
  label: { fontSize: 13, color: colors.secondary },
  activeLabel: { fontWeight: '600', color: colors.accent },
});
