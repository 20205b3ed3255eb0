/*
 * Lists the shops the user follows, under a line with their number. The base class drives the
 * loading and calls the overrides here for the request, the extra state and the parts to draw. The
 * screen works as a route of its own or as a tab inside another screen.
 */
import type { ReactNode } from 'react';
import type { Envelope } from '@/app/http/response';
import type { Company } from '@/app/records/company';
import { CommonWithoutBottomLineNavBar, EmptyState, type Row } from '@/components/uiKit';
import { getMyAttentionListAPI } from '@/features/circle/api';
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { ShopCard } from '@/features/ranking/rows/ShopCard';
import { FollowCount } from './FollowCount';

const SHOPS = 2;

export class AttentionCompanyListScreen extends WhiteListScreen<
  'AttentionCompanyList',
  Company,
  { count?: number },
  { inTab?: boolean }
> {
  /**
   * The list starts over when shops are followed or unfollowed elsewhere, instead of keeping rows
   * that no longer hold.
   */
  override onMount() {
    this.listen('companyFavorites', this.reInit);
  }

  /**
   * Within a tab the surrounding screen already has a title bar, so `false` is returned and React
   * draws nothing.
   */
  override renderHeader(): ReactNode {
    return !this.props.inTab && <CommonWithoutBottomLineNavBar back title="关注的店" />;
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getMyAttentionListAPI(SHOPS, offset);
  }

  /**
   * Adds the total to the state that the base class derives from the answer.
   */
  override onRefreshSuccess(envelope: Envelope<{ count?: number }>) {
    return { ...super.onRefreshSuccess(envelope), count: envelope.data?.count };
  }

  override _getHeaderComponent() {
    return <FollowCount count={this.state.count} unit="家店铺" />;
  }

  override renderItem = ({ item, index }: Row<Company>) => <ShopCard item={item} index={index} />;

  override renderEmpty() {
    return <EmptyState kind="shops" />;
  }

  override getListFooterNoMoreText() {
    return '';
  }
}
