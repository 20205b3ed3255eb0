/*
 * Searches the points ranking for players and opens a player's points from a result. The search
 * word lives in state: it starts as the word given by the route, each submit replaces it, and the
 * request reads it from there. The header only passes words in; it does not filter the rows
 * itself.
 */
import { Keyboard, StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, Divider, SearchBarBgBlack2, Text, Touchable, type Row } from '@/components/uiKit';
import { ContestListScreen } from '../components/ContestListScreen';
import type { PointsRank } from '../types';
import { getWorkVoteAccumulatePointsListAPI } from '../workVoteApi';

/**
 * Shared by the row's padding and the divider, so the line starts level with the avatar.
 */
const INSET = 20;

export class WorkVoteSearchScreen extends ContestListScreen<
  'WorkVoteSearch',
  PointsRank,
  { keyword?: string }
> {
  override getInitState() {
    return { keyword: this.navigationParams.keyword };
  }

  override renderHeader() {
    return (
      <SearchBarBgBlack2
        placeholder="查找选手"
        value={this.isSeeding ? this.state.keyword : ''}
        onSubmit={this._search}
      />
    );
  }

  /**
   * A blank word is turned into undefined, which makes the same call as the full ranking on
   * `WorkVoteTeamScreen`.
   */
  override getDataByApi() {
    return getWorkVoteAccumulatePointsListAPI(this.state.keyword || undefined);
  }

  /**
   * The first answer is treated as the complete result.
   */
  override getHasMore() {
    return false;
  }

  override flatListStyle() {
    return styles.white;
  }

  override renderListFooter() {
    return null;
  }

  /**
   * The divider belongs to the row below it, so the first row has none.
   */
  override renderItem = ({ item: { userInfo }, index }: Row<PointsRank>) => (
    <>
      {index > 0 && <Divider thickness={1} inset={INSET} />}
      <Touchable
        style={[commonStyles.row, styles.row]}
        onPress={() => navigation.push('WorkVoteMyTeam', { userId: userInfo?.userId })}
      >
        <Avatar source={userInfo?.avatar} diameter={40} />
        <Text numberOfLines={1} style={styles.name}>
          {userInfo?.name}
        </Text>
      </Touchable>
    </>
  );

  /** The bar refills an empty field at every drawing, so it is given the opener's word only at first. */
  private get isSeeding() {
    return this.state.initiateState === 0;
  }

  /**
   * An arrow field keeps `this` when the bar calls it later.
   */
  private readonly _search = (keyword?: string) => {
    Keyboard.dismiss();
    this.setState({ keyword });
    this.requery();
  };
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  row: { height: 62, gap: 12, paddingHorizontal: INSET },
  name: { flex: 1, fontSize: 15 },
});
