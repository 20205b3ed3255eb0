/** Undoes URI encoding. A text that cannot be decoded, such as "100%纯棉", stays as it came. */
export function decodeUriText(text = '') {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
