/*
 * Shows two reminder switches, one for push and one for WeChat, and saves each change. What is
 * drawn is `unsaved` laid over `switches`: a flip goes into the first at once, an accepted save
 * into the second, and then the first is cleared. Turning WeChat on takes another path: the link
 * is read first, and either the switch is saved or a dialog opens, whose button saves it.
 */
import {
  getQuestionNoticesSettingAPI,
  getQuestionNoticesUpdateAuthAPI,
  postQuestionNoticesSettingAPI,
  type ReminderSwitches,
  type WeChatLink,
} from '@/app/api/noticeSettings';
import { LatestRequest } from '@/app/LatestRequest';
import { oneAtATime } from '@/app/oneAtATime';
import { ScheduleBindWxDialog } from '@/components/dialogs/ScheduleBindWxDialog';
import { SettingGroup } from '@/components/forms/SettingRow';
import { CommonWithoutBottomLineNavBar, Screen } from '@/components/uiKit';
import { ReminderRow } from './ReminderRow';

interface State {
  /** As the server holds them. */
  switches: ReminderSwitches;
  /** Where the user has put a switch whose save is still out. */
  unsaved: ReminderSwitches;
  link: WeChatLink;
  showDialog: boolean;
}

/** How a tattooist hears of new consultations. */
export class RemindSettingScreen extends Screen<'RemindSetting', State> {
  /**
   * Reads can overlap, as one starts on mount, one after each accepted save and one at a recheck.
   * Only the newest may set the switches, or a slow old answer would undo a later one.
   */
  private readonly reads = new LatestRequest(this.lifetime);

  override getInitState(): State {
    return { switches: {}, unsaved: {}, link: {}, showDialog: false };
  }

  override onMount() {
    void this.readSwitches();
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="咨询提醒" />;
  }

  override renderBody() {
    // `??` lets an unsaved false win over a stored true, while undefined falls back to the
    // server's value.
    const { switches, unsaved } = this.state;
    return (
      <SettingGroup>
        <ReminderRow
          title="咨询推送提醒"
          description="关闭APP后不再推送提醒，只有红点提示"
          isOn={!!(unsaved.openPushTip ?? switches.openPushTip)}
          onChange={(isOn) => this._flip('openPushTip', isOn)}
        />
        <ReminderRow
          title="微信提醒"
          description="通过微信提醒，不错过一条重要消息"
          isOn={!!(unsaved.openWxTip ?? switches.openWxTip)}
          onChange={(isOn) => this._flip('openWxTip', isOn)}
        />
      </SettingGroup>
    );
  }

  override renderFloatViews() {
    const { link, showDialog } = this.state;
    return (
      <ScheduleBindWxDialog
        visible={showDialog}
        isBindWX={link.isBindWX}
        isBindFuWuHao={link.isBindFuWuHao}
        buttonText="开通提醒"
        enter={this._enter}
        onCancel={() => this.setState({ showDialog: false })}
        onRecheck={() => Promise.all([this.readSwitches(), this.readLink()])}
      />
    );
  }

  private async readSwitches() {
    // Has to come before the await: it marks this read as the newest at the moment it starts, not
    // when its answer arrives.
    const isCurrent = this.reads.begin();
    const res = await getQuestionNoticesSettingAPI();
    if (res.isOk && isCurrent()) this.setState({ switches: res.data.data ?? {} });
  }

  /**
   * Returns the link as well as storing it, because the state may not be updated yet when the
   * caller decides. Undefined means that the read failed; an empty link means that nothing is
   * reported as bound.
   */
  private async readLink() {
    const res = await getQuestionNoticesUpdateAuthAPI();
    if (!res.isOk) return undefined;
    const link = res.data.data ?? {};
    this.setState({ link });
    return link;
  }

  private async write(change: ReminderSwitches) {
    const { isOk } = await postQuestionNoticesSettingAPI(change);
    // A refusal changes nothing here; the switch moves back when `_flip` clears its unsaved value.
    if (!isOk) return;
    // Merged before the unsaved value is cleared, so an accepted switch doesn't jump back while
    // the new read is under way.
    this.setState(({ switches }) => ({ switches: { ...switches, ...change } }));
    void this.readSwitches();
  }

  /**
   * Called without `isOn` it stores undefined under the name, which makes the drawn value fall
   * back to `switches`.
   */
  private put(name: keyof ReminderSwitches, isOn?: boolean) {
    this.setState(({ unsaved }) => ({ unsaved: { ...unsaved, [name]: isOn } }));
  }

  private async askForWeChat() {
    const link = await this.readLink();
    if (!link) return;
    // Both bindings are required; with only one of them the dialog opens and nothing is saved yet.
    if (link.isBindWX && link.isBindFuWuHao) await this.write({ openWxTip: true });
    else this.setState({ showDialog: true });
  }

  /** Moves a switch at once, and back if the server refuses. */
  private readonly _flip = oneAtATime(
    async (name: keyof ReminderSwitches, isOn: boolean) => {
      // Turning WeChat on is not shown in advance, since it may end in the dialog; the switch
      // moves only after an accepted save. Turning it off takes the ordinary way below.
      if (name === 'openWxTip' && isOn) return this.askForWeChat();
      this.put(name, isOn);
      await this.write({ [name]: isOn });
      // Runs after a refusal as well. With a stored true flipped to false, the switch shows off
      // while saving, then on again if refused, because `switches` still holds true.
      this.put(name);
    },
    (name) => name,
    (_name, isOn) => isOn,
  );

  /**
   * The dialog closes once the save has been answered, whichever way; the switch behind it turns
   * on only if the server accepted.
   */
  private readonly _enter = oneAtATime(async () => {
    await this.write({ openWxTip: true });
    this.setState({ showDialog: false });
  });
}
