/**
 * Fixed hex colours for the publishing screens, made read-only by `as const`.
 */
export const publishColors = {
  accent: '#ff501f',
  accentPale: '#fff2ed',
  greyFill: '#f4f4f6',
  greyText: '#5f6571',
  line: '#eaeaea',
} as const;
