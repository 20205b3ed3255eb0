/*
 * Shows a shop's enrolment in one activity, with a countdown, the quantity on offer and a way to
 * quit. Loading fills the state from the server, and a separate clock value in that state keeps
 * the countdown moving without another request. Both the quantity change and the exit start from a
 * dialog, send the same enrolment identifiers and alter the screen only after the server has
 * agreed. The registration id comes from the loaded data, so loading has to succeed before either
 * write can name the enrolment.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventBus } from '@/app/eventBus';
import type { Envelope } from '@/app/http/response';
import { oneAtATime } from '@/app/oneAtATime';
import { withProgress } from '@/app/progress';
import { ACTION_FAILED, toastFailure } from '@/app/toast';
import { BottomInputAlert } from '@/components/inputs/BottomInputAlert';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Dialog, InitScreen, NavBar, PillButton, Text, Touchable } from '@/components/uiKit';
import { editQuantityReceived, getActivityInfo, quitTheActivity } from '../api';
import { ActivityBanner } from '../components/ActivityBanner';
import { ClaimRecordsLink, CommitmentLetter, QuantityHeading, Section } from '../components/activitySections';
import { TimeToEnrol } from '../components/TimeToEnrol';
import { couponWording } from '../couponWording';
import { passesMaximum } from '../shopRules';
import { CLOCK_TICK_MS, secondsToEnrol } from '../timeLeft';
import { Participation, type ActivityRegistration } from '../types';

interface State {
  data: ActivityRegistration;
  /**
   * The time in milliseconds against which the countdown is worked out. It is kept in state so
   * that updating it redraws the screen.
   */
  now: number;
  /** The quantity: the server's, or as typed once the server has taken it. */
  numContent?: number | string;
  /**
   * One field for both dialogs, so they can't be open together; undefined means neither is.
   */
  dialog?: 'quantity' | 'exit';
}

/** The shop's enrolment in a running activity. */
export class ActivityDetailScreen extends InitScreen<'ActivityDetail', State> {
  override getInitState(): State {
    // The empty `data` lets the getters and the float views read its fields before the first reply
    // arrives.
    return { data: {}, now: Date.now() };
  }

  override onMount() {
    // Reads the real time rather than adding up ticks, so late or missed ticks cause no drift.
    // Timers may pause while the app is in the background, hence the extra reading on return to
    // the foreground.
    const readClock = () => this.setState({ now: Date.now() });
    this.every(CLOCK_TICK_MS, readClock);
    this.listenToForeground(readClock);
  }

  override getHeaderProps() {
    return { title: '活动详情  ', back: true };
  }

  override getDataByApi() {
    return getActivityInfo(this.activity);
  }

  override onRefreshSuccess({ data = {} }: Envelope<ActivityRegistration>) {
    // A reload replaces a quantity the user typed with the server's `surplusNum`. The clock is
    // read again too, so the new data isn't measured against an older tick.
    return { data, numContent: data.surplusNum, now: Date.now() };
  }

  override renderSuccessBody() {
    const { data, now, numContent } = this.state;
    return (
      <ScrollView>
        <ActivityBanner activity={data} status={Participation.enrolled}>
          <TimeToEnrol seconds={secondsToEnrol(data, now)} />
        </ActivityBanner>
        <Section heading={<QuantityHeading offer={data} />}>
          <View style={[commonStyles.row, styles.quantityRow]}>
            <Text style={styles.label}>{`${couponWording(data).label}数量`}</Text>
            <Text numberOfLines={1} style={styles.quantity}>
              {numContent}
            </Text>
            <Touchable
              hitSlop={12}
              style={commonStyles.row}
              onPress={() => this.setState({ dialog: 'quantity' })}
            >
              <Text style={styles.change}>修改</Text>
              <ChevronDown size={14} color={colors.muted} />
            </Touchable>
          </View>
        </Section>
        <ClaimRecordsLink regId={this.enrolment.regId} />
        <CommitmentLetter lines={data.promiseContent} />
        <PillButton
          quiet
          text="退出活动"
          height={44}
          style={styles.exit}
          onPress={() => this.setState({ dialog: 'exit' })}
        />
      </ScrollView>
    );
  }

  override renderFloatViews() {
    const { dialog, data } = this.state;
    return (
      <>
        <BottomInputAlert
          visible={dialog === 'quantity'}
          button="确定"
          keyboardType="numeric"
          placeholder={`请输入优惠劵数量最多不超过${data.maximum ?? ''}`}
          closeAlert={this._hideDialog}
          sendAction={this._sendAction}
        />
        <Dialog
          visible={dialog === 'exit'}
          title="退出活动后 无法再次报名"
          content="请确保已领取优惠劵的用户可到店正常核销"
          confirmText="确认退出"
          onCancel={this._hideDialog}
          onConfirm={this.exitAction}
        />
        {this.renderProgress()}
      </>
    );
  }

  /**
   * Identifies the activity for loading, and is the base of `enrolment` for the writes.
   */
  private get activity() {
    return { companyId: this.ownerInfo.companyId, activitiesId: this.navigationParams.activitiesId ?? '' };
  }

  /**
   * Computed on each access, so it follows the latest loaded data. Until a registration is loaded,
   * `regId` is undefined.
   */
  private get enrolment() {
    return { ...this.activity, regId: this.state.data._id?.$id };
  }

  private readonly _hideDialog = () => this.setState({ dialog: undefined });

  private readonly _sendAction = (availableNum: string) => {
    // Closes the input before the check, so after a number over the maximum the user has to open
    // it again. With a maximum of 100, typing 101 ends here and sends nothing.
    this._hideDialog();
    if (passesMaximum(availableNum, this.state.data.maximum)) void this.saveQuantity(availableNum);
  };

  private readonly saveQuantity = oneAtATime(
    async (availableNum: string) => {
      const res = await editQuantityReceived({ ...this.enrolment, availableNum });
      // Stores the text as typed, so "007" shows as "007" until the next reload. A refusal leaves
      // the old quantity in place and shows a message.
      if (res.isOk) this.setState({ numContent: availableNum });
      else toastFailure(res, ACTION_FAILED);
    },
    undefined,
    (availableNum) => availableNum,
  );

  // A refusal only leaves the question open.
  private readonly exitAction = this.nav.sendAndLeave(async () => {
    // `quitTheActivity` reports `isOk` as false even for status 200 if the `code` isn't 0. Such a
    // reply returns below, before the screen closes or the event is fired.
    const res = await withProgress(this.showProgress, quitTheActivity(this.enrolment), '正在退出');
    if (!res.isOk) return;
    this.close();
    // Fired only after an accepted exit, so listeners needn't check whether the enrolment really
    // ended.
    EventBus.fire('EnrollmentRefresh');
  });
}

const styles = StyleSheet.create({
  quantityRow: { gap: 12 },
  label: { fontSize: 14 },
  quantity: { flex: 1, fontSize: 17, fontWeight: '600', color: colors.red },
  change: { fontSize: 13, color: colors.secondary },
  exit: {
    marginTop: 28,
    marginHorizontal: pageMargin2,
    marginBottom: 20 + NavBar.IphoneXTH,
    backgroundColor: colors.mist,
  },
});
