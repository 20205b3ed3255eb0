/*
 * Shows one second-hand post in full, with a menu in the header and a way to contact the seller.
 * The post is loaded by the _id in the route parameters and kept in the state, which feeds the
 * body, both menus and the contact dialog's details. Staff and other users get different menus
 * from the same header button. Collecting the post from the menu changes the copy held here,
 * without loading it again.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { createRef } from 'react';
import type { Envelope } from '@/app/http/response';
import type { Feed } from '@/app/records/feed';
import { isGM } from '@/app/roles';
import { ContactDialog } from '@/components/contact/ContactDialog';
import { LoadFailure } from '@/components/screens/LoadStates';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, InitScreen } from '@/components/uiKit';
import { detailMenuPageY } from '@/features/feed/menus/detailMenuPageY';
import { FeedMenuDialog } from '@/features/feed/menus/FeedMenuDialog';
import { FeedMoreMenu } from '@/features/feed/menus/FeedMoreMenu';
import { getFeedsDetail } from '@/features/found/api';
import { SecondHandPost } from './SecondHandPost';
import { contactSeller } from './sellerContact';

interface State {
  data?: Feed;
  /** The menu of those who are not staff. */
  showDialog?: boolean;
}

export class SecondHandDetailsScreen extends InitScreen<'SecondHandDetails', State> {
  private readonly staffMenu = createRef<FeedMoreMenu>();
  private readonly contactDialog = createRef<ContactDialog>();

  override getDataByApi() {
    return getFeedsDetail({ _id: this.navigationParams._id });
  }

  override onRefreshSuccess({ data }: Envelope<Feed>) {
    return { data };
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        title="物品详情"
        rightLabel="更多"
        renderRightView={() => <Ellipsis size={22} color={colors.ink} />}
        rightEvent={this._openMenu}
      />
    );
  }

  /**
   * A load can succeed and still bring no post; the failure view then offers to start over. The
   * dialog's ref is read at the press, not during render, when it may still be null.
   */
  override renderSuccessBody() {
    const { data } = this.state;
    if (!data) return <LoadFailure onRetry={this.reInit} />;
    return (
      <SecondHandPost
        feed={data}
        onContact={() => contactSeller(this.contactDialog.current, data.wxnum, data.phonenum)}
      />
    );
  }

  /**
   * The menus need a post, so none of them is mounted before it has arrived. Until then the refs
   * are null, and the optional calls on them do nothing.
   */
  override renderFloatViews() {
    const { data: feed, showDialog } = this.state;
    if (!feed) return null;
    return (
      <>
        <FeedMenuDialog
          isFromDetail
          visible={showDialog}
          params={{ feed, pageY: detailMenuPageY(), collect: this._collected }}
          onCancel={() => this.setState({ showDialog: false })}
        />
        <FeedMoreMenu ref={this.staffMenu} feed={feed} from="circle" />
        <ContactDialog ref={this.contactDialog} />
      </>
    );
  }

  /**
   * The staff menu keeps its own visibility and is toggled through its ref, while the other one is
   * shown by showDialog in the state.
   */
  private readonly _openMenu = () =>
    isGM(this.ownerInfo) ? this.staffMenu.current?.toggle() : this.setState({ showDialog: true });

  /**
   * Copies the post instead of changing it, so that components comparing by identity see a new
   * object. Without a post, data stays undefined.
   */
  private readonly _collected = (isFavorite: boolean) =>
    this.accept(({ data }) => ({ data: data && { ...data, isFavorite } }));
}
