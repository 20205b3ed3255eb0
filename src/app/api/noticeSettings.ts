import { appHttp } from '../http/clients';
import type { Flag } from '../records/common';

export interface ReminderSwitches {
  openWxTip?: Flag;
  openPushTip?: Flag;
}

/** WeChat reminders need a linked account that follows the official one. */
export interface WeChatLink {
  isBindWX?: Flag;
  isBindFuWuHao?: Flag;
}

export interface ScheduleNoticeSetting extends ReminderSwitches {
  openDoubleTip?: Flag;
  /** Customers are reminded too. */
  isTip?: Flag;
  /** Days before the tattoo for the briefing, or -1 for none. */
  informTipTime?: number;
  /** Days after the tattoo for the call back, or -1 for none. */
  backTipTime?: number;
}

export const getFeedLikedRemindSetAPI = () =>
  appHttp.get<{ openLikePush?: Flag }>('/new/users/notices/setting');

/** Whatever its name says, `unLikePush` true turns the pushes on. */
export const updateFeedLikedRemindSetAPI = (unLikePush: boolean) =>
  appHttp.post('/new/users/notices/like/setting', { data: { unLikePush } });

export const getQuestionNoticesSettingAPI = () =>
  appHttp.get<ReminderSwitches>('new/users/question/notices/setting');

export const getQuestionNoticesUpdateAuthAPI = () =>
  appHttp.get<WeChatLink>('new/users/question/notices/update/auth');

export const postQuestionNoticesSettingAPI = ({ openWxTip, openPushTip }: ReminderSwitches) =>
  appHttp.post('new/users/question/notices/setting', { data: { openWxTip, openPushTip } });

export const getScheduleAuthAPI = () => appHttp.get<WeChatLink>('new/users/schedule/auth');

export const getScheduleNoticesSettingAPI = () =>
  appHttp.get<ScheduleNoticeSetting>('new/users/schedule/notices/setting');

export function postScheduleNoticesSettingAPI(setting: ScheduleNoticeSetting) {
  const { openDoubleTip, openWxTip, openPushTip, isTip, informTipTime, backTipTime } = setting;
  return appHttp.post('new/users/schedule/notices/setting', {
    data: { openDoubleTip, openWxTip, openPushTip, isTip, informTipTime, backTipTime },
  });
}
