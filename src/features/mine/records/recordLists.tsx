/*
 * Lists the user's records of one kind, with a subclass for posts, picture sets, articles and
 * tattooists. The shared base takes its loader, empty picture, heading and reload event as props,
 * so the same class serves both the liked and the visited tabs. The first page brings the total,
 * which goes into state and from there into the heading. A subclass adds little more than the
 * drawing of a row and its measurements.
 */
import CircleUserRound from 'lucide-react-native/icons/circle-user-round';
import { StyleSheet, View } from 'react-native';
import type { FollowItem } from '@/app/api/following';
import type { Listed } from '@/app/http/paging';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { openProfile } from '@/app/navigation/openProfile';
import type { Feed } from '@/app/records/feed';
import type { PictureSet } from '@/app/records/pictureSet';
import type { EmptyKind } from '@/assets/empty/EmptyPicture';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import { Avatar, Text, Touchable, type Row } from '@/components/uiKit';
import type { ArticleEntry } from '@/features/feed/types';
import { PictureSetCard } from '@/features/pictures/components/PictureSetCard';
import { ArticleRow } from '../components/ArticleRow';
import { MineListScreen } from '../components/MineListScreen';

/**
 * A page of rows, with the user's total beside them where the server sends one.
 */
type RecordPage<Item> = Listed<Item> & { count?: number };

interface Props<Item> {
  load: (index: number) => Promise<ApiResponse<RecordPage<Item>>>;
  empty: EmptyKind;
  /** The line above the rows, given the user's total of this kind. */
  heading?: (count: number) => string;
  /** With `from`, only the event that carries that value reloads the list. */
  reloadOn?: { event: 'VisitTattooerRefresh' } | { event: ClearedEvent; from: number };
}

/**
 * Lists under different top tabs share these events, so the name alone does not tell which list
 * was cleared; the number sent along does. VisitTattooerRefresh is left out because one list
 * listens to it.
 */
export type ClearedEvent = 'VisitCircleRefresh' | 'VisitPicturesRefresh' | 'VisitArticleRefresh';

/** One kind of thing that the user liked, browsed or commented on. */
abstract class RecordList<Item extends object> extends MineListScreen<never, Item, Props<Item>> {
  /**
   * An event with a position reloads just the matching list: VisitCircleRefresh with 1 reloads the
   * commented posts, while the browsed (0) and liked (2) ones ignore it. Lists without reloadOn,
   * such as those of the liked tabs, never subscribe here.
   */
  override onMount() {
    const { reloadOn } = this.props;
    if (!reloadOn) return;
    if (!('from' in reloadOn)) this.listen(reloadOn.event, this.reInit);
    else this.listen(reloadOn.event, (from) => from === reloadOn.from && this.reInit());
  }

  /**
   * The offset alone tells the loader where to go on, with 0 for the first page, so the flag is
   * not needed.
   */
  override getDataByApi(_isMore: boolean, offset: number) {
    return this.props.load(offset);
  }

  /**
   * The total is put in after the base's state so that it wins over a listCount from there. A
   * missing count becomes 0, which the heading then shows.
   */
  override onRefreshSuccess(envelope: Envelope<RecordPage<Item>>) {
    return { ...super.onRefreshSuccess(envelope), listCount: envelope.data?.count ?? 0 };
  }

  override emptyKind() {
    return this.props.empty;
  }

  /**
   * The wrapper is drawn even without a heading, because a list with several columns still needs
   * the gap above its tiles.
   */
  override _getHeaderComponent() {
    const heading = this.props.heading?.(this.state.listCount);
    return (
      <View style={this.renderNumColumns() > 1 && styles.aboveTiles}>
        {!!heading && <Text style={styles.heading}>{heading}</Text>}
      </View>
    );
  }
}

export class FeedRecords extends RecordList<Feed> {
  override renderItem = ({ item }: Row<Feed>) => this.renderPost(item);
}

/**
 * Two columns also switch on the gap that the header leaves above the tiles.
 */
export class PictureSetRecords extends RecordList<PictureSet> {
  override renderNumColumns() {
    return 2;
  }

  override renderItem = ({ item, index }: Row<PictureSet>) => <PictureSetCard data={item} index={index} />;
}

export class ArticleRecords extends RecordList<ArticleEntry> {
  override rowHeight() {
    return 100;
  }

  override renderItem = ({ item }: Row<ArticleEntry>) => <ArticleRow item={item} label={item.tip} />;
}

/**
 * The height given here equals the one in styles.tattooer, so change both together. A row whose
 * userInfo is missing is still drawn, with blank texts.
 */
export class TattooerRecords extends RecordList<FollowItem> {
  override rowHeight() {
    return 68;
  }

  override renderItem = ({ item: { userInfo } }: Row<FollowItem>) => (
    <Touchable style={[commonStyles.row, styles.tattooer]} onPress={() => openProfile(userInfo?.userId)}>
      <Avatar source={userInfo?.avatar} diameter={46} />
      <View style={commonStyles.fill}>
        <Text numberOfLines={1} style={styles.name}>
          {userInfo?.nickname}
        </Text>
        <Text numberOfLines={1} style={styles.shop}>
          {userInfo?.company?.name}
        </Text>
      </View>
      <CircleUserRound size={22} color={colors.faint} strokeWidth={1.5} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: pageMargin2,
    fontSize: 12,
    lineHeight: 34,
    color: colors.muted,
    backgroundColor: pageBgColor,
  },
  aboveTiles: { marginBottom: 12 },
  tattooer: { height: 68, gap: 12, paddingHorizontal: pageMargin2 },
  name: { fontSize: 15, lineHeight: 22, fontWeight: '500', color: colors.ink },
  shop: { fontSize: 12, lineHeight: 18, color: colors.muted },
});
