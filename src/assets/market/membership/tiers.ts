import { colors, metals } from '../../colors';

const { gold } = metals;

/** Each membership's name and colours: `ink` and `softInk` are for texts on its `ground`. */
export const TIERS = {
  super: {
    name: '超级会员',
    ground: ['#45465a', colors.night],
    ink: colors.cream,
    softInk: 'rgba(255,227,179,0.72)',
  },
  common: {
    name: '普通会员',
    ground: [gold.light, '#f3cf86'],
    ink: '#6b4204',
    softInk: 'rgba(107,66,4,0.72)',
  },
} as const;

export type Tier = keyof typeof TIERS;
