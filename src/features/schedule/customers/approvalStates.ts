/**
 * Turns an approval's number into its label and into the answers that the buttons act on.
 */
const IN_REVIEW = -1;
const APPROVED = 1;

const TITLES: Record<number, string> = {
  [IN_REVIEW]: '审核中',
  0: '未认证',
  [APPROVED]: '已认证',
  2: '未年审',
};

export const approvalTitle = (state = 0) => TITLES[state] ?? '';

export const isApproved = (state?: number) => state === APPROVED;

/**
 * True for 0, 2 and a missing state, so a lapsed approval can be applied for again.
 */
export const canApply = (state?: number) => !isApproved(state) && state !== IN_REVIEW;
