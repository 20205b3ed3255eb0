/** The app's colours. Views and pictures are drawn from the same set, which keeps them one family. */
export const colors = {
  accent: '#ff6e00',
  accentDeep: '#e85d04',
  accentSoft: '#ffc794',
  accentPale: '#fff3e8',

  /** Titles, glyphs and dark buttons. */
  ink: '#191a1f',
  text: '#333333',
  secondary: '#666666',
  muted: '#999999',
  placeholder: '#aeaeae',
  /** Arrows, outlines and whatever is switched off. */
  faint: '#c8c8c8',

  mist: '#dfe2e8',
  line: '#eeeeee',
  /** Chips, fields and boxes on white. */
  ground: '#f5f6f8',
  /** The gap between two cards of a feed. */
  band: '#f5f6f6',
  white: '#ffffff',
  /** Menus and panels that are dark on a light page. */
  slate: '#2f303f',
  night: '#171a22',
  black: '#000000',

  blue: '#4888ff',
  green: '#48b9a0',
  yellow: '#ffc804',
  red: '#f5483b',
  pink: '#ff6f9c',
  cream: '#ffe3b3',
} as const;

export const metals = {
  gold: { light: '#fff1c7', main: '#f7bd33', deep: '#a86a08' },
  silver: { light: '#eef2f7', main: '#b7c2d0', deep: '#5f6e82' },
  bronze: { light: '#fde7d6', main: '#dd9a68', deep: '#8f4f22' },
} as const;

export type Metal = keyof typeof metals;
