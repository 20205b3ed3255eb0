/** The one reason whose text is the staff member's own note. */
export const OTHER_REASON = 5;

export const REMOVAL_REASONS = [
  { reasonType: 1, name: '隐私部位未打码' },
  { reasonType: 2, name: '内容低俗' },
  { reasonType: 3, name: '有抽烟行为' },
  { reasonType: 4, name: '内容含有微信或手机号' },
  { reasonType: OTHER_REASON, name: '其它' },
  { reasonType: 6, name: '不发送删帖原因' },
];

/** What is sent as the reason's text, or else why the form cannot go out. */
export function readReason(chosen: number | undefined, note: string) {
  const reason = REMOVAL_REASONS.find(({ reasonType }) => reasonType === chosen);
  if (!reason) return { fault: '请选择删除原因' };
  if (chosen !== OTHER_REASON) return { description: reason.name };
  return note ? { description: note } : { fault: '请输入违规行为描述' };
}
