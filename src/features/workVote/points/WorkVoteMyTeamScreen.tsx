/*
 * Shows one player's points: a head with the avatar and two tappable figures, a bar with the
 * total, and the list of contests that earned them. One request, made with the `userId` of the
 * route, feeds all of it. Its answer is split into the rows of the list and a `detail` kept in
 * state, from which the header is drawn. The header must therefore also draw while `detail` is
 * still undefined.
 */
import { StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import { gold } from '@/assets/workVote/contestColors';
import { Stage } from '@/assets/workVote/Stage';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { Avatar, CommonWithoutBottomLineNavBar, Text, Touchable, type Row } from '@/components/uiKit';
import { ContestListScreen } from '../components/ContestListScreen';
import type { PointsDetail, TakePart } from '../types';
import { getWorkVoteAccumulatePointsDetailAPI } from '../workVoteApi';
import { PointsBar } from './PointsBar';
import { WorkVoteTakePartItem } from './WorkVoteTakePartItem';

interface FigureProps {
  value?: string | number;
  label: string;
  onPress: () => unknown;
}

/**
 * Used for both the backdrop and the head's own height. The backdrop is positioned absolutely and
 * takes no room, so the two must stay equal for it to fill the head exactly.
 */
const HEAD_HEIGHT = 240;

/**
 * An undefined `value` leaves the upper line blank, but the label stays and the figure can still
 * be tapped.
 */
function Figure({ value, label, onPress }: FigureProps) {
  return (
    <Touchable style={styles.figure} onPress={onPress}>
      <Text style={styles.value}>{value}</Text>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

/**
 * Takes the fields of `detail` spread as props, so every field may be missing. Before the answer
 * arrives the rank is blank and the count reads "0次".
 */
function PlayerHead({ userInfo, workVoteAccumulatePointsRank, workVoteNum = 0 }: PointsDetail) {
  // Comes from the loaded record, not from the route, so both the profile and the contest notes
  // are opened with undefined until the record is there.
  const userId = userInfo?.userId;
  return (
    <View style={styles.head}>
      <Stage width={windowWidth} height={HEAD_HEIGHT} focus={0.3} style={styles.stage} />
      <Touchable accessibilityLabel="查看主页" onPress={() => openProfile(userId)}>
        <Avatar source={userInfo?.avatar} diameter={85} style={styles.avatar} />
      </Touchable>
      <Text style={styles.nickname}>{userInfo?.nickname}</Text>
      <View style={styles.figures}>
        <Figure
          value={workVoteAccumulatePointsRank}
          label="积分排名"
          onPress={() => navigation.push('WorkVoteTeam')}
        />
        <Figure
          value={`${workVoteNum}次`}
          label="参赛次数"
          onPress={() => navigation.push('WorkVoteNotes', { userId })}
        />
      </View>
    </View>
  );
}

/** One player's points. */
export class WorkVoteMyTeamScreen extends ContestListScreen<
  'WorkVoteMyTeam',
  TakePart,
  { detail?: PointsDetail }
> {
  /**
   * A `teamManageChange` event runs `reInit`, the same reaction as on the ranking screen.
   */
  override onMount() {
    this.listen('teamManageChange', this.reInit);
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="积分详情" />;
  }

  override getDataByApi() {
    return getWorkVoteAccumulatePointsDetailAPI(this.navigationParams.userId);
  }

  /**
   * The whole answer becomes `detail`, rows included, while the list gets the rows alone. An
   * answer without data gives an empty list and an undefined `detail`, which the header tolerates.
   */
  override onRefreshSuccess({ data }: Envelope<PointsDetail>) {
    return { list: data?.accumulatePointList ?? [], detail: data };
  }

  override _getSeparatorHeight() {
    return 1;
  }

  /**
   * Spreading an undefined `detail` into `PlayerHead` adds no props, and the total falls back to
   * 0. The unit starts with a space to part it from the figure, and its presence puts the icon in
   * front of the label.
   */
  override _getHeaderComponent() {
    const { detail } = this.state;
    return (
      <>
        <PlayerHead {...detail} />
        <PointsBar label="个人总积分：" points={detail?.workVoteAccumulatePoints ?? 0} unit=" 积分" />
        <Text style={styles.caption}>积分纪录</Text>
      </>
    );
  }

  /**
   * `isHome` makes the row show points earned, such as "+6 积分", instead of the score.
   */
  override renderItem = ({ item }: Row<TakePart>) => <WorkVoteTakePartItem isHome record={item} />;
}

const styles = StyleSheet.create({
  head: { height: HEAD_HEIGHT, alignItems: 'center', paddingTop: 28 },
  stage: { position: 'absolute', top: 0, left: 0 },
  avatar: { borderWidth: 1, borderColor: colors.white },
  nickname: { marginTop: 10, fontSize: 17, fontWeight: '600', color: colors.white },
  figures: { flex: 1, alignSelf: 'stretch', flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  value: { fontSize: 22, fontWeight: '700', color: gold.main },
  label: { fontSize: 12, color: colors.faint },
  caption: { marginHorizontal: pageMargin2, marginBottom: 10, fontSize: 13, color: colors.muted },
});
