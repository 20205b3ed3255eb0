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

interface State extends CultivationNotices {
  link?: WeChatLink;
  showsDialog?: boolean;
}

/** How a shop is told about new consultations. */
export class AdmissionRemindScreen extends Screen<'AdmissionRemind', State> {
  private readonly reads = new LatestRequest(this.lifetime);
  /** The switches that are being saved: a read that answers meanwhile may not know of the change. */
  private readonly saving = new Set<keyof CultivationNotices>();

  override onMount() {
    void this._getData();
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="提醒设置" />;
  }

  override renderBody() {
    const { cultivationPushTip, cultivationWxTip } = this.state;
    return (
      <SettingGroup>
        <SettingRow title="求学推送提醒" description="关闭后APP不再推送提醒，只有红点提示">
          <Switch label="求学推送提醒" value={!!cultivationPushTip} onChange={this._switchPush} />
        </SettingRow>
        <SettingRow title="微信提醒" description="通过微信提醒，不错过一条重要消息">
          <Switch label="微信提醒" value={!!cultivationWxTip} onChange={this._switchWeChat} />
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
    void this.setAsyncState({ [name]: isOn });
    if (!(await this._setting(name, isOn))) await this.setAsyncState({ [name]: !isOn });
  }

  private readonly _getData = async () => {
    const isCurrent = this.reads.begin();
    const res = await getCultivationNoticesSettingAPI();
    if (!res.isOk || !res.data.data || !isCurrent()) return;
    const { cultivationPushTip, cultivationWxTip } = res.data.data;
    if (!this.saving.has('cultivationPushTip')) this.setState({ cultivationPushTip });
    if (!this.saving.has('cultivationWxTip')) this.setState({ cultivationWxTip });
  };

  private readonly _getAuto = async () => {
    const res = await getCultivationNoticesUpdateAuthAPI();
    if (!res.isOk) return undefined;
    const link = res.data.data ?? {};
    this.setState({ link });
    return link;
  };

  /** Saves, and reads both switches back. Answers whether it was saved. */
  private readonly _setting = async (name: keyof CultivationNotices, isOn: boolean) => {
    this.saving.add(name);
    const res = await postCultivationNoticesSettingAPI({ [name]: isOn });
    this.saving.delete(name);
    if (res.isOk) await this._getData();
    else toastFailure(res);
    return res.isOk;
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
