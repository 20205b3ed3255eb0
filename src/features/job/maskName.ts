const EMOJI = /[\u{1D000}-\u{1F77F}]|[^]\u20E3/u;

/** Hides the middle of a name. One with an emoji stays whole, since a star could split the character. */
export function maskName(name: string | undefined) {
  const trimmed = name?.trim() ?? '';
  if (trimmed.length <= 1) return name;
  if (EMOJI.test(trimmed)) return trimmed;
  const first = trimmed.slice(0, 1);
  return trimmed.length === 2 ? `${first}*` : first + '*'.repeat(trimmed.length - 2) + trimmed.slice(-1);
}
