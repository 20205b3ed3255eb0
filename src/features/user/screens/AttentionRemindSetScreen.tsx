import { UMAnalytics } from '@/app/host/UMAnalytics';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { SettingRow } from '@/components/forms/SettingRow';
import { Body, CommonWithoutBottomLineNavBar, InitScreen, Switch } from '@/components/uiKit';
import { getAttentionSetInfoAPI, postAttentionSet } from '@/features/circle/api';
import type { FollowNotice, FollowNoticeSetting } from '@/features/circle/types';

const NOTICES: { field: FollowNotice; title: string; note: string }[] = [
  { field: 'followUserCommentFeedTip', title: '关注的人评论了动态', note: '关闭后不再提示评论内容' },
  { field: 'followUserFollowUserTip', title: '关注的人关注了新朋友', note: '关闭后不再提示关注消息' },
  { field: 'followUserLikeFeedTip', title: '关注的人赞了动态', note: '关闭后不再提示点赞消息' },
  { field: 'followTopicPublicFeedTip', title: '关注的话题有新回复', note: '关闭后不再提示参与话题的新回复' },
];

function openCircleSettings() {
  UMAnalytics.statisticsEvent('conversation_attention_remind_set_circle');
  navigation.push('CircleAttentionRemindSet');
}

export class AttentionRemindSetScreen extends InitScreen<
  'AttentionRemindSet',
  { setting?: FollowNoticeSetting }
> {
  override getDataByApi() {
    return getAttentionSetInfoAPI();
  }

  override onRefreshSuccess({ data }: Envelope<FollowNoticeSetting>) {
    return { setting: data };
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="消息设置" />;
  }

  override renderSuccessBody() {
    return (
      <Body>
        {NOTICES.filter(({ field }) => this.isOn(`${field}Show`)).map(({ field, title, note }) => (
          <SettingRow key={field} title={title} description={note}>
            <Switch
              label={`${title}提示`}
              value={this.isOn(field)}
              onChange={(on) => this._change(field, on)}
            />
          </SettingRow>
        ))}
        {this.isOn('followCircleTipShow') && (
          <SettingRow
            title="已加入的圈子动态"
            description="关闭后，圈子中有新动态时不再提示"
            onPress={openCircleSettings}
          />
        )}
      </Body>
    );
  }

  private isOn(field: keyof FollowNoticeSetting) {
    return !!(this.state.setting?.[field] ?? true);
  }

  private readonly _change = oneAtATime(
    async (field: FollowNotice, on: boolean) => {
      const changed = { [field]: on };
      const res = await postAttentionSet(changed);
      if (res.isOk) this.accept(({ setting }) => ({ setting: { ...setting, ...changed } }));
    },
    (field) => field,
  );
}
