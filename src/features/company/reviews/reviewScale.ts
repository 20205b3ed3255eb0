import { colors } from '@/assets/colors';
import type { Mood } from '@/assets/company/MarkFace';

export const MARKS = [1, 2, 3, 4, 5];

/** What a review marks beside the whole, in order. */
export const ASPECTS = [
  { label: '效果', field: 'effectAssessment' },
  { label: '环境', field: 'environmentAssessment' },
  { label: '服务', field: 'serviceAssessment' },
] as const;

/** By filter type. */
export const ASSESSMENT_TYPE_NAMES: Record<number, string> = {
  1: '全部',
  2: '最新',
  3: '好评',
  4: '中评',
  5: '差评',
  6: '有图评价',
  7: '效果超棒',
  8: '环境超棒',
  9: '服务超棒',
};

/** A mark's word, face and tint. Nothing for one that was not given. */
export function getStarDict(mark = 0): { word: string; mood: Mood; tint: string } | undefined {
  if (mark >= 4) return { word: '超棒', mood: 'great', tint: '#fff8dc' };
  if (mark >= 2) return { word: '一般', mood: 'fair', tint: colors.accentPale };
  return mark >= 1 ? { word: '很差', mood: 'bad', tint: colors.ground } : undefined;
}
