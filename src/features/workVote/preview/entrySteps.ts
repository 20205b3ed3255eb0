import type { StepType, WorkVoteStep } from '../types';

const ORIGINALITY_NAMES: Partial<Record<number, string>> = { 1: '原创设计', 2: '元素参考设计', 3: '临摹' };

export const originalityName = (originality: WorkVoteStep['originality']) =>
  ORIGINALITY_NAMES[Number(originality)];

/** Of several steps of one type, the last counts. */
export const stepOf = (steps: WorkVoteStep[] = [], wanted: StepType) =>
  steps.filter(({ type }) => type === wanted).at(-1);
