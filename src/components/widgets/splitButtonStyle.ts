import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

export interface TextButtonStyle extends TextStyle {
  /** The inner box fills the button. */
  matchParent?: boolean;
  /** A fixed width for the label. */
  textWidth?: number;
}

const OUTER_KEY =
  /^(border|margin|shadow|(min|max)(Width|Height)$|(position|top|bottom|left|right|zIndex|width|height|alignSelf|backgroundColor|boxShadow|elevation|opacity|flex|flexGrow|flexShrink)$)/;
const LABEL_KEY = /^(font|text|(color|lineHeight|letterSpacing)$)/;
const SIDE_INSET_KEY = /^padding(Left|Right|Horizontal)?$/;
const DEFAULT_SIDE_INSET = 10;

/** Deals one style out to the pressable (place, size, border, background), its inner box (insets) and the label. */
export function splitButtonStyle(style: StyleProp<TextButtonStyle>) {
  const { matchParent, textWidth, ...merged } = StyleSheet.flatten(style) ?? {};
  const entries = Object.entries(merged).filter(([, value]) => value !== undefined);
  const pick = (wanted: (key: string) => boolean) =>
    Object.fromEntries(entries.filter(([key]) => wanted(key)));

  const outer: ViewStyle = pick((key) => OUTER_KEY.test(key));
  const label: TextStyle = { ...pick((key) => LABEL_KEY.test(key)), width: textWidth || undefined };
  const inner: ViewStyle = pick(
    (key) => key.endsWith('Radius') || !(OUTER_KEY.test(key) || LABEL_KEY.test(key)),
  );
  if (matchParent || merged.height || merged.minHeight) inner.flexGrow = 1;
  if (!entries.some(([key]) => SIDE_INSET_KEY.test(key))) inner.paddingHorizontal = DEFAULT_SIDE_INSET;
  return { outer, inner, label };
}
