import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isTattoo } from '@/app/roles';
import { FIRST_ALERT_DISLODGE_AD_IN_MSLIST_KEY } from '@/app/storage/keys';
import { AdFreeOffer } from '@/components/adFree/AdFreeOffer';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { PillTabBar } from '@/components/tabs/PillTabBar';
import { TabView } from '@/components/tabs/TabView';
import { WhiteScreen } from '@/components/uiKit';
import { ManuscriptWaterfall } from '../components/ManuscriptWaterfall';
import { getManuscriptListAPI } from '../listApi';
import { ManuscriptListType } from '../types';
import { HomeHeader, HostTabsStrip, isAboveHostTabs, IssueButton } from './browseParts';

const TABS = [
  { title: '精选', type: ManuscriptListType.featured },
  { title: '热门', type: ManuscriptListType.hot },
  { title: '最新', type: ManuscriptListType.newest },
];

const CATEGORIES = { title: '分类', onPress: () => navigation.push('MSCatalogue') };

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
      <TabView
        tabs={tabs}
        lazy={false}
        animated={false}
        renderTabBar={(bar) => (
          <PillTabBar {...bar} style={styles.bar} pillStyle={styles.pill} link={CATEGORIES} />
        )}
      />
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

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  bar: { height: 50, gap: windowWidth < 340 ? 11 : 18, paddingHorizontal: 15 },
  pill: { width: 64, height: 30, paddingHorizontal: 0, borderRadius: 15 },
});
