/*
 * Shows what the real-name certification brings and collects its fee without leaving the page. The
 * pay button and the give-up dialog's confirm button both run `_pay`, which calls `start` on the
 * NameFeePayment lying among the float views. Header back and the back key both open the give-up
 * dialog first, and only its cancel side closes the step.
 */
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { takeBackKey } from '@/app/backKey';
import type { AuthenticationRights } from '@/app/api/certification';
import { Emblem } from '@/assets/approve/Emblem';
import { scaled } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Body, Text } from '@/components/uiKit';
import { BENEFITS } from '../components/benefits';
import { Banner, Points } from '../components/brochure';
import { getAdminAuthenticationAPI } from '../userApprovalApi';
import { ApproveFeeReasonDialog, ApproveGiveUpDialog } from './feeDialogs';
import { RightsScreen } from './FeeScreen';
import { NameFeePayment } from './NameFeePayment';
import { PayFooter } from './PayFooter';
import { RightsNotes, RightsVideo } from './rightsParts';

/**
 * Passed to the service tab, which shares the screen with a footer made taller by the fee line and
 * the link.
 */
const ABOVE_FOOTER = 180;

/** What the real-name approval brings, and its one yearly fee. */
export class RNNameApproveScreen extends RightsScreen<'RNNameApprove'> {
  /**
   * Filled once the float views are mounted; until then `_pay` only closes the dialog.
   */
  private readonly payment = createRef<NameFeePayment>();

  /**
   * Registered through `lifetime`, which ties the back key handler to this screen.
   */
  override onMount() {
    this.lifetime.add(takeBackKey(this.nav, this._askToLeave));
  }

  override getHeaderProps() {
    return { title: '实名认证', bottomLine: true, onClickLeft: this._askToLeave };
  }

  override getDataByApi() {
    return getAdminAuthenticationAPI();
  }

  protected renderRights(rights: AuthenticationRights) {
    return (
      <Body contentContainerStyle={styles.page}>
        <RightsNotes notes={rights.value?.authAwards} />
        <Banner title={'只差一步\n点亮认证标识'} line="支付后资料即进入审核" style={styles.banner}>
          <Emblem kind="realName" size={scaled(96)} />
        </Banner>
        <Points title="认证权益" points={BENEFITS.realName} />
        <RightsVideo url={rights.value?.officialVideoUrl} />
      </Body>
    );
  }

  /**
   * The fee is literal text and does not come from `rights`, so the footer is complete even while
   * the body is still empty.
   */
  override renderFooter() {
    return (
      <PayFooter onWhy={() => this.setState({ dialog: 'reason' })} onPay={this._pay}>
        <Text style={styles.fee}>
          认证费<Text style={styles.amount}>199元</Text>/年，审核不成功会全额退款
        </Text>
      </PayFooter>
    );
  }

  /**
   * NameFeePayment stays mounted whatever `dialog` holds, because it keeps the order already made.
   * One `dialog` field serves both dialogs, so they cannot be open together.
   */
  override renderFloatViews() {
    const { dialog } = this.state;
    return (
      <>
        <NameFeePayment ref={this.payment} />
        {this.renderKeFuTab(ABOVE_FOOTER)}
        <ApproveFeeReasonDialog visible={dialog === 'reason'} onCancel={this._hideDialog} />
        <ApproveGiveUpDialog visible={dialog === 'giveUp'} onCancel={this._giveUp} onConfirm={this._pay} />
      </>
    );
  }

  private readonly _askToLeave = () => this.setState({ dialog: 'giveUp' });

  private readonly _hideDialog = () => this.setState({ dialog: undefined });

  /**
   * Reached from the dialog's cancel button: cancelling the dialog means leaving the step, not
   * staying.
   */
  private readonly _giveUp = () => {
    this._hideDialog();
    this.close();
  };

  /**
   * The dialog is hidden first so it does not lie over the payment. A repeated call after an order
   * exists makes no second one, as `start` then returns at once.
   */
  private readonly _pay = () => {
    this._hideDialog();
    return this.payment.current?.start(this.navigationParams.state?.param ?? '');
  };
}

const styles = StyleSheet.create({
  page: { paddingTop: 8, paddingBottom: 20 },
  banner: { marginTop: 20, marginHorizontal: 20, borderRadius: 12 },
  fee: { fontSize: 13, textAlign: 'center' },
  amount: { fontSize: 18, fontWeight: 'bold', color: colors.red },
});
