/*
 * Shows a single switch for push reminders about likes. The refresh of `InitScreen` loads its
 * value, and a change goes to the server first and reaches the state only when accepted.
 */
import { getFeedLikedRemindSetAPI, updateFeedLikedRemindSetAPI } from '@/app/api/noticeSettings';
import type { Envelope } from '@/app/http/response';
import { oneAtATime } from '@/app/oneAtATime';
import type { Flag } from '@/app/records/common';
import { SettingGroup } from '@/components/forms/SettingRow';
import { InitScreen } from '@/components/uiKit';
import { ReminderRow } from './ReminderRow';

export class FeedLikedRemindSetScreen extends InitScreen<'FeedLikedRemindSet', { isOn: boolean }> {
  override getInitState() {
    return { isOn: true };
  }

  override getHeaderProps() {
    return { back: true, title: '点赞提醒' };
  }

  override getDataByApi() {
    return getFeedLikedRemindSetAPI();
  }

  override onRefreshSuccess({ data }: Envelope<{ openLikePush?: Flag }>) {
    // A missing value counts as on, matching the initial state. `??` replaces only null and
    // undefined, so a 0 from the server still means off.
    return { isOn: Boolean(data?.openLikePush ?? true) };
  }

  override renderSuccessBody() {
    return (
      <SettingGroup>
        <ReminderRow
          title="点赞推送提醒"
          description="关闭后不再推送点赞提醒，只有红点提示"
          isOn={this.state.isOn}
          onChange={this._change}
        />
      </SettingGroup>
    );
  }

  private readonly _change = oneAtATime(async (isOn: boolean) => {
    // A refused save leaves `isOn` untouched, so there is nothing to roll back.
    if ((await updateFeedLikedRemindSetAPI(isOn)).isOk) this.accept(() => ({ isOn }));
  });
}
