/*
 * Shows a post's text with its labels in grey and its values in ink, folded to a number of lines.
 * labelledLines splits the string into pairs, and ExpandableText does the folding. Since children
 * is a plain string, memo can compare it by value and skip renders when nothing changed.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { ExpandableText } from '@/features/feed/components/ExpandableText';
import { labelledLines } from './content';

interface Props {
  /** The lines shown while closed. */
  numberOfLines: number;
  style?: StyleProp<ViewStyle>;
  expandTextStyle?: StyleProp<TextStyle>;
  children: string;
}

/** A post's text as grey labels with their values. */
export const LabelledExpandableText = memo(function LabelledExpandableText({
  style,
  children,
  ...clip
}: Props) {
  // The pieces are nested Text elements, not Views, so they flow as one text that can be clipped
  // by lines. Each value therefore brings its own line break.
  return (
    <View style={[styles.block, style]}>
      <ExpandableText {...clip} style={styles.text}>
        {labelledLines(children).map(({ label, value }, index) => (
          <Text key={index} style={styles.label}>
            {label}
            <Text style={styles.value}>{`${value}\n`}</Text>
          </Text>
        ))}
      </ExpandableText>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { marginTop: 10, marginHorizontal: pageMargin2 },
  text: { fontSize: 14, lineHeight: 25 },
  label: { color: colors.muted },
  value: { color: colors.ink },
});
