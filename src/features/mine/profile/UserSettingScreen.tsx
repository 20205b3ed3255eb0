/*
 * Loads the user's record and store information and shows them as rows to edit. Edits made on
 * other screens come back as events: one reloads everything, the other merges the changed fields
 * into the state. Rows of the profession section go through a guard that may raise an approval tip
 * instead of opening. That tip lives in the state and drives a dialog, while a user without a shop
 * is led through a separate flow for joining or creating one.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getUserInfo, type OwnInfo } from '@/app/api/profile';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { hasShop, isTattoo } from '@/app/roles';
import { toastFailure } from '@/app/toast';
import { JoinShopFlow } from '@/components/approval/JoinShopFlow';
import { SettingGroup, SettingRow } from '@/components/forms/SettingRow';
import { CommonWithoutBottomLineNavBar, InitScreen, NavBar } from '@/components/uiKit';
import { changeBackground } from '@/features/user/profile/changeBackground';
import { approvalGate, remainingTip, SHOP_APPROVAL_TIP, type ApprovalTip } from './profileRules';
import { BasicSection, ProfessionSection } from './profileSections';
import { SettingTipDialog } from './SettingTipDialog';

/**
 * `user` is missing until the first load succeeds, and the body stays blank until then.
 */
interface State {
  user?: UserInfo;
  storeInfo?: OwnInfo['storeInfo'];
  approvalTip?: ApprovalTip;
}

const SCROLL_DELAY_MS = 500;

/** The profile editor. Most rows open the profile wizard for one field. */
export class UserSettingScreen extends InitScreen<'UserSettingRN', State> {
  private readonly page = createRef<ScrollView>();
  private readonly joinShop = createRef<JoinShopFlow>();

  override onMount() {
    this.listen('userInfoChange', this.reInit);
    // Merges just the fields sent: a saved price sheet brings `storeInfo` alone and leaves the
    // user as it was. Before the user has loaded, `held.user &&` keeps a partial edit from passing
    // for a whole record.
    this.listen('ownInfoEdited', ({ userInfo, storeInfo }) =>
      this.accept((held) => ({
        user: held.user && { ...held.user, ...userInfo },
        storeInfo: { ...held.storeInfo, ...storeInfo },
      })),
    );
  }

  /**
   * Done on updates because the scroll view does not exist at mount, when there is no user yet.
   * The delay gives the new rows time for their layout, and `?.` covers a view that is absent when
   * the timer fires.
   */
  override componentDidUpdate() {
    if (this.navigationParams.showEnd) this.after(SCROLL_DELAY_MS, () => this.page.current?.scrollToEnd());
  }

  override getDataByApi() {
    return getUserInfo();
  }

  /**
   * The tip on display is checked against the fresh record, so it can go once the approval behind
   * it is done.
   */
  override onRefreshSuccess({ data }: Envelope<OwnInfo>) {
    if (!data) return {};
    const { userInfo: user, storeInfo } = data;
    return { user, storeInfo, approvalTip: remainingTip(this.state.approvalTip, user ?? {}) };
  }

  /**
   * The failure is reported by a toast; the empty result brings no fields that could replace a
   * record already shown.
   */
  override onRefreshFailed(_envelope: Envelope, res: ApiResponse) {
    toastFailure(res);
    return {};
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="个人资料" />;
  }

  override renderBody() {
    const { user } = this.state;
    if (!user) return null;
    return (
      <ScrollView ref={this.page} contentContainerStyle={styles.content}>
        <BasicSection user={user} onBackgroundPress={this._onImagePress} />
        {isTattoo(user) && this.renderTattooistSections(user)}
      </ScrollView>
    );
  }

  /**
   * These lie outside the scroll view and do not wait for the user. Cancelling clears the tip,
   * which hides the dialog.
   */
  override renderFloatViews() {
    const { approvalTip } = this.state;
    return (
      <>
        <SettingTipDialog tip={approvalTip} onCancel={() => this.setState({ approvalTip: undefined })} />
        <JoinShopFlow
          ref={this.joinShop}
          kefuWX={this.app.setting?.kefuWX}
          reason="您还未加入任何店铺，无法设置"
          onCreate={this._createShop}
        />
        {this.renderProgress()}
      </>
    );
  }

  private renderTattooistSections(user: UserInfo) {
    // The gate is checked on the press, not while rendering. A user with `v` 1 and no review due
    // goes straight to `open`; an empty record gets the tip with '去认证'.
    const guard = (open: () => unknown) => {
      const approvalTip = approvalGate(user);
      if (approvalTip) this.setState({ approvalTip });
      else open();
    };
    const inShop = hasShop(user);
    // The shop row does not use `guard`: looking at one's shop needs no approval, and the check
    // for creating one is in `_createShop`.
    const onClickCompany = () =>
      inShop ? navigation.push('RNShop', { companyId: user.companyId }) : this.joinShop.current?.start();

    return (
      <>
        <ProfessionSection user={user} priceSheet={this.state.storeInfo?.tattooQuotation} guard={guard} />
        <SettingGroup title="店铺信息">
          <SettingRow
            title="所在店铺"
            value={inShop ? user.company?.name : '未设置'}
            highlighted={!inShop}
            onPress={onClickCompany}
          />
        </SettingGroup>
      </>
    );
  }

  /**
   * Stricter than `guard`: a `v` of 2 passes `approvalGate` but gets the tip here, while a `v` of
   * 1 may create a shop even with its annual review due.
   */
  private readonly _createShop = () => {
    if (this.state.user?.v === 1) navigation.push('createShop');
    else this.setState({ approvalTip: SHOP_APPROVAL_TIP });
  };

  private readonly _onImagePress = () => changeBackground(this.showProgress);
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 + NavBar.IphoneXTH },
});
