import { isOne } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { placeText } from '../texts';
import type { CultivationDetail } from '../types';

/** As many shops have answered as may. A detail without either count is full too. */
export const isFull = ({ acceptReplyNum, limitReplyNum }: CultivationDetail) =>
  String(acceptReplyNum) === String(limitReplyNum);

export function sendButton(detail: CultivationDetail) {
  const { isReply, acceptReplyNum = '', limitReplyNum = '' } = detail;
  return isOne(isReply)
    ? { text: `已发送（${acceptReplyNum}/${limitReplyNum}）`, enabled: false }
    : { text: '发送招生信息', enabled: !isFull(detail) };
}

/** The dialog that stops this viewer from sending an admission post, if any. */
export function sendObstacle(detail: CultivationDetail, viewer: UserInfo) {
  if (!viewer.bao) return 'signing';
  return String(detail.isPublicCultivation) === '0' ? 'publishFirst' : undefined;
}

/** What the report screen shows of a consultation. */
export function reportText(detail: CultivationDetail) {
  const { age = '', gradeStr = '', learningBasedStr = '', learningTimeStr = '' } = detail;
  return [
    `所在城市${placeText(detail)}  年龄：${age}`,
    `学历：${gradeStr}  是否有基础：${learningBasedStr}`,
    `什么时候学：${learningTimeStr}`,
  ].join('\n');
}
