const PICTURE_EMOJI = /[\u{1D000}-\u{1F77F}]|.\u20E3/su;
/** These count as an emoji only when they are the whole nickname. */
const LONE_SYMBOL =
  /^[\u2100-\u27FF\u2B05-\u2B07\u2934\u2935\u3297-\u3299\u00A9\u00AE\u303D\u3030\u2B55\u2B1C\u2B1B\u2B50]$/;

/** The first and the last character around two stars. A nickname with an emoji shows whole. */
export function maskNickname(nickname = '') {
  if (PICTURE_EMOJI.test(nickname) || LONE_SYMBOL.test(nickname)) return nickname;
  const [first = '', ...rest] = Array.from(nickname);
  return `${first}**${rest.at(-1) ?? ''}`;
}
