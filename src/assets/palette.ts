/** The app's colours. Its pictures are drawn from these alone, which keeps them one family. */
export const palette = {
  brand: '#ff7700',
  brandDeep: '#e85d04',
  brandSoft: '#ffc794',
  brandPale: '#fff3e8',

  night: '#171a22',
  slate: '#2f303f',
  ink: '#1a1a1a',
  inkSoft: '#353535',
  inkMuted: '#666666',

  grey: '#999999',
  greyLight: '#c8c8c8',
  mist: '#dfe2e8',
  line: '#eaeaea',
  ground: '#f5f6f8',
  white: '#ffffff',

  blue: '#4888ff',
  green: '#48b9a0',
  yellow: '#ffc804',
  flame: '#fd5205',
  red: '#f5483b',
  pink: '#ff6f9c',
  cream: '#ffe3b3',
} as const;

/**
 * A medal uses all three tones together: `main` for its rim, `light` for its face and `deep` for
 * the digit on it. Keep `deep` dark enough to be read on `light`.
 */
export const metals = {
  gold: { light: '#fff1c7', main: '#f7bd33', deep: '#a86a08' },
  silver: { light: '#eef2f7', main: '#b7c2d0', deep: '#5f6e82' },
  bronze: { light: '#fde7d6', main: '#dd9a68', deep: '#8f4f22' },
} as const;

/**
 * Follows the keys above, so a metal added there joins this type by itself.
 */
export type Metal = keyof typeof metals;
