/*
 * Shows one shop to visitors, members and its owner, with contact buttons, following, sharing and
 * leaving. Everything hangs on `data.company`: until a load brings it, there is only a plain
 * header. Changes the server has accepted are put into the state at once and also kept in
 * `accepted`, so that a load already under way cannot undo them. An owner's load goes on to fetch
 * the join requests, which open a dialog. The contact, share and leave components keep their own
 * state and are reached through refs.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  deleteCompanyFavoritesAPI,
  getCompanyHomeAPI,
  postCompanyFavoritesAPI,
  type CompanyHome,
} from '@/app/api/company';
import { deleteManageClerkAPI, getCompanyJoinListAPI, type CompanyJoinRequest } from '@/app/api/companyTeam';
import { EventBus } from '@/app/eventBus';
import { sales } from '@/app/host/sales';
import { LatestRequest } from '@/app/LatestRequest';
import { shopLink } from '@/app/links';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { sameId, type Id } from '@/app/records/common';
import type { Company } from '@/app/records/company';
import { toast, toastFailure, toastMessage } from '@/app/toast';
import { WeChatShareSheet } from '@/components/forms/WeChatShareSheet';
import { colors } from '@/components/styles';
import { ScrollOffset } from '@/components/tabs/FadingTopBar';
import {
  CommonWithoutBottomLineNavBar,
  FooterBar,
  FooterButton,
  WhiteScreen,
  type ScrollEvent,
} from '@/components/uiKit';
import { isMember, isOwnerOf, PREVIEW } from '../shopRules';
import { CompanyJoinRequestDialog } from '../team/CompanyJoinRequestDialog';
import { ShopLeaveSheet } from '../team/ShopLeaveSheet';
import { teamChanged } from '../team/teamChanged';
import { RenewalNotice } from './RenewalNotice';
import { ShopContacts } from './ShopContacts';
import { ShopCoupons } from './ShopCoupons';
import { ShopHeader } from './ShopHeader';
import { ShopMoreMenu } from './ShopMoreMenu';
import { ShopPhotos } from './ShopPhotos';
import { ShopSections } from './ShopSections';
import { AttentionGuide, PreviewPrompt, ShopTopBar } from './ShopTopBar';

/**
 * `data` starts as an empty object, so its `company` is what tells a loaded page from a blank one.
 * Dismissing the requests only empties `joinList`; the owner's next load can fill it again.
 */
interface State {
  data: CompanyHome;
  /** The requests that the owner has yet to see or to answer. */
  joinList: CompanyJoinRequest[];
  moreDialog: boolean;
}

/** A shop's public page. */
export class RNShopScreen extends WhiteScreen<'RNShop', State> {
  private readonly loads = new LatestRequest(this.lifetime);
  /** What the server has accepted since the last load began, which may not know of it yet. */
  private accepted: Company = {};
  /**
   * Held outside the state, so scrolling passes the offset to the top bar without a `setState` for
   * each event.
   */
  private readonly offset = new ScrollOffset();
  private readonly contacts = createRef<ShopContacts>();
  private readonly shareSheet = createRef<WeChatShareSheet>();
  private readonly leaveSheet = createRef<ShopLeaveSheet>();

  override getInitState(): State {
    return { data: {}, joinList: [], moreDialog: false };
  }

  override onMount() {
    void this._getData();
    this.listen('changeCompanyFaith', this._getData);
    this.listen('changeSpecialTattoo', this._getData);
    this.listen('changeSpecialTattooList', this._getData);
    this.listenToNewDay(this._getData);
    // The chosen contact is in the event itself, so it is merged without a reload. A choice made
    // for another shop is passed over.
    this.listen('ChoicePersonNotification', (choice) => {
      if (this.concerns(choice?.companyId)) this.changeShop({ hxMsgServiceUserId: choice?.userId });
    });
    this.listenOnTop(
      'postCompanyAssessment',
      async () => {
        // The reload is awaited first, so the page beneath has been refreshed by the time the
        // comments open over it.
        await this._getData();
        this.nav.push('ShopAllComments', { companyId: this.companyId });
      },
      (companyId) => this.concerns(companyId),
    );
  }

  /** Only until there is a page for the top bar to float over. */
  override renderHeader() {
    return !this.state.data.company && <CommonWithoutBottomLineNavBar back />;
  }

  override renderBody() {
    const { data } = this.state;
    const shop = data.company;
    if (!shop) return null;
    return (
      <ScrollView scrollEventThrottle={16} onScroll={this._onScroll}>
        <ShopPhotos banners={shop.environment} />
        <ShopHeader shop={shop} />
        <View style={styles.sections}>
          <RenewalNotice shop={shop} />
          <ShopCoupons
            companyId={this.companyId}
            offers={data.companyActivityList}
            onClaimed={this._getData}
          />
          <ShopSections
            companyId={this.companyId}
            shop={shop}
            home={data}
            showSheet={this._toggleLeaveSheet}
          />
        </View>
      </ScrollView>
    );
  }

  override renderFooter() {
    if (!this.state.data.company) return null;
    // Makes the handler for one way of contact. The login check comes first and stops the call
    // when it fails; the ref is read on the press, since it is still empty while the footer first
    // renders.
    const reach = (way: keyof ShopContacts) => () => passesLogin() && this.contacts.current?.[way]();
    return (
      <FooterBar>
        <FooterButton text="私信" flex={5} ground={colors.ground} onPress={reach('message')} />
        <FooterButton
          text="查看手机号"
          flex={10}
          icon={Phone}
          color={colors.white}
          ground={colors.ink}
          onPress={reach('phone')}
        />
        <FooterButton
          text="微信联系"
          flex={9}
          icon={MessageCircle}
          color={colors.white}
          ground={colors.accent}
          onPress={reach('weChat')}
        />
      </FooterBar>
    );
  }

  /**
   * The share sheet's key joins the shop's name and logo, so a change to either mounts a fresh
   * sheet instead of updating the old one.
   */
  override renderFloatViews() {
    const { data, joinList, moreDialog } = this.state;
    const shop = data.company;
    if (!shop) return null;
    const isFavorite = !!shop.isFavorite;
    // `Number` lets the param arrive as a number or as numeric text; a missing one becomes NaN,
    // which equals nothing, and so means no preview.
    const isPreview = Number(this.navigationParams.model) === PREVIEW;
    return (
      <>
        <ShopTopBar
          offset={this.offset}
          isFavorite={isFavorite}
          onFollow={this._attention}
          onMore={() => this.setState({ moreDialog: true })}
        />
        {isPreview && <PreviewPrompt />}
        <ShopMoreMenu
          visible={moreDialog}
          isFavorite={isFavorite}
          isShopExit={isMember(shop, this.ownerInfo)}
          onCancel={() => this.setState({ moreDialog: false })}
          share={() => passesLogin() && this.shareSheet.current?.toggle()}
          collect={this._attention}
          report={() => navigation.push('ShopReport', { data })}
          exit={this._toggleLeaveSheet}
        />
        <ShopContacts ref={this.contacts} shop={shop} isPreview={isPreview} />
        <WeChatShareSheet
          key={`${shop.name} ${shop.logo}`}
          ref={this.shareSheet}
          title={shop.name}
          content="点击查看店铺详情"
          sharedURL={shopLink(this.companyId)}
          sharedMinURL={`pages/index/index?type=shop&_id=${this.companyId}`}
          shareImg={shop.logo}
          shareType={1}
        />
        <ShopLeaveSheet ref={this.leaveSheet} question="您确定要退出本店？" exit={this._exitShop} />
        <AttentionGuide>
          <CompanyJoinRequestDialog
            visible={joinList.length > 0}
            data={joinList}
            onCancel={() => this.setState({ joinList: [] })}
            onRefresh={this._getData}
          />
        </AttentionGuide>
      </>
    );
  }

  private get companyId() {
    return this.navigationParams.companyId ?? '';
  }

  /** An event that names no shop concerns them all. */
  private concerns(companyId?: Id) {
    return !companyId || sameId(companyId, this.companyId);
  }

  private changeShop(change: Company) {
    // Written in both places on purpose: the state shows the change now, and `accepted` lays it
    // over a load still under way. If a follow succeeds while an older answer still says
    // `isFavorite: false`, the page stays at true.
    this.accepted = { ...this.accepted, ...change };
    this.setState(({ data }) =>
      data.company ? { data: { ...data, company: { ...data.company, ...change } } } : null,
    );
  }

  private readonly _getData = async () => {
    const isCurrent = this.loads.begin();
    // Cleared as the load starts, not when it ends: what was accepted earlier should already be in
    // this answer, while what is accepted from here on may not be.
    this.accepted = {};
    // The location is optional. A failure to get it becomes undefined and the page loads all the
    // same.
    const location = await sales.location().catch(() => undefined);
    const res = await getCompanyHomeAPI(this.companyId, location, 1, 0, 1);
    // Checked before the answer is used at all, so an outdated load neither shows its error nor
    // replaces newer data.
    if (!isCurrent()) return;
    if (!res.isOk) return toastMessage(res);
    const { data } = res.data;
    // An accepted answer without a shop changes nothing: the page keeps what it had, or stays
    // blank on a first load.
    if (!data?.company) return;
    await this.setAsyncState({ data: { ...data, company: { ...data.company, ...this.accepted } } });
    // Only the owner answers join requests, so for anyone else the load ends here.
    if (!isOwnerOf(data.company, this.ownerInfo)) return;

    const requests = await getCompanyJoinListAPI(this.companyId);
    // Asked again because another load may have begun during the second request, and that one will
    // fetch its own list.
    if (!isCurrent()) return;
    if (requests.isOk) await this.setAsyncState({ joinList: requests.data.data ?? [] });
    else toastMessage(requests);
  };

  private readonly _onScroll = ({ nativeEvent }: ScrollEvent) => {
    const { y } = nativeEvent.contentOffset;
    // The bounce at the top of a list on iOS reports negative offsets; they are ignored, so the
    // bar keeps its last value.
    if (y < 0) return;
    this.offset.set(y);
  };

  private readonly _attention = oneAtATime(async () => {
    if (!passesLogin()) return;
    // The target is the opposite of what the page shows, with an unknown state counted as not
    // followed. It picks the request below, the value to store and the toast, so the three always
    // agree.
    const isFavorite = !this.state.data.company?.isFavorite;
    const res = await (isFavorite ? postCompanyFavoritesAPI : deleteCompanyFavoritesAPI)(this.companyId);
    if (!res.isOk) return toastFailure(res);
    // Only after the server agrees, so a refusal needs no rollback.
    this.changeShop({ isFavorite });
    EventBus.fire('companyFavorites');
    toast(isFavorite ? '关注成功！' : '已取消关注！');
  });

  private readonly _toggleLeaveSheet = () => this.leaveSheet.current?.toggle();

  private readonly _exitShop = this.nav.sendAndLeave(async () => {
    const res = await deleteManageClerkAPI(this.companyId);
    // A refused exit keeps the page open; the team event and the closing belong to an accepted one
    // alone.
    if (!res.isOk) return toastMessage(res);
    toast('退出成功');
    teamChanged();
    this.close();
  });
}

const styles = StyleSheet.create({
  sections: { gap: 10, paddingTop: 15, paddingBottom: 30 },
});
