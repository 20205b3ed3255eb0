import { Keyboard, StyleSheet } from 'react-native';
import { LatestRequest } from '@/app/LatestRequest';
import { navigation } from '@/app/navigation/navigation';
import { gold } from '@/assets/workVote/contestColors';
import { FormBody } from '@/components/forms/FormBody';
import { navBarMetrics, windowWidth } from '@/components/metrics';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { colors } from '@/components/styles';
import { ScrollOffset } from '@/components/tabs/FadingTopBar';
import { ArrowLink, NetImage, type ScrollEvent } from '@/components/uiKit';
import { ContestService } from '../components/ContestService';
import { GroupCard } from '../components/GroupCard';
import { HOME_EXITS, phaseLine, startLine } from '../components/groupCardRules';
import { WorkVoteSearchBar } from '../components/WorkVoteSearchBar';
import { WorkVoteTipDialog } from '../components/WorkVoteTipDialog';
import { GroupStatus, type ContestHome } from '../types';
import { getWorkVoteListAPI } from '../workVoteApi';
import { HomeEntries } from './HomeEntries';
import { BannerStandIn, HomeTopBar } from './HomeTopBar';

interface State {
  /** The note on a group that is being scored, while it shows. */
  dialogContent?: string;
}

export class WorkVoteHomeScreen extends RecordScreen<'WorkVoteHome' | 'WorkVoteHomeNew', ContestHome, State> {
  private readonly offset = new ScrollOffset();
  private readonly searches = new LatestRequest(this.lifetime);

  override onMount() {
    this.listen('saveProgress', this.reInit);
    this.listen('changeProgress', this.reInit);
    this.listen('submitWorkVoteSuccess', this.reInit);
  }

  override getDataByApi() {
    return getWorkVoteListAPI();
  }

  override rootStyle() {
    return styles.white;
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    const { banner, rule, list = [] } = this.state.data ?? {};
    return (
      <FormBody scrollEventThrottle={16} contentContainerStyle={styles.content} onScroll={this._onScroll}>
        {banner ? (
          <>
            <NetImage source={banner} style={styles.banner} />
            <WorkVoteSearchBar placeholder="查找比赛组别" onSubmit={this._search} />
          </>
        ) : (
          <BannerStandIn />
        )}
        <HomeEntries rule={rule} />
        {list.map((group, index) => (
          <GroupCard
            key={index}
            group={group}
            subtitle={group.style}
            dateLine={group.status === GroupStatus.notStarted ? startLine(group) : phaseLine(group)}
            ratio={128 / 375}
            exits={HOME_EXITS}
            onAwardNote={(dialogContent) => this.setState({ dialogContent })}
          />
        ))}
      </FormBody>
    );
  }

  override renderFooter() {
    if (!this.state.data?.isArbitrator) return null;
    return (
      <ArrowLink
        text="评委打分"
        fontSize={16}
        color={gold.main}
        hitSlop={0}
        style={styles.judging}
        onPress={() => navigation.push('WorkVoteMark')}
      />
    );
  }

  override renderFloatViews() {
    const { dialogContent } = this.state;
    return (
      <>
        <HomeTopBar offset={this.offset} />
        <ContestService button="tab" bottom={90} />
        <WorkVoteTipDialog
          aloneButton
          visible={!!dialogContent}
          content={dialogContent}
          onCancel={() => this.setState({ dialogContent: undefined })}
        />
      </>
    );
  }

  private readonly _search = async (word?: string) => {
    Keyboard.dismiss();
    const isLatest = this.searches.begin();
    const isCurrent = this.watchForRefresh();
    const res = await getWorkVoteListAPI(word);
    if (!res.isOk || !isLatest() || !isCurrent()) return;
    const { list, rule } = res.data.data ?? {};
    this.setState(({ data }) => ({ data: { ...data, list, rule } }));
  };

  private readonly _onScroll = ({ nativeEvent }: ScrollEvent) => {
    const { y } = nativeEvent.contentOffset;
    if (y < 0) return;
    this.offset.set(y);
  };
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  content: { paddingBottom: 20 + navBarMetrics.IphoneXTH },
  banner: { width: windowWidth, height: (windowWidth * 502) / 375, backgroundColor: colors.night },
  judging: {
    height: 50 + navBarMetrics.IphoneXTH,
    justifyContent: 'center',
    paddingBottom: navBarMetrics.IphoneXTH,
    backgroundColor: colors.ink,
  },
});
