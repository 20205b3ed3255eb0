/*
 * A form that creates a schedule entry or, when the parameters carry `isEdit` and a `detailInfo`,
 * changes or deletes that one. State holds all input from the moment it is seeded until it is
 * sent. People come back from the chooser by the 'choiceClerk' event, and the day and the time
 * come from dialogs laid over the screen. Saving and deleting each send a request, stay on the
 * form if it fails, and otherwise close the form before they fire an event for other screens.
 */
import { Alert, Keyboard, ScrollView, StyleSheet } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { toastFailure } from '@/app/toast';
import { SettingGroup, SettingRow } from '@/components/forms/SettingRow';
import { DatePickerDialog } from '@/components/pickers/DatePickerDialog';
import { TimePickerDialog } from '@/components/pickers/TimePickerDialog';
import { colors, pageMargin2 } from '@/components/styles';
import {
  AddAvatar,
  CommonWithoutBottomLineNavBar,
  Dialog,
  Input,
  ParagraphInput,
  PillButton,
  Screen,
  Switch,
} from '@/components/uiKit';
import { changeScheduleAPI, deleteScheduleAPI, newScheduleAPI } from '../api';
import { dayKey } from '../calendar/monthCells';
import { instantOrNow, startTime } from './entryTime';
import { ScheduleDatePicker, type StartField } from './ScheduleDatePicker';

interface State {
  content: string;
  remark: string;
  /** The day and the time of day, each as an instant of its own. */
  date: number;
  time: number;
  /** The entry has no fixed time. */
  switchValue: boolean;
  assignee?: UserInfo;
  follower?: UserInfo;
  /**
   * One field serves three dialogs, so at most one is visible; undefined hides them all.
   */
  dialog?: StartField | 'delete';
}

/**
 * Sent as the id when a slot is empty, so a save also clears a person the entry no longer has.
 */
const NOBODY = 0;

export class NewScheduleScreen extends Screen<'NewSchedule', State> {
  override getInitState(): State {
    // A new entry takes its day from the parameters and its time of day from the present: opened
    // at 14:30 for '2024-03-05', it shows 5 March and 14:30. An edited entry seeds both fields
    // from its single `time`.
    const entry = this.edited;
    return {
      content: entry?.content ?? '',
      remark: entry?.remark ?? '',
      date: instantOrNow(entry ? entry.time : this.navigationParams.date),
      time: instantOrNow(entry?.time),
      switchValue: Boolean(entry?.uncertain),
      assignee: entry?.targetUserInfo,
      follower: entry?.followerUserInfo,
    };
  }

  override onMount() {
    // Both slots share this event. The `isAssign` that a slot gave the chooser comes back with the
    // choice and tells which of the two to fill.
    this.listenOnTop('choiceClerk', ({ choiceInfo, isAssign }) =>
      isAssign ? this.setState({ assignee: choiceInfo }) : this.setState({ follower: choiceInfo }),
    );
  }

  override renderHeader() {
    const title = this.edited ? '修改日程' : '新建日程';
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title={title}
        rightTitle="保存"
        rightTitleStyle={styles.save}
        rightEvent={this._onSave}
      />
    );
  }

  override renderBody() {
    const { content, remark, date, time, switchValue, assignee, follower } = this.state;
    return (
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <ParagraphInput
          placeholder="请输入日程详情..."
          value={content}
          style={[styles.input, styles.details]}
          onChangeText={(text) => this.setState({ content: text })}
        />
        <SettingGroup>
          <SettingRow title="待定日程" description="没确定具体开始时间的日程。">
            <Switch
              label="待定日程开关"
              value={switchValue}
              onChange={(on) => this.setState({ switchValue: on })}
            />
          </SettingRow>
          {!switchValue && (
            <SettingRow title="开始">
              <ScheduleDatePicker date={date} time={time} onPress={this._show} />
            </SettingRow>
          )}
        </SettingGroup>
        <SettingGroup>
          <PersonSlot title="分配" person={assignee} isAssign />
          <PersonSlot title="邀请关注" person={follower} isAssign={false} />
        </SettingGroup>
        <Input
          placeholder="请输入备注（选填）"
          value={remark}
          style={[styles.input, styles.remark]}
          onChangeText={(text) => this.setState({ remark: text })}
        />
        {this.edited && (
          <PillButton
            text="删除"
            height={46}
            color={colors.red}
            style={styles.delete}
            onPress={() => this._show('delete')}
          />
        )}
      </ScrollView>
    );
  }

  /**
   * The two pickers store their value and clear `dialog` in one update. The delete question does
   * not clear it on confirming, so after a failed delete it is still open and can be confirmed
   * again.
   */
  override renderFloatViews() {
    const { dialog, date, time } = this.state;
    return (
      <>
        <DatePickerDialog
          visible={dialog === 'date'}
          value={date}
          onCancel={this._hide}
          onConfirm={(day) => this.setState({ date: day, dialog: undefined })}
        />
        <TimePickerDialog
          visible={dialog === 'time'}
          value={time}
          onCancel={this._hide}
          onConfirm={(clock) => this.setState({ time: clock, dialog: undefined })}
        />
        <Dialog
          visible={dialog === 'delete'}
          title="是否删除日程"
          content="本操作不可逆"
          onCancel={this._hide}
          onConfirm={this._deleteSchedule}
        />
      </>
    );
  }

  /**
   * Both parameters are needed: without `isEdit`, or without an entry, the form counts as new. The
   * title, the delete button and the choice of request go by this.
   */
  private get edited() {
    const { isEdit, detailInfo } = this.navigationParams;
    return isEdit ? detailInfo : undefined;
  }

  private readonly _show = (dialog: State['dialog']) => {
    // A text field may still have the keyboard up, which would share the screen with the dialog.
    Keyboard.dismiss();
    this.setState({ dialog });
  };

  private readonly _hide = () => this.setState({ dialog: undefined });

  /**
   * The wrapper lets one tap count: pressed twice, the form sends one request. After a refusal it
   * can be pressed again.
   */
  private readonly _onSave = this.nav.sendAndLeave(async () => {
    const { content, remark, date, time, switchValue, assignee, follower } = this.state;
    const { edited } = this;
    // This returns before any request, so the form stays open with its other input kept.
    if (!edited && !content)
      return Alert.alert('请填写日程详情', undefined, [{ text: '确定' }], { cancelable: true });
    // The day comes from `date` and the clock from `time`: 5 March 01:00 with 2 March 14:30:07.250
    // gives 5 March 14:30:07.000. The time is sent even when `uncertain` is 1, although the form
    // then hides it.
    const draft = {
      content,
      time: startTime(date, time),
      targetId: assignee?.userId ?? NOBODY,
      followerId: follower?.userId ?? NOBODY,
      remark,
      uncertain: Number(switchValue),
    };
    const res = await (edited ? changeScheduleAPI(edited._id, draft) : newScheduleAPI(draft));
    if (!res.isOk) return toastFailure(res);
    this.close();
    // The event depends on what was saved, since lists and the detail screen listen for
    // 'editSchedule' to read again.
    EventBus.fire(edited ? 'editSchedule' : 'newSchedule');
  });

  private readonly _deleteSchedule = this.nav.sendAndLeave(async () => {
    if (!this.edited) return;
    const res = await deleteScheduleAPI(this.edited._id);
    // A failed delete shows no message here; the open question is what tells the user that nothing
    // has happened.
    if (!res.isOk) return;
    // The form must be gone before the event. The detail screen below reads its entry again on
    // 'editSchedule' and closes when that fails, which would otherwise hit this form.
    this.close();
    EventBus.fire('editSchedule', dayKey(this.state.date));
  });
}

/**
 * `isFilter: false` makes the chooser return a person instead of opening a schedule. A person
 * without an avatar still yields a source object, `{ uri: undefined }`, so the slot counts as
 * filled; only a missing person leaves the source undefined and shows the prompt to add one.
 */
function PersonSlot({ title, person, isAssign }: { title: string; person?: UserInfo; isAssign: boolean }) {
  return (
    <SettingRow
      noArrow
      title={title}
      onPress={() => navigation.push('ChoiceClerk', { isAssign, isFilter: false })}
    >
      <AddAvatar diameter={33} source={person && { uri: person.avatar || undefined }} />
    </SettingRow>
  );
}

const styles = StyleSheet.create({
  save: { color: colors.accent },
  input: { paddingHorizontal: pageMargin2, fontSize: 15, backgroundColor: colors.white },
  details: { height: 80, paddingVertical: 12 },
  remark: { height: 60, marginTop: 10 },
  delete: { marginHorizontal: pageMargin2, marginVertical: 24 },
});
