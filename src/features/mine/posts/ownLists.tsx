/*
 * Lists the user's own posts by kind, for use as tabs. Feeds and special prices share a base class
 * that makes the request and leaves the offset to the inherited paging. Manuscripts count their
 * own offset in `listCount`, because the server's records and the visible rows differ in number.
 * The special-price and manuscript lists also reload when a change event arrives.
 */
import { StyleSheet, View } from 'react-native';
import { getMyFeedsAPI } from '@/app/api/feedLists';
import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import { FeedType, type Feed } from '@/app/records/feed';
import type { Manuscript } from '@/app/records/manuscript';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { colors } from '@/components/styles';
import { FeedsScreen, ListScreen, type Row } from '@/components/uiKit';
import { LazyFeedCard } from '@/features/feed/components/LazyFeedCard';
import { ManuscriptCard } from '@/features/manuscript/components/ManuscriptCard';
import { getUsersFeedListAPI } from '@/features/manuscript/listApi';
import { SpecialTattooCard } from '@/features/sales/mine/SpecialTattooCard';

/**
 * These numbers are sent to the server as the `type` of the request, so they cannot be renumbered
 * here alone.
 */
export const OwnPostKind = {
  plain: 1,
  secondHand: 4,
  specialPrice: 5,
  paidManuscript: 7,
  freeManuscript: 8,
} as const;

interface Props {
  /** One of `OwnPostKind`. */
  type: number;
}

abstract class OwnFeedsScreen<Item extends object> extends FeedsScreen<never, Item, object, Props> {
  /**
   * A refresh sends no offset at all; loading more passes on the one handed in by the list.
   */
  override getDataByApi(isMore: boolean, offset: number) {
    return getMyFeedsAPI(this.props.type, isMore ? offset : undefined);
  }

  override reportsRefresh() {
    return false;
  }

  /**
   * `MyFeedsWrapperScreen` already draws the navigation bar above the tabs.
   */
  override renderHeader() {
    return null;
  }
}

export class MyFeedsList extends OwnFeedsScreen<Feed> {
  /**
   * The white strip belongs to a list with items; an empty list gets no header component.
   */
  override _getHeaderComponent() {
    return this.state.list.length > 0 ? <View style={styles.headroom} /> : null;
  }

  override renderItem = ({ item }: Row<Feed>) => <LazyFeedCard ref={this.rowRef(item._id)} data={item} />;
}

export class MySpecialPriceList extends OwnFeedsScreen<SpecialTattoo> {
  /**
   * Either event fetches the list anew instead of patching the changed item in place.
   */
  override onMount() {
    this.listen('changeSpecialTattoo', this.reInit);
    this.listen('changeSpecialTattooList', this.reInit);
  }

  override renderNumColumns() {
    return 2;
  }

  override renderItem = ({ item }: Row<SpecialTattoo>) => <SpecialTattooCard data={item} />;
}

type ManuscriptPage = Envelope<Listed<Manuscript> & { sentCount?: number }>;

/** Manuscripts without pictures are not shown, so `listCount` holds the offset. */
export class MyManuscriptsList extends ListScreen<never, Manuscript, object, Props> {
  override onMount() {
    this.listen('changeManuscript', this.reInit);
    this.listen('changeManuscriptList', this.reInit);
  }

  /**
   * The offset offered by the base class is left unused: it is not the count of records sent that
   * this list keeps.
   */
  override getDataByApi(isMore: boolean) {
    return getUsersFeedListAPI(String(this.props.type), isMore ? this.state.listCount : 0);
  }

  /**
   * `listCount` comes after the spread so that it wins over the inherited result. If 20 records
   * arrive and 3 have no pictures, 17 rows show but the next request starts at 20; starting at 17
   * would fetch three records twice.
   */
  override onRefreshSuccess(page: ManuscriptPage) {
    return { ...super.onRefreshSuccess(page), listCount: page.data?.sentCount ?? 0 };
  }

  /**
   * The state still holds the count from before this page, so 20 held and 20 sent give 40, even if
   * none of the new ones can be shown.
   */
  override onLoadMoreSuccess(page: ManuscriptPage) {
    return {
      ...super.onLoadMoreSuccess(page),
      listCount: this.state.listCount + (page.data?.sentCount ?? 0),
    };
  }

  override getEmptyText() {
    return '您还没有发布手稿';
  }

  override renderNumColumns() {
    return 2;
  }

  /**
   * React Native accepts `columnWrapperStyle` just for lists of several columns, so this relies on
   * the 2 returned above.
   */
  override getListProps() {
    return { columnWrapperStyle: styles.pair };
  }

  override renderHeader() {
    return null;
  }

  /**
   * Maps the request's kind to the card's `FeedType`. Any kind other than `freeManuscript` is
   * drawn as a paid one.
   */
  override renderItem = ({ item, index }: Row<Manuscript>) => {
    const isFree = this.props.type === OwnPostKind.freeManuscript;
    return (
      <ManuscriptCard
        showStateView
        data={item}
        index={index}
        type={isFree ? FeedType.freeManuscript : FeedType.paidManuscript}
      />
    );
  };
}

const styles = StyleSheet.create({
  headroom: { height: 10, backgroundColor: colors.white },
  pair: { justifyContent: 'space-between' },
});
