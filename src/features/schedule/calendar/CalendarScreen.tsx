/*
 * Shows a month grid with the entries of the selected day beneath it, and a dialog over it until
 * the user has bound, followed and entered once. The selection is an index into the cells and the
 * date is derived from it, so changing the month also changes the day. Turning the month sets
 * year, month and cells together, and the counts and the day's list are then loaded from that
 * state. Each of these two loads has its own `LatestRequest`, so a late answer for another month
 * or day is dropped.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { getScheduleAuthAPI, type WeChatLink } from '@/app/api/noticeSettings';
import { LatestRequest } from '@/app/LatestRequest';
import { navigation } from '@/app/navigation/navigation';
import { SCHEDULE_BIND_WX_KEY } from '@/app/storage/keys';
import { hasSeen, markSeen } from '@/app/storage/seenMarks';
import { ScheduleBindWxDialog } from '@/components/dialogs/ScheduleBindWxDialog';
import { Screen } from '@/components/uiKit';
import {
  getScheduleAPI,
  getScheduleCountAPI,
  getScheduleUncertainCountAPI,
  type ScheduleEntry,
} from '../api';
import { ScheduleRow } from '../lists/scheduleRows';
import { CalendarFooter, CalendarNavBar, UndatedBanner } from './calendarBars';
import {
  currentMonth,
  dayKey,
  dayRange,
  monthCells,
  monthRange,
  shiftMonth,
  todayIndex,
  type CalendarCell,
  type Month,
} from './monthCells';
import { MonthGrid } from './MonthGrid';

interface State extends Month, WeChatLink {
  calendarItems: CalendarCell[];
  /** The selected cell's index, which stays when the month changes. */
  choiceItem: number;
  scheduleList: ScheduleEntry[];
  /** The day that `scheduleList` belongs to. */
  listedDay?: string;
  tasksCount: Record<string, number>;
  remindCount: number;
  showDialog: boolean;
}

export class RawCalendarScreen extends Screen<'Calendar', State> {
  private readonly countLoads = new LatestRequest(this.lifetime);
  private readonly dayLoads = new LatestRequest(this.lifetime);

  override getInitState(): State {
    return {
      ...currentMonth(),
      calendarItems: [],
      choiceItem: todayIndex(),
      scheduleList: [],
      tasksCount: {},
      remindCount: 0,
      showDialog: false,
      ...this.otherStates(),
    };
  }

  /** A subclass's additions to the first state. */
  otherStates(): object {
    return {};
  }

  /** Drawn last inside the body. */
  renderModal(): ReactNode {
    return null;
  }

  override onMount() {
    this.listen('newSchedule', this._reload);
    this.listen('editSchedule', this._reload);
    this.listenToForeground(this._reload);
    this.listenToNewDay((before) => {
      // On 2 April, a calendar still standing on 2 March moves to April with today selected, while
      // one on another day stays there. `showMonth(0)` then rebuilds the cells for whichever month
      // is set.
      if (this.selectedDay === dayKey(before)) this.setState({ ...currentMonth(), choiceItem: todayIndex() });
      void this.showMonth(0);
    });
    void this.loadAll();
  }

  override renderHeader() {
    const { year, month } = this.state;
    return (
      <CalendarNavBar title={`${year}年${month}月`} onPrevious={this._dateReduce} onNext={this._dateAdd} />
    );
  }

  override renderBody() {
    const { calendarItems, choiceItem, tasksCount, remindCount, scheduleList, listedDay } = this.state;
    return (
      <>
        <MonthGrid
          month={this.state}
          cells={calendarItems}
          selected={choiceItem}
          counts={tasksCount}
          onSelect={this._choiceItem}
        />
        {remindCount !== 0 && <UndatedBanner count={remindCount} />}
        <FlatList
          data={listedDay === this.selectedDay ? scheduleList : []}
          keyExtractor={(_entry, index) => String(index)}
          renderItem={({ item }) => <ScheduleRow item={item} canEdit />}
          style={remindCount === 0 && styles.underGrid}
        />
        {this.renderModal()}
      </>
    );
  }

  override renderFooter() {
    return <CalendarFooter onNew={this._create} />;
  }

  override renderFloatViews(): ReactNode {
    const { showDialog, isBindWX, isBindFuWuHao } = this.state;
    return (
      <ScheduleBindWxDialog
        visible={showDialog}
        isBindWX={isBindWX}
        isBindFuWuHao={isBindFuWuHao}
        onCancel={this._leave}
        enter={this._enter}
        onRecheck={this._getScheduleAuth}
      />
    );
  }

  /**
   * Undefined before the first cells are built, and when the kept index lies past the end of a
   * shorter grid, such as index 35 in a month of 35 cells.
   */
  private get selectedDay() {
    return this.state.calendarItems[this.state.choiceItem]?.key;
  }

  /**
   * Kept per user, so another account on the same device has to enter the gate itself.
   */
  private get gateKey() {
    return `${SCHEDULE_BIND_WX_KEY}${this.ownerInfo.userId ?? ''}`;
  }

  /**
   * The cells must be built before `loadDay`, which without them finds no selected day and
   * requests nothing.
   */
  private async loadAll() {
    await this._getScheduleAuth();
    await this.loadUndatedCount();
    await this.turnMonth(0);
    await this.loadCounts();
    await this.loadDay();
  }

  /**
   * The updater form lets two quick presses add up, as each shifts the month that the one before
   * it left. Callers await the result before they read the new month from `this.state`.
   */
  private turnMonth(by: number) {
    this.setState((state) => {
      const month = shiftMonth(state, by);
      return { ...month, calendarItems: monthCells(month) };
    });
    return this.setAsyncState(null);
  }

  private async showMonth(by: number) {
    await this.turnMonth(by);
    await Promise.all([this.loadCounts(), this.loadDay()]);
  }

  private async loadCounts() {
    const isCurrent = this.countLoads.begin();
    const res = await getScheduleCountAPI(...monthRange(this.state));
    // After a failure the old counts stay; they are keyed by full date, so they can't mark a wrong
    // day.
    if (isCurrent() && res.isOk) this.setState({ tasksCount: res.data.data ?? {} });
  }

  private async loadDay() {
    const isCurrent = this.dayLoads.begin();
    const listedDay = this.selectedDay;
    // `begin` has already run, so an earlier day's pending answer is dropped even when no cell is
    // selected.
    if (!listedDay) return;
    const res = await getScheduleAPI(...dayRange(listedDay));
    if (!isCurrent() || !res.isOk) return;
    // The day is stored with its list, and `renderBody` shows the list only while that day is
    // selected, which hides the old list after a failed load.
    this.setState({ listedDay, scheduleList: Array.isArray(res.data.data) ? res.data.data : [] });
  }

  private async loadUndatedCount() {
    const res = await getScheduleUncertainCountAPI();
    // A missing or non-numeric count becomes 0, which hides the banner.
    if (res.isOk) this.setState({ remindCount: Number(res.data.data?.count) || 0 });
  }

  private readonly _getScheduleAuth = async () => {
    const res = await getScheduleAuthAPI();
    if (!res.isOk || !res.data.data) return;
    const { isBindWX, isBindFuWuHao } = res.data.data;
    // The stored mark is read only when both links exist. A failed check has returned above and
    // leaves the dialog as it was, hidden at first.
    const hasEntered = isBindWX && isBindFuWuHao && (await hasSeen(this.gateKey));
    this.setState({ isBindWX, isBindFuWuHao, showDialog: !hasEntered });
  };

  private readonly _reload = () => Promise.all([this.loadDay(), this.loadCounts(), this.loadUndatedCount()]);

  private readonly _dateReduce = () => void this.showMonth(-1);

  private readonly _dateAdd = () => void this.showMonth(1);

  /**
   * Loads in the callback, because `selectedDay` reads the new index from state.
   */
  private readonly _choiceItem = (choiceItem: number) =>
    this.setState({ choiceItem }, () => void this.loadDay());

  private readonly _create = () =>
    navigation.push('NewSchedule', { isEdit: false, date: this.selectedDay ?? Date.now() });

  private readonly _enter = () => {
    this.setState({ showDialog: false });
    markSeen(this.gateKey);
  };

  /**
   * Sets no mark, so a user who has not entered yet meets the gate again.
   */
  private readonly _leave = () => {
    this.setState({ showDialog: false });
    this.close();
  };
}

const styles = StyleSheet.create({
  underGrid: { marginTop: 10 },
});
