/*
 * Loads the signed-in user's mine page and draws it in a tattooist's or a fan's layout, with
 * prompts, banners and overlays. The page's data arrives through getDataByApi, while the unread
 * and order counts come separately from the host and are kept in counts. Events subscribed in
 * onMount reload the page, hide the phone prompt, deliver scan results and, on Android, update the
 * counts. The first load can be set off from several sides, so _reload guards against starting it
 * twice.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { effectivePhoneAPI } from '@/app/api/captcha';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { logError } from '@/app/log';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { CompanyRole } from '@/app/records/company';
import type { UserInfo } from '@/app/records/user';
import { hasShop, isTattoo } from '@/app/roles';
import { toastFailure } from '@/app/toast';
import { JoinShopFlow } from '@/components/approval/JoinShopFlow';
import { LoadFailure } from '@/components/screens/LoadStates';
import { colors, commonStyles, pageBgColor } from '@/components/styles';
import { InitScreen, NavBar } from '@/components/uiKit';
import { writeOffScans } from '@/features/coupon/writeOff/writeOffScans';
import { isAndroid } from '@/platform/os';
import { APPROVE_FOR_SHOP } from '../assistant/tasks';
import { FAN_OVERLAP, FanServices, FanShortcuts, fanShortcuts } from './fanSections';
import { loadMine, readHostCounts, type MinePage } from './loadMine';
import { MineBanner } from './MineBanner';
import { PhoneVerifiedToast, VerificationGuide } from './overlays';
import { OwnHeader } from './OwnHeader';
import { GenderPrompt, InvitationPrompt, NoticePermissionPrompt, PhonePrompt, WeChatPrompt } from './prompts';
import { sameCounts, type HostCounts } from './rules';
import {
  AssistantCard,
  TATTOOIST_OVERLAP,
  TattooistServices,
  TattooistShortcuts,
  ToolsAndHelp,
} from './tattooistSections';

interface State extends MinePage {
  counts: HostCounts;
  showConformPhone: boolean;
  showToastView: boolean;
}

/** By then a host that asks for the first load has done so. */
const FIRST_LOAD_MS = 500;

/** The main tab of a signed-in user: one layout for tattooists, one for everybody else. */
export class RNMineScreen extends InitScreen<'RNMine', State> {
  /**
   * Read once, when the screen is constructed; a later change of the setting does not reach it.
   */
  private readonly officialWxNum = this.app.setting?.kefuWX;
  private readonly joinShopFlow = createRef<JoinShopFlow>();

  /**
   * The empty info stands for "no user yet", which renderBody tests for. The counts are texts and
   * start at '0', so the layouts can draw them before the host has sent its own.
   */
  override getInitState(): State {
    return {
      info: {},
      showNoticePermission: false,
      isShowBindingWx: false,
      counts: { messageCount: '0', orderCount: '0', pictureSetCount: '0' },
      showConformPhone: this.app.showConformPhone === 1,
      showToastView: false,
    };
  }

  // The iOS host asks for the first load too, with `MineReload`, but often before anybody listens.
  override needInit() {
    return isAndroid;
  }

  /**
   * Subscribing comes before the timer, so a MineReload from the host can start the first load at
   * any time from here on.
   */
  override onMount() {
    this.listen('MineReload', this._reload);
    this.listen('userInfoChange', this.reInit);
    this.listen('ConformPhone', () => this.setState({ showConformPhone: false }));
    this.listen('ScanResults', this._scanResults);
    if (isAndroid) this.listen('sendCount', this.updateSendCount);
    else void this.followCountsOnIOS();
    // A fallback for a first load that nobody has started: it acts only while initiateState is
    // still 0. If a slow load is under way by then, _reload sees that it is running and leaves it
    // alone.
    this.after(FIRST_LOAD_MS, () => this.state.initiateState === 0 && this._reload());
  }

  override getDataByApi() {
    return loadMine();
  }

  override onRefreshSuccess({ data }: Envelope<MinePage>) {
    return data ?? {};
  }

  /**
   * The empty object changes nothing in the state, so a page that was loaded before stays on view
   * under the toast.
   */
  override onRefreshFailed(_envelope: Envelope, res: ApiResponse) {
    toastFailure(res);
    return {};
  }

  override rootStyle() {
    return styles.white;
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    const user = this.state.info.userInfo;
    // Without a user neither layout can be drawn. This covers the time before the first answer as
    // well as a failed one, and renderFailure tells the two apart.
    if (!user) return this.renderFailure();
    return (
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={isTattoo(user) && styles.grey}
        contentContainerStyle={commonStyles.grow}
      >
        {isTattoo(user) ? this.renderTattooist(user) : this.renderFan(user)}
      </ScrollView>
    );
  }

  override renderFloatViews() {
    const { showToastView } = this.state;
    // Later siblings lie over earlier ones, so the guide comes last to cover the rest.
    // JoinShopFlow is mounted for fans too, though only the tattooist's layout starts it.
    return (
      <>
        {showToastView && <PhoneVerifiedToast onDismiss={() => this.setState({ showToastView: false })} />}
        <JoinShopFlow ref={this.joinShopFlow} kefuWX={this.officialWxNum} approveTitle={APPROVE_FOR_SHOP} />
        {this.renderProgress()}
        {this.ownerInfo.companyRole === CompanyRole.owner && <VerificationGuide />}
      </>
    );
  }

  /** A main tab is never opened afresh, so it needs a way to try again. */
  private renderFailure() {
    // Stays blank until the first load has ended, and again while a retry runs, so the failure is
    // not flashed before there is an answer.
    const { initiateState, isRefreshing } = this.state;
    return (
      initiateState !== 0 && !isRefreshing && <LoadFailure style={styles.failure} onRetry={this.reInit} />
    );
  }

  private renderTattooist(user: UserInfo) {
    const { info, counts } = this.state;
    // Looks up the ref at the time of the tap, since the flow is mounted beside this body and is
    // not there yet during the first render.
    const joinShop = () => this.joinShopFlow.current?.start();
    return (
      <>
        <OwnHeader user={user} overlap={TATTOOIST_OVERLAP} />
        <TattooistShortcuts user={user} joinShop={joinShop} messageCount={counts.messageCount} />
        {this.renderPrompts(user, colors.white)}
        <MineBanner reports banners={info.mineBanner} />
        <AssistantCard user={user} joinShop={joinShop} />
        <TattooistServices counts={counts} orderManagementMode={info.orderManagementMode} />
        <MineBanner reports banners={info.mineBannerSec} />
        <ToolsAndHelp />
      </>
    );
  }

  private renderFan(user: UserInfo) {
    const { info, counts } = this.state;
    return (
      <>
        <OwnHeader user={user} overlap={FAN_OVERLAP} />
        <FanShortcuts shortcuts={fanShortcuts(counts.messageCount)} />
        {this.renderPrompts(user, colors.ground)}
        <MineBanner reports banners={info.mineBanner} />
        <FanServices couponNum={info.couponNum} pictureSetCount={counts.pictureSetCount} />
        <MineBanner reports banners={info.mineBannerSec} />
      </>
    );
  }

  private renderPrompts(user: UserInfo, ground: string) {
    const { isShowBindingWx, showNoticePermission, showConformPhone } = this.state;
    // All three must hold: a tattooist without a shop, or one who works in somebody else's, gets
    // no invitation prompt.
    const ownsShop = isTattoo(user) && hasShop(user) && user.companyRole === CompanyRole.owner;
    // The gender prompt asks whether the key is present, not whether its value is truthy. A user
    // with gender 0 is therefore not asked, and one without the key is.
    return (
      <>
        {!('gender' in user) && <GenderPrompt ground={ground} />}
        {ownsShop && <InvitationPrompt />}
        {isShowBindingWx && <WeChatPrompt ground={ground} onBind={this._bindWeChat} />}
        {showNoticePermission && (
          <NoticePermissionPrompt
            ground={ground}
            onDone={() => this.setState({ showNoticePermission: false })}
          />
        )}
        {showConformPhone && <PhonePrompt ground={ground} onConfirm={this._effectivePhone} />}
      </>
    );
  }

  private async followCountsOnIOS() {
    // The current counts are read before listening starts, so an older answer cannot overwrite a
    // newer event. A failed read is logged and the listening starts all the same.
    await readHostCounts().then(this.updateSendCount, logError);
    this.listenToHost('sendCount', this.updateSendCount, 'NativeModule');
  }

  /** The host may ask for the first load while it runs. */
  private readonly _reload = () => {
    // Ignored only while the first load is running. With initiateState 0 and nothing running it
    // starts that load, and later calls reload every time.
    if (this.state.initiateState !== 0 || !this.refreshIsRunning) this.reInit();
  };

  // The host repeats its counts, which must not redraw the page.
  private readonly updateSendCount = (counts: HostCounts | undefined) =>
    this.setState((held) => (!counts || sameCounts(held.counts, counts) ? null : { counts }));

  /**
   * On Android the prompt goes as soon as it is tapped, whatever comes of the binding. Elsewhere
   * it stays until the state says otherwise.
   */
  private readonly _bindWeChat = () => {
    if (isAndroid) this.setState({ isShowBindingWx: false });
    navigation.push('bindThird');
  };

  /**
   * Success swaps the prompt for the toast in a single update. A failure leaves the prompt in
   * place, so the user can try again.
   */
  private readonly _effectivePhone = oneAtATime(async () => {
    const res = await effectivePhoneAPI();
    if (res.isOk) this.setState({ showConformPhone: false, showToastView: true });
    else toastFailure(res);
  });

  /**
   * Built while the instance is constructed, so it relies on the base class having set nav and
   * showProgress by then.
   */
  private readonly _scanResults = writeOffScans('RNMine', this.nav, this.showProgress);
}

/**
 * There is no header above the body, so the failure view makes up for the bar's height itself and
 * adds 60.
 */
const styles = StyleSheet.create({
  failure: { marginTop: NavBar.totalHeight + 60 },
  white: { backgroundColor: colors.white },
  grey: { backgroundColor: pageBgColor },
});
