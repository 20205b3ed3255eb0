/*
 * Gives the native text the app's colour and its limit on font scaling.
 */
import type { ComponentPropsWithRef } from 'react';
import { Text as PlainText, StyleSheet } from 'react-native';
import { colors, maxTextScale } from '../styles';

export function Text({ style, ...rest }: ComponentPropsWithRef<typeof PlainText>) {
  // A caller can override the scaling limit, as the spread follows it, but style is merged.
  return <PlainText maxFontSizeMultiplier={maxTextScale} {...rest} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({
  text: { color: colors.text },
});
