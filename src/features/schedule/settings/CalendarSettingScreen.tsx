import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import {
  getScheduleNoticesSettingAPI,
  postScheduleNoticesSettingAPI,
  type ScheduleNoticeSetting,
} from '@/app/api/noticeSettings';
import { LatestRequest } from '@/app/LatestRequest';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { hasShop } from '@/app/roles';
import { toastFailure } from '@/app/toast';
import { ChoiceListDialog } from '@/components/dialogs/ChoiceListDialog';
import { SettingGroup, SettingRow } from '@/components/forms/SettingRow';
import { CommonWithoutBottomLineNavBar, Screen, Switch } from '@/components/uiKit';
import { NoShopTipDialog } from '../team/NoShopTipDialog';
import { CHOICES, choiceLabel, type ChoiceField } from './reminderChoices';

type SwitchField = 'openDoubleTip' | 'isTip';

interface State {
  settingInfo: ScheduleNoticeSetting;
  /** Where the user has put a switch whose save is still out. */
  unsaved: Partial<Record<SwitchField, boolean>>;
  dialog?: ChoiceField | 'noShop';
}

export class RawCalendarSettingScreen extends Screen<'CalendarSetting', State> {
  private readonly loads = new LatestRequest(this.lifetime);

  override getInitState(): State {
    return { settingInfo: {}, unsaved: {} };
  }

  override onMount() {
    void this.load();
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="设置" />;
  }

  override renderBody() {
    return (
      <ScrollView>
        {this.renderGroup('openDoubleTip', '日程通知', '开通双重提醒，不错过一条重要消息。', [
          'openWxTip',
          'openPushTip',
        ])}
        {this.renderGroup('isTip', '提醒设置', '在指定时间提醒您主动联系顾客，有效提高服务体验。', [
          'informTipTime',
          'backTipTime',
        ])}
        <SettingGroup>
          <SettingRow title="店员管理" description="不同身份，不同权限。" onPress={this._openTeam} />
        </SettingGroup>
        {this.renderBottom()}
        {this.renderModal()}
      </ScrollView>
    );
  }

  /** This and `renderModal` end the column, for a subclass to fill. */
  renderBottom(): ReactNode {
    return null;
  }

  renderModal(): ReactNode {
    return null;
  }

  override renderFloatViews() {
    const { dialog } = this.state;
    if (!dialog) return null;
    if (dialog === 'noShop')
      return <NoShopTipDialog visible onCancel={this._hide} create={this._createShop} />;
    const { title, items } = CHOICES[dialog];
    return (
      <ChoiceListDialog
        visible
        title={title}
        itemArray={items.map((item) => ({ ...item, type: dialog }))}
        onPress={(_text, value, field) => {
          this._hide();
          return this._choose(field, value);
        }}
        onCancel={this._hide}
      />
    );
  }

  private renderGroup(field: SwitchField, title: string, description: string, choices: ChoiceField[]) {
    const { settingInfo, unsaved } = this.state;
    const isOn = unsaved[field] ?? Boolean(settingInfo[field]);
    return (
      <SettingGroup>
        <SettingRow title={title} description={description}>
          <Switch label={`${title}开关`} value={isOn} onChange={(on) => this._flip(field, on)} />
        </SettingRow>
        {isOn &&
          choices.map((choice) => (
            <SettingRow
              key={choice}
              title={CHOICES[choice].title}
              value={choiceLabel(choice, settingInfo)}
              onPress={() => this.setState({ dialog: choice })}
            />
          ))}
      </SettingGroup>
    );
  }

  private async load() {
    const isCurrent = this.loads.begin();
    const res = await getScheduleNoticesSettingAPI();
    if (isCurrent() && res.isOk && res.data.data) this.setState({ settingInfo: res.data.data });
  }

  private async save(change: ScheduleNoticeSetting) {
    const res = await postScheduleNoticesSettingAPI(change);
    if (res.isOk) void this.load();
    else toastFailure(res);
    return res.isOk;
  }

  private readonly _flip = oneAtATime(
    async (field: SwitchField, on: boolean) => {
      this.setState(({ unsaved }) => ({ unsaved: { ...unsaved, [field]: on } }));
      const isSaved = await this.save({ [field]: on });
      this.setState(({ settingInfo, unsaved }) => ({
        settingInfo: isSaved ? { ...settingInfo, [field]: on } : settingInfo,
        unsaved: { ...unsaved, [field]: undefined },
      }));
    },
    (field) => field,
    (_field, on) => on,
  );

  private readonly _choose = oneAtATime(
    (field: ChoiceField, value: boolean | number) => this.save({ [field]: value }),
    (field, value) => `${field}=${value}`,
  );

  private readonly _hide = () => this.setState({ dialog: undefined });

  private readonly _openTeam = () => {
    if (hasShop(this.ownerInfo)) navigation.push('EmployeeManager', { isFullTime: true });
    else this.setState({ dialog: 'noShop' });
  };

  private readonly _createShop = () => {
    this._hide();
    navigation.push('createShop');
  };
}
