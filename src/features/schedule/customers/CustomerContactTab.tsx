/*
 * Lists the customers who made contact, and lets the user answer them only with a real-name
 * approval. Requests go through `getDataByApi`, and a refresh also brings the two counts that the
 * header shows. A press in a row comes back to `_onClick`, which opens another screen, shows a
 * toast or sets one of the dialog fields in state. `renderFloatViews` draws the dialogs from those
 * fields, and `_hide` clears them together.
 */
import { StyleSheet, View } from 'react-native';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import { isAnnualReviewDue, isNameApprove } from '@/app/roles';
import { toastError } from '@/app/toast';
import { NameApproveDialog } from '@/components/approval/NameApproveDialog';
import { WeixinIdDialog } from '@/components/contact/WeixinIdDialog';
import { TipDialog } from '@/components/dialogs/TipDialog';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { EmptyState, Text, type Row } from '@/components/uiKit';
import { getCustomerListAPI } from './customerApi';
import { CustomerContactRow, type ContactWay } from './customerRows';
import { CustomerTab } from './CustomerTab';
import type { ContactPage, CustomerContact } from './types';

interface State {
  count: number;
  dailyCount: number;
  /** Each is set while its dialog shows. */
  showWxNum?: string;
  showPhoneNum?: string;
  showNameApprove?: boolean;
}

export class CustomerContactTab extends CustomerTab<CustomerContact, State> {
  override getInitState(): State {
    return { count: 0, dailyCount: 0 };
  }

  override getDataByApi(isMore: boolean) {
    return getCustomerListAPI(this.cursor(isMore));
  }

  /**
   * Adds the counts to what the base returns, so they are handed on together with the base's own
   * part. An answer without data gives 0 for both.
   */
  override onRefreshSuccess(envelope: Envelope<ContactPage>) {
    const { count = 0, dailyCount = 0 } = envelope.data ?? {};
    return { ...super.onRefreshSuccess(envelope), count, dailyCount };
  }

  override _getHeaderComponent() {
    const { count, dailyCount } = this.state;
    return (
      <>
        {this.isUnNameApprove() &&
          this.renderTipView('实名认证后，爱好者才能查看您的微信号和手机号', colors.red)}
        <View style={[commonStyles.row, styles.counts]}>
          <Count label="总咨询：" times={count} />
          <Count label="今日咨询：" times={dailyCount} />
        </View>
      </>
    );
  }

  override renderEmpty() {
    return <EmptyState kind="messages" text="暂无客情记录" />;
  }

  /**
   * Passes `_onClick` itself and not a new arrow function, because the row is memoised and a fresh
   * handler would redraw it each time.
   */
  override renderItem = ({ item, index }: Row<CustomerContact>) => (
    <CustomerContactRow data={item} title={this.getTitle(item, index)} onClick={this._onClick} />
  );

  override renderFloatViews() {
    // The WeChat id and the phone number are both content and switch: a dialog is visible exactly
    // while its text is set.
    const { showWxNum, showPhoneNum, showNameApprove } = this.state;
    return (
      <>
        <WeixinIdDialog visible={!!showWxNum} wxNum={showWxNum} onClose={this._hide} />
        <TipDialog
          visible={!!showPhoneNum}
          title="即将拨打电话"
          content={showPhoneNum}
          rightTitle="拨打电话"
          onCancel={this._hide}
          onConfirm={this._call}
        />
        <NameApproveDialog
          visible={showNameApprove}
          title={'为保障交易安全\n通过实名认证才可联系客人'}
          onCancel={this._hide}
          onConfirm={this._hide}
        />
      </>
    );
  }

  /** Never applied. A user in review or with a lapsed approval is neither this nor approved. */
  private isUnNameApprove() {
    // A missing `v` counts as 0. For -1 this is false, so the red band stays away, yet `_onClick`
    // still stops such a user with the dialog.
    return (this.ownerInfo.v ?? 0) === 0 && !isAnnualReviewDue(this.ownerInfo);
  }

  private readonly _onClick = (
    way: ContactWay,
    { userInfo: { userId, nickname } = {}, wxNum, phoneNum }: CustomerContact,
  ) => {
    // Comes before the look at `way`, so even opening a profile needs the approval.
    if (!isNameApprove(this.ownerInfo)) return this.setState({ showNameApprove: true });
    if (way === 'profile') return openProfile(userId);
    // A missing id ends in a toast, so the dialog never opens with nothing in it. The phone number
    // below is treated alike.
    if (way === 'weChat')
      return wxNum ? this.setState({ showWxNum: wxNum }) : toastError('该用户没有设置微信');
    if (way === 'phone')
      return phoneNum ? this.setState({ showPhoneNum: phoneNum }) : toastError('该用户没有设置手机号');
    // Only 'chat' is left here. A contact without a user id does nothing, and the id travels as
    // text: 10002 becomes '10002'.
    if (userId !== undefined) navigation.push('Chat', { userId: String(userId), nickname });
  };

  private readonly _hide = () =>
    this.setState({ showWxNum: undefined, showPhoneNum: undefined, showNameApprove: false });

  private readonly _call = () => {
    // Read before `_hide` clears the field, so the number is still at hand for the call.
    const { showPhoneNum } = this.state;
    this._hide();
    if (showPhoneNum) ReVoravaduz.call(showPhoneNum);
  };
}

function Count({ label, times }: { label: string; times: number }) {
  return (
    <Text style={styles.count}>
      {label}
      <Text style={styles.times}>{times}</Text>次
    </Text>
  );
}

const styles = StyleSheet.create({
  counts: { height: 40, gap: 24, paddingHorizontal: pageMargin2, backgroundColor: colors.ground },
  count: { fontSize: 13, color: colors.secondary },
  times: { fontWeight: 'bold', color: colors.ink },
});
