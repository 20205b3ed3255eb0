const EMOJI = /[\u{1D000}-\u{1F77F}]|[^]\u20E3/u;

/** Hides the middle of a name. One with an emoji stays whole, since a star could split the character. */
export function maskName(name: string | undefined) {
  const trimmed = name?.trim() ?? '';
  // Whole characters: some take two places in a text.
  const [first, ...rest] = trimmed;
  if (rest.length === 0) return name;
  if (EMOJI.test(trimmed)) return trimmed;
  return rest.length === 1 ? `${first}*` : first + '*'.repeat(rest.length - 1) + rest.at(-1);
}
