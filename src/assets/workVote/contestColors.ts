import { colors, metals, type Metal } from '../colors';

export const phaseColors = {
  signUp: '#2e9e83',
  upload: '#3a74e0',
  scoring: colors.accentDeep,
  voting: '#d93a3a',
} as const;

/** The ground of the contest's dark pages, and of their header. */
export const stageColor = '#131415';

export const gold = metals.gold;

const PODIUM: Partial<Record<number, Metal>> = { 1: 'gold', 2: 'silver', 3: 'bronze' };

export const metalOfRank = (rank: number | undefined) => PODIUM[Number(rank)];
