/*
 * Collects the contestant's data and turns it into one sign-up, paid or free. The rows are not
 * stored but worked out at each render from the user, the history and what was typed. A press on
 * the button runs _check, which opens the fee dialog; its confirmation runs _signUp, which asks
 * the server again for an existing sign-up before posting. A free one finishes there, a paid one
 * passes its order to the pay dialog through the state.
 */
import { createRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { isReplyLost } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { OrderBill } from '@/app/records/bill';
import { ACTION_FAILED, toastError, toastFailure } from '@/app/toast';
import { FormBody } from '@/components/forms/FormBody';
import { colors, pageMargin2 } from '@/components/styles';
import { PillButton, Screen } from '@/components/uiKit';
import { ContestService, type ContestServiceHandle } from '../components/ContestService';
import { FREE_SIGN_UP, type Enroll, type EnrollFee, type EnrollField, type EnrollHistory } from '../types';
import {
  getWorkVoteEnrollAPI,
  getWorkVoteUsersEnrollAPI,
  getWorkVoteUsersEnrollHistoryAPI,
  postEnrollAPI,
  postEnrollFreeAPI,
} from '../workVoteApi';
import { EnrollHead, FixedRow, InputRow } from './enrollParts';
import { finishSignUp } from './finishSignUp';
import { enrollOf, firstGap, signUpRows } from './signUpRules';
import { WorkVoteFeeDialog } from './WorkVoteFeeDialog';
import { WorkVotePayDialog } from './WorkVotePayDialog';

interface State extends OrderBill {
  /**
   * Holds only the fields the user has edited. An emptied field stays here as '', which still wins
   * over the stored value: a prefilled 138 that is deleted does not come back.
   */
  typed: Enroll;
  /**
   * Undefined means not answered yet, and then nothing is prefilled. An empty object means no
   * earlier sign-up is known.
   */
  history?: EnrollHistory;
  enrollFee?: EnrollFee;
  showFee?: boolean;
}

export class WorkVoteSignUpScreen extends Screen<'WorkVoteSignUp', State> {
  private readonly service = createRef<ContestServiceHandle>();
  private readonly payDialog = createRef<WorkVotePayDialog>();

  override getInitState(): State {
    return { typed: {} };
  }

  /**
   * The requests run side by side and may answer in any order, so no handler here may rely on
   * another's result.
   */
  override onMount() {
    void this.mayHaveSignedUp();
    // The payment of a form that was left may be confirmed only now.
    this.listen('saveProgress', () => void this.mayHaveSignedUp());
    void this.loadFee();
    void this.loadHistory();
  }

  override getHeaderProps() {
    return { title: '填写报名信息', back: true, wx: true, onWX: () => this.service.current?.open() };
  }

  override renderBody() {
    return (
      <FormBody>
        <EnrollHead user={this.ownerInfo} />
        {this.rows.map((row) =>
          row.isFixed ? (
            <FixedRow key={row.field} label={row.label} value={row.value} />
          ) : (
            <InputRow key={row.field} row={row} onChange={(text) => this.type(row.field, text)} />
          ),
        )}
        <PillButton
          text="立即报名"
          height={46}
          color={colors.ink}
          style={styles.button}
          onPress={this._check}
        />
      </FormBody>
    );
  }

  /**
   * The dialogs stay mounted, so the pay dialog's ref is there for _check and _signUp. The '0'
   * only stands in until the fee has loaded.
   */
  override renderFloatViews() {
    const { enrollFee, showFee, order_id, bill_id } = this.state;
    return (
      <>
        <WorkVoteFeeDialog
          data={enrollFee}
          visible={showFee}
          certain={this._confirm}
          cancel={() => this.setState({ showFee: false })}
        />
        <WorkVotePayDialog
          ref={this.payDialog}
          workVoteId={this.navigationParams.workVoteId}
          order_id={order_id}
          bill_id={bill_id}
          money={enrollFee?.cost ?? '0'}
        />
        <ContestService ref={this.service} button="none" />
      </>
    );
  }

  private get rows() {
    return signUpRows(this.ownerInfo, this.state.history, this.state.typed);
  }

  /**
   * Merges into the latest state, so two quick edits of different fields both survive.
   */
  private type(field: EnrollField, text: string) {
    this.setState(({ typed }) => ({ typed: { ...typed, [field]: text } }));
  }

  private async loadFee() {
    const res = await getWorkVoteEnrollAPI();
    if (res.isOk && res.data.data) this.setState({ enrollFee: res.data.data });
  }

  /**
   * A failed request also ends in {}, so the form is still prefilled from the user's record.
   */
  private async loadHistory() {
    const res = await getWorkVoteUsersEnrollHistoryAPI();
    this.setState({ history: (res.isOk && res.data.data) || {} });
  }

  /** Leaves for the user's own sign-up. The group would take a second one, which must not be paid for either. */
  private async mayHaveSignedUp() {
    const { workVoteId } = this.navigationParams;
    const res = await getWorkVoteUsersEnrollAPI(workVoteId);
    // Without a reply there may be one.
    const isUnknown = isReplyLost(res);
    if (isUnknown) toastFailure(res, ACTION_FAILED);
    // True tells _signUp to stop. A lost reply gives true, while a refusal that did arrive gives
    // false and lets the sign-up go on.
    if (!res.isOk) return isUnknown;
    if (!res.data.data?.identifier) return false;
    // A screen that has already gone must not push a page over whatever the user is looking at
    // now.
    if (this.nav.isGone) return true;
    EventBus.fire('saveProgress');
    this.close(false, () => navigation.push('WorkVoteMySignUp', { workVoteId }));
    return true;
  }

  private readonly _check = () => {
    // An order whose payment may still be open is taken up by the pay dialog, and then no new one
    // is made.
    if (this.payDialog.current?.resume()) return;
    const gap = firstGap(this.rows);
    if (gap) return toastError(gap);
    // Without a fee the type is unknown, so this press only loads it; the dialog opens at the next
    // press.
    if (!this.state.enrollFee) return this.loadFee();
    Keyboard.dismiss();
    this.setState({ showFee: true });
  };

  private readonly _confirm = () => {
    this.setState({ showFee: false });
    return this._signUp();
  };

  /**
   * Runs while the instance is being built, so the base class must have set nav by then.
   */
  private readonly _signUp = this.nav.sendAndLeave(async () => {
    if (await this.mayHaveSignedUp()) return;
    const { workVoteId } = this.navigationParams;
    // Read after the wait above, so a history that arrived meanwhile is included.
    const enroll = enrollOf(this.rows);
    // The type decides, not the cost: a fee of type 2 with cost 50 goes to the free endpoint in
    // the tests.
    if (this.state.enrollFee?.type === FREE_SIGN_UP) {
      const res = await postEnrollFreeAPI(enroll, workVoteId);
      return res.isOk ? finishSignUp(this.nav, workVoteId) : toastFailure(res);
    }

    const res = await postEnrollAPI(enroll, workVoteId);
    if (!res.isOk) return toastFailure(res);
    const { order_id, bill_id } = res.data.data ?? {};
    // Awaited before show(), because the pay dialog gets both ids as props from this state.
    await this.setAsyncState({ order_id, bill_id, showFee: false });
    if (!this.nav.isGone) this.payDialog.current?.show();
  });
}

const styles = StyleSheet.create({
  button: { marginVertical: 30, marginHorizontal: pageMargin2 },
});
