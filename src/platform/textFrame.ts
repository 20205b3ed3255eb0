/**
 * Goes before an HTML text. Margins that stick out of the body do not count towards its height, so that a web view as
 * high as the body would hide the text's last lines. The text's own rules win.
 */
export const TEXT_FRAME = '<style>body{display:flow-root;margin:0 8px}</style>';
