/*
 * Shows the personal points ranking below the contest's rules and a search bar. The rules are
 * fixed text; the rows and the sign that the ranking is still awaited come from one request.
 * Searching does not touch this list: the word is passed to a separate screen. A tap on a row is
 * handled by the row's own component.
 */
import { StyleSheet } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Divider, Text, type Row } from '@/components/uiKit';
import { ContestListScreen } from '../components/ContestListScreen';
import { RuleBlock } from '../components/RuleBlock';
import { WorkVoteSearchBar } from '../components/WorkVoteSearchBar';
import type { PointsRank, PointsRanking } from '../types';
import { getWorkVoteAccumulatePointsListAPI } from '../workVoteApi';
import { WorkVotePointsRankItem } from './WorkVotePointsRankItem';

/**
 * Each key is a heading and also the React key of its block, so headings must differ. The blocks
 * appear in the order written here.
 */
const RULES = {
  '大赛积分规则：': [
    '1.每小组系列赛前3名获得积分（练习皮组无积分）。小组系列赛中，获得总积分最高的参赛个人为“全国总冠军”；',
    '2.纹身成品组：第一名积6分，第二名积4分，第三名积2分；',
    '3.纹身手稿组：第一名积3分，第二名积2分，第三名积1分；',
    '4.小组系列赛中，获得总积分最高的参赛个人为总冠军，且总冠军必须获得一组以上的一等奖，如评选过程中出现平分，则在小组系列赛中获一等奖多者胜出。',
  ],
  '全国总冠军：': ['小组系列赛中，获得总积分最高的参赛个人，该纹身师为全国总冠军。'],
  '全国人气王：': [
    '小组系列赛中全部的第一名作品，重新让全体专业评委进行投票，每位评委拥有一票，选出获票最高的参赛作品，该纹身制作纹身师为全国人气王。',
  ],
};

/** The personal points ranking. */
export class WorkVoteTeamScreen extends ContestListScreen<
  'WorkVoteTeam',
  PointsRank,
  { isAwaited?: boolean }
> {
  /**
   * `teamManageChange` runs `reInit`, so the ranking does not stay as it was first loaded.
   */
  override onMount() {
    this.listen('teamManageChange', this.reInit);
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="个人积分榜" />;
  }

  override getDataByApi() {
    return getWorkVoteAccumulatePointsListAPI();
  }

  /**
   * A `type` of 1 turns on the waiting notice in the header. The rows are taken from the answer
   * whatever the type, with an empty list when there are none.
   */
  override onRefreshSuccess({ data }: Envelope<PointsRanking>) {
    return { list: data?.list ?? [], isAwaited: data?.type === 1 };
  }

  override flatListStyle() {
    return styles.white;
  }

  /**
   * Extends the inherited props instead of replacing them. The search field sits inside the
   * scrolled header, and on iOS this setting makes room for the keyboard.
   */
  override getListProps() {
    return { ...super.getListProps(), automaticallyAdjustKeyboardInsets: true };
  }

  /**
   * Submitting without a word still opens the search screen, which then requests the unfiltered
   * ranking. The notice comes last, directly under the ranking's heading and above the rows.
   */
  override _getHeaderComponent() {
    return (
      <>
        {Object.entries(RULES).map(([heading, lines]) => (
          <RuleBlock key={heading} heading={heading} lines={lines} />
        ))}
        <Divider thickness={10} color={colors.band} style={styles.band} />
        <WorkVoteSearchBar
          placeholder="查找选手"
          value=""
          style={styles.search}
          onSubmit={(keyword = '') => navigation.push('WorkVoteSearch', { keyword })}
        />
        <RuleBlock heading="个人积分榜" />
        {this.state.isAwaited && (
          <Text style={[commonStyles.stateText, styles.waiting]}>
            榜单暂未出炉，请耐心等待第一场比赛结束哦～
          </Text>
        )}
      </>
    );
  }

  override renderItem = ({ item }: Row<PointsRank>) => <WorkVotePointsRankItem row={item} />;
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  band: { marginTop: 16 },
  search: { marginBottom: -14 },
  waiting: { margin: 24 },
});
