/*
 * Leads the user to opening the customer service: it loads the two approvals, offers the step that
 * each still needs, and sends the opening request once both are in place. The approvals are kept
 * in state, from where they feed `OpeningWays`, `ShopApprovalFlow` and `mayOpen`. The screen's own
 * two dialogs share the field `dialog`, so at most one of them shows.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { SECRET_POLICY } from '@/app/links';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { toastError } from '@/app/toast';
import { WeixinIdDialog } from '@/components/contact/WeixinIdDialog';
import { colors, pageBgColor, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, InitScreen, NavBar, PillButton, Text } from '@/components/uiKit';
import { canApply, isApproved } from './approvalStates';
import { getManageInfoAPI, openCustomerAPI } from './customerApi';
import { OpenCustomerSucceedDialog } from './OpenCustomerSucceedDialog';
import { OpeningWays } from './OpeningWays';
import { ShopApprovalFlow } from './ShopApprovalFlow';
import type { CustomerService } from './types';

interface State extends CustomerService {
  dialog?: 'weChat' | 'opened';
}

export class OpenCustomerScreen extends InitScreen<'OpenCustomer', State> {
  /**
   * The flow is drawn among the float views while the button that starts it sits in the body; this
   * reference joins the two.
   */
  private readonly shopApproval = createRef<ShopApprovalFlow>();
  /**
   * Set once the server has accepted the opening. It is kept out of state because nothing drawn
   * depends on it.
   */
  private isOpened = false;

  override onMount() {
    // The approvals on show were loaded earlier, so a change to the user's info calls for a new
    // start, for instance after an application.
    this.listen('userInfoChange', this.reInit);
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="客情管理" style={styles.header} />;
  }

  override getDataByApi() {
    return getManageInfoAPI();
  }

  /**
   * Picks four fields by name, so nothing else in the answer is passed on. Without data each of
   * them is undefined, which counts as not approved.
   */
  override onRefreshSuccess({
    data: { v, company_v, company, officialWxNum } = {},
  }: Envelope<CustomerService>) {
    return { v, company_v, company, officialWxNum };
  }

  override renderSuccessBody() {
    const { v, company_v, officialWxNum = '' } = this.state;
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <OpeningWays
          v={v}
          company_v={company_v}
          onNameApprove={this._goNameApprove}
          onCompanyApprove={() => this.shopApproval.current?.start()}
          onContactService={() => this.setState({ dialog: 'weChat' })}
        />
        <PillButton
          text="立即开通"
          height={46}
          color={this.mayOpen ? colors.accent : colors.faint}
          style={styles.open}
          onPress={this._open}
        />
        <View style={styles.foot}>
          <Text style={styles.small}>
            开通客情管理服务即表示你同意
            <Text accessibilityRole="link" style={styles.link} onPress={openPolicy}>
              《Quorlin隐私政策》
            </Text>
          </Text>
          <Text style={styles.small}>{`客服微信：${officialWxNum}`}</Text>
        </View>
      </ScrollView>
    );
  }

  override renderFloatViews() {
    const { dialog, v, company_v, company, officialWxNum } = this.state;
    return (
      <>
        <ShopApprovalFlow
          ref={this.shopApproval}
          v={v}
          company_v={company_v}
          company={company}
          kefuWX={officialWxNum}
        />
        <WeixinIdDialog visible={dialog === 'weChat'} wxNum={officialWxNum} onClose={this._hide} />
        <OpenCustomerSucceedDialog visible={dialog === 'opened'} onConfirm={() => this.closeScreens(1)} />
      </>
    );
  }

  /**
   * Both approvals must be exactly 1. With `v` 1 and `company_v` 2 the button turns faint, but
   * that is only its colour; the check in `_open` is what holds back the request.
   */
  private get mayOpen() {
    return isApproved(this.state.v) && isApproved(this.state.company_v);
  }

  private readonly _hide = () => this.setState({ dialog: undefined });

  private readonly _open = oneAtATime(async () => {
    // After a success `mayOpen` is still true, so `isOpened` has to stop further presses. It is
    // set only past the refusal check below, so a failed request shows its toast and can be tried
    // again.
    if (!this.mayOpen || this.isOpened) return;
    const res = await openCustomerAPI();
    if (!res.isOk) return toastError('开通失败，请重试');
    this.isOpened = true;
    this.setState({ dialog: 'opened' });
  });

  private readonly _goNameApprove = () => {
    // States 0 and 2 and a missing one lead to the application. In review or approved, the press
    // does nothing.
    if (canApply(this.state.v)) navigation.push('NameApprove');
  };
}

const openPolicy = () => navigation.push('WebView', { uri: SECRET_POLICY, title: 'Quorlin隐私政策' });

const styles = StyleSheet.create({
  header: { backgroundColor: pageBgColor },
  page: { flexGrow: 1, gap: 12, padding: pageMargin2, paddingBottom: 20 + NavBar.IphoneXTH },
  open: { width: 117, alignSelf: 'center', marginVertical: 20 },
  foot: { marginTop: 'auto', gap: 6 },
  small: { fontSize: 12, color: colors.muted, textAlign: 'center' },
  link: { color: colors.blue },
});
