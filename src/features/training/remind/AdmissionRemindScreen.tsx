import type { WeChatLink } from '@/app/api/noticeSettings';
import { LatestRequest } from '@/app/LatestRequest';
import { oneAtATime } from '@/app/oneAtATime';
import { toastFailure } from '@/app/toast';
import { ScheduleBindWxDialog } from '@/components/dialogs/ScheduleBindWxDialog';
import { SettingGroup, SettingRow } from '@/components/forms/SettingRow';
import { CommonWithoutBottomLineNavBar, Screen, Switch } from '@/components/uiKit';
import {
  getCultivationNoticesSettingAPI,
  getCultivationNoticesUpdateAuthAPI,
  postCultivationNoticesSettingAPI,
} from '../api';
import type { CultivationNotices } from '../types';

/** The switches are as the server holds them. */
interface State extends CultivationNotices {
  /** Where the user has put a switch whose save is still out. */
  unsaved: CultivationNotices;
  link?: WeChatLink;
  showsDialog?: boolean;
}

/** How a shop is told about new consultations. */
export class AdmissionRemindScreen extends Screen<'AdmissionRemind', State> {
  private readonly reads = new LatestRequest(this.lifetime);

  override getInitState(): State {
    return { unsaved: {} };
  }

  override onMount() {
    void this._getData();
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="提醒设置" />;
  }

  override renderBody() {
    const { unsaved, ...saved } = this.state;
    const isOn = (name: keyof CultivationNotices) => !!(unsaved[name] ?? saved[name]);
    return (
      <SettingGroup>
        <SettingRow title="求学推送提醒" description="关闭后APP不再推送提醒，只有红点提示">
          <Switch label="求学推送提醒" value={isOn('cultivationPushTip')} onChange={this._switchPush} />
        </SettingRow>
        <SettingRow title="微信提醒" description="通过微信提醒，不错过一条重要消息">
          <Switch label="微信提醒" value={isOn('cultivationWxTip')} onChange={this._switchWeChat} />
        </SettingRow>
      </SettingGroup>
    );
  }

  override renderFloatViews() {
    const { showsDialog, link } = this.state;
    return (
      <ScheduleBindWxDialog
        visible={showsDialog}
        isBindWX={link?.isBindWX}
        isBindFuWuHao={link?.isBindFuWuHao}
        buttonText="开通提醒"
        enter={this._enter}
        onCancel={this._hideDialog}
        onRecheck={() => Promise.all([this._getData(), this._getAuto()])}
      />
    );
  }

  /** Turns the switch at once, and back again when the server refuses. */
  private async turn(name: keyof CultivationNotices, isOn: boolean) {
    this.setState(({ unsaved }) => ({ unsaved: { ...unsaved, [name]: isOn } }));
    await this._setting(name, isOn);
    this.setState(({ unsaved }) => ({ unsaved: { ...unsaved, [name]: undefined } }));
  }

  /** Answers whether the switches now show what the server holds. */
  private readonly _getData = async () => {
    const isCurrent = this.reads.begin();
    const res = await getCultivationNoticesSettingAPI();
    if (!res.isOk || !res.data.data || !isCurrent()) return false;
    const { cultivationPushTip, cultivationWxTip } = res.data.data;
    this.setState({ cultivationPushTip, cultivationWxTip });
    return true;
  };

  private readonly _getAuto = async () => {
    const res = await getCultivationNoticesUpdateAuthAPI();
    if (!res.isOk) return undefined;
    const link = res.data.data ?? {};
    this.setState({ link });
    return link;
  };

  /** Saves, and reads both switches back. */
  private readonly _setting = async (name: keyof CultivationNotices, isOn: boolean) => {
    const res = await postCultivationNoticesSettingAPI({ [name]: isOn });
    if (!res.isOk) return toastFailure(res);
    if (!(await this._getData())) await this.setAsyncState({ [name]: isOn });
  };

  private readonly _switchPush = oneAtATime(
    (isOn: boolean) => this.turn('cultivationPushTip', isOn),
    undefined,
    (isOn) => isOn,
  );

  private readonly _switchWeChat = oneAtATime(
    async (isOn: boolean) => {
      if (!isOn) return this.turn('cultivationWxTip', false);
      const link = await this._getAuto();
      if (link?.isBindWX && link.isBindFuWuHao) await this._setting('cultivationWxTip', true);
      else if (link) this.setState({ showsDialog: true });
    },
    undefined,
    (isOn) => isOn,
  );

  private readonly _enter = oneAtATime(async () => {
    await this._setting('cultivationWxTip', true);
    this._hideDialog();
  });

  private readonly _hideDialog = () => this.setState({ showsDialog: false });
}
