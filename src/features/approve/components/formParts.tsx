import CircleAlert from 'lucide-react-native/icons/circle-alert';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { RowInput } from '@/components/forms/rows';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';

export const LABEL_STYLE = { color: colors.secondary };

/** A warning that stays under the header. */
export function TipBand({ text }: { text: string }) {
  return (
    <View style={[commonStyles.row, styles.band]}>
      <CircleAlert size={15} color={colors.red} />
      <Text style={styles.tip}>{text}</Text>
    </View>
  );
}

export const FormHeading = ({ text }: { text: string }) => <Text style={styles.heading}>{text}</Text>;

export const FormCaption = ({ text }: { text: string }) => <Text style={styles.caption}>{text}</Text>;

export function FormNotes({ lines }: { lines: readonly string[] }) {
  return lines.map((line) => (
    <Text key={line} style={styles.note}>
      {line}
    </Text>
  ));
}

export const RowRule = () => <Divider inset={pageMargin2} thickness={1} />;

export function LabelInputRow({ labelStyle, ...input }: ComponentProps<typeof RowInput>) {
  return (
    <>
      <RowInput {...input} labelStyle={[LABEL_STYLE, labelStyle]} />
      <RowRule />
    </>
  );
}

const styles = StyleSheet.create({
  band: { gap: 7, paddingVertical: 9, paddingHorizontal: pageMargin2, backgroundColor: '#fff0ef' },
  tip: { flex: 1, fontSize: 12, lineHeight: 18, color: colors.red },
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
