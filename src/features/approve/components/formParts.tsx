/*
 * Supplies the text and row pieces of an application form. Headings, captions, notes and rules
 * share one page margin, so they line up.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { RowInput } from '@/components/forms/rows';
import { colors, pageMargin2 } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';

export const LABEL_STYLE = { color: colors.secondary };

export const FormHeading = ({ text }: { text: string }) => <Text style={styles.heading}>{text}</Text>;

export const FormCaption = ({ text }: { text: string }) => <Text style={styles.caption}>{text}</Text>;

/**
 * Returns a bare array without a view around it, so the notes become direct children of the
 * caller's layout. Each line is its own key and must not occur twice.
 */
export function FormNotes({ lines }: { lines: readonly string[] }) {
  return lines.map((line) => (
    <Text key={line} style={styles.note}>
      {line}
    </Text>
  ));
}

export const RowRule = () => <Divider inset={pageMargin2} thickness={1} />;

/**
 * The caller's label style follows the shared one in the array, so it wins where both set the same
 * property.
 */
export function LabelInputRow({ labelStyle, ...input }: ComponentProps<typeof RowInput>) {
  return (
    <>
      <RowInput {...input} labelStyle={[LABEL_STYLE, labelStyle]} />
      <RowRule />
    </>
  );
}

const styles = StyleSheet.create({
  heading: {
    marginTop: 22,
    marginBottom: 6,
    marginHorizontal: pageMargin2,
    fontSize: 17,
    fontWeight: 'bold',
    color: colors.ink,
  },
  caption: { marginTop: 12, marginBottom: 10, marginHorizontal: pageMargin2, fontSize: 14 },
  note: { marginTop: 4, marginHorizontal: pageMargin2, fontSize: 13, lineHeight: 20, color: colors.muted },
});
