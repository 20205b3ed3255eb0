/*
 * Lists the current activities for the user's shop, and leads to the enrolment dialog and the
 * write-off scanner. A tap on a card can put its activity into `enrolling`, which mounts the
 * dialog; clearing it unmounts the dialog. The cards count down from `now`, which is renewed by a
 * timer, by a return to the foreground and by each successful load. A finished enrolment fires
 * `EnrollmentRefresh`, to which this screen answers by reloading from the top.
 */
import ScanLine from 'lucide-react-native/icons/scan-line';
import { StyleSheet } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { toastError } from '@/app/toast';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { ArrowLink, NavBar, Text, Touchable, type Row } from '@/components/uiKit';
import { getCompanyActivityList } from '../api';
import { CouponListScreen } from '../components/CouponListScreen';
import { mayWriteOff } from '../shopRules';
import { CLOCK_TICK_MS } from '../timeLeft';
import { ActivityStatus, type CompanyActivity } from '../types';
import { writeOffScans } from '../writeOff/writeOffScans';
import { ActivityCard } from './ActivityCard';
import { CommitmentDialog } from './CommitmentDialog';

interface State {
  /** One clock serves all the cards. */
  now: number;
  /** The activity whose dialog is open. */
  enrolling?: CompanyActivity;
}

/** The activities that are open to the user's shop. */
export class EnrollmentScreen extends CouponListScreen<'Enrollment', CompanyActivity, State> {
  override getInitState(): State {
    return { now: Date.now() };
  }

  override onMount() {
    this.listen('EnrollmentRefresh', this._refreshAndGoTop);
    this.listenOnTop('ScanResults', this._scanResults);
    this.every(CLOCK_TICK_MS, this._readClock);
    // Timers can pause while the app is in the background, so the clock is read again on return
    // instead of waiting for the next tick.
    this.listenToForeground(this._readClock);
  }

  override getHeaderProps() {
    const right = (
      <Touchable style={[commonStyles.center, styles.scan]} onPress={this._scanAction}>
        <ScanLine size={18} color={colors.ink} />
        <Text style={styles.scanText}>扫码核销</Text>
      </Touchable>
    );
    return { title: '活动报名', back: true, right };
  }

  override getDataByApi(isMore?: boolean) {
    const { companyId } = this.ownerInfo;
    return getCompanyActivityList({
      status: ActivityStatus.current,
      companyId,
      index: this.pageIndex(isMore),
    });
  }

  /**
   * Rows and clock change in one update, so new rows are not measured against the time of an
   * earlier tick.
   */
  override onRefreshSuccess(envelope: Envelope) {
    return { ...super.onRefreshSuccess(envelope), now: Date.now() };
  }

  override onLoadMoreSuccess(envelope: Envelope) {
    return { ...super.onLoadMoreSuccess(envelope), now: Date.now() };
  }

  override renderItem = ({ item }: Row<CompanyActivity>) => (
    <ActivityCard item={item} now={this.state.now} signUp={this._signUpAction} />
  );

  override renderListFooter() {
    return (
      <ArrowLink
        underlined
        text="查看往期活动"
        fontSize={13}
        style={styles.past}
        onPress={() => navigation.push('PastActivities')}
      />
    );
  }

  /**
   * The key remounts the dialog for another activity, so no step, tick or quantity carries over.
   * The progress view comes last because later siblings are drawn on top.
   */
  override renderFloatViews() {
    const { enrolling } = this.state;
    return (
      <>
        {enrolling && (
          <CommitmentDialog
            key={enrolling._id}
            item={enrolling}
            onProgress={this.showProgress}
            cancel={this._hideDialog}
            closeAlert={this._closeAlert}
          />
        )}
        {this.renderProgress()}
      </>
    );
  }

  /**
   * Reads the real time instead of adding a tick, so late or missed ticks cause no drift.
   */
  private readonly _readClock = () => this.setState({ now: Date.now() });

  private readonly _refreshAndGoTop = this.reloadFromTop;

  private readonly _signUpAction = (enrolling: CompanyActivity) => this.setState({ enrolling });

  /**
   * The dialog awaits this promise before it fires `EnrollmentRefresh`, so closing comes before
   * the reload.
   */
  private readonly _hideDialog = () => this.setAsyncState({ enrolling: undefined });

  /**
   * Both buttons of the notice end here and reload the list, whereas a tap around the dialog only
   * runs `_hideDialog`.
   */
  private readonly _closeAlert = () => this._hideDialog().then(this._refreshAndGoTop);

  private readonly _scanAction = () =>
    mayWriteOff(this.ownerInfo)
      ? navigation.push('CodeScanning', { from: 'Enrollment' })
      : toastError('请联系主理人或店经理进行核销');

  private readonly _scanResults = writeOffScans('Enrollment', this.nav, this.showProgress);
}

const styles = StyleSheet.create({
  scan: { height: NavBar.height, gap: 1, paddingHorizontal: pageMargin2 },
  scanText: { fontSize: 10, color: colors.ink },
  past: { alignSelf: 'center', marginTop: 24, marginBottom: 24 + NavBar.IphoneXTH },
});
