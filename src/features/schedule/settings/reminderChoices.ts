import type { ScheduleNoticeSetting } from '@/app/api/noticeSettings';

export type ChoiceField = 'openWxTip' | 'openPushTip' | 'informTipTime' | 'backTipTime';

interface Choices {
  title: string;
  items: { text: string; id: boolean | number }[];
}

const DAY_LABELS: Record<number, string> = {
  1: '1天前',
  2: '2天前',
  3: '3天前',
  4: '4天前',
  5: '5天前',
  7: '1周后',
  14: '2周后',
  30: '1月后',
  [-1]: '不提醒',
};

const ON_OFF = [
  { text: '开启', id: true },
  { text: '关闭', id: false },
];

const days = (...ids: number[]) => ids.map((id) => ({ text: DAY_LABELS[id] ?? '', id }));

export const CHOICES: Record<ChoiceField, Choices> = {
  openWxTip: { title: '微信公众号通知', items: ON_OFF },
  openPushTip: { title: '系统消息推送', items: ON_OFF },
  informTipTime: { title: '纹身前叮嘱顾客', items: days(1, 2, 3, 4, 5, -1) },
  backTipTime: { title: '纹身后回访', items: days(7, 14, 30, -1) },
};

/** What a field's row says at its right. */
export function choiceLabel(field: ChoiceField, setting: ScheduleNoticeSetting) {
  if (field === 'openWxTip' || field === 'openPushTip') return setting[field] ? '已开启' : '已关闭';
  return DAY_LABELS[Number(setting[field])];
}
