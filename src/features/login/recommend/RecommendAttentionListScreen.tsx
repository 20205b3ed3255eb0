/*
 * Shows a paged list of tattooists to follow, with a floating button that closes the screen. A
 * press on a row goes to `_toggle`, which asks the server and, once it agrees, fires
 * `relationChanged`. The screen hears that event like any other listener and updates the row, so a
 * change of the list's marks has one path wherever it began.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { oneAtATime } from '@/app/oneAtATime';
import { sameId } from '@/app/records/common';
import { toastFailure } from '@/app/toast';
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { colors } from '@/components/styles';
import { PillButton, Text, type Row } from '@/components/uiKit';
import {
  followAPI,
  getRecommendFollowTattooersAPI,
  unFollowAPI,
  type RecommendedTattooist,
} from './recommendFollowApi';
import { RecommendFollowItem } from './RecommendFollowItem';

export class RecommendAttentionListScreen extends WhiteListScreen<
  'RecommendAttentionList',
  RecommendedTattooist
> {
  override onMount() {
    this.listen('relationChanged', ({ userId, isFollowed }) => {
      // An event that says nothing about following must leave the marks as they are.
      if (isFollowed === undefined) return;
      // The row is found by id, as a refresh may have moved it since the press. Other rows keep
      // their objects, which spares the memoized items a new render.
      this.accept(({ list }) => ({
        list: list.map((row) => (sameId(row.userId, userId) ? { ...row, isFollowing: isFollowed } : row)),
      }));
    });
  }

  /**
   * The first page leaves `index` out altogether. After 30 rows the next request carries 30.
   */
  override getDataByApi(isMore: boolean, offset: number) {
    return getRecommendFollowTattooersAPI(isMore ? { index: offset } : {});
  }

  override renderHeader() {
    return (
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          关注优质纹身师
        </Text>
        <Text style={styles.subtitle}>获取优质服务</Text>
      </View>
    );
  }

  /**
   * A class field, so the function stays the same between renders. `_toggle` is set later in the
   * class, which is fine because it is read only when a row is drawn.
   */
  override renderItem = ({ item, index }: Row<RecommendedTattooist>) => (
    <RecommendFollowItem data={item} isLast={index === this.state.list.length - 1} onToggle={this._toggle} />
  );

  /**
   * The foot lets touches through outside its button, so the rows under the haze can still be
   * scrolled and pressed.
   */
  override renderFloatViews() {
    return (
      <View style={styles.foot}>
        <LinearGradient colors={['#fff0', '#fffd', colors.white]} style={styles.haze} />
        <PillButton
          text="开启Quorlin"
          height={40}
          color={colors.ink}
          style={styles.start}
          onPress={this.nav.close}
        />
      </View>
    );
  }

  /**
   * Keyed by `userId` and not by the row, because the row object is replaced whenever its mark
   * changes.
   */
  private readonly _toggle = oneAtATime(
    async ({ userId, isFollowing }: RecommendedTattooist) => {
      // A row without `isFollowing` counts as not followed: it is sent to `followAPI` and
      // announced as `true`.
      const res = await (isFollowing ? unFollowAPI : followAPI)(userId);
      if (res.isOk) EventBus.fire('relationChanged', { userId, isFollowed: !isFollowing });
      else toastFailure(res);
    },
    ({ userId }) => userId,
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: 58, paddingBottom: 22 },
  title: { fontSize: 20, fontWeight: '700', color: colors.ink },
  subtitle: { marginTop: 8, fontSize: 15, color: colors.muted },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 150,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 15,
    pointerEvents: 'box-none',
  },
  haze: { position: 'absolute', width: '100%', height: 150, bottom: 0, pointerEvents: 'none' },
  start: { width: 188 },
});
