import { navigation } from '@/app/navigation/navigation';

const EXPLANATIONS = { guarantee: 1, realNamePill: 2, gold: 3, silver: 4, bronze: 5 } as const;

type ExplainedBadge = keyof typeof EXPLANATIONS;

export const isExplained = (badge: string): badge is ExplainedBadge => badge in EXPLANATIONS;

/** Opens the page that says what a badge stands for. */
export const explainBadge = (badge: ExplainedBadge) =>
  navigation.push('IdentifyingExplain', { type: EXPLANATIONS[badge] });
