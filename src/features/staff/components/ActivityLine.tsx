/*
 * Draws a row of short texts in which a divider stands between neighbours, never before the first.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  /** Those without a text are left out. */
  parts: { text?: string; color?: string }[];
  /**
   * A minimum, so the line can grow when its parts wrap.
   */
  height: number;
}

/** Short facts under a user's name, with thin dividers between them. */
export function ActivityLine({ parts, height }: Props) {
  // Empty parts are dropped before the index is counted. With an empty login time and a title, the
  // title gets index 0 and no divider; filtering after the map would leave a stray one.
  return (
    <View style={[commonStyles.row, styles.line, { minHeight: height }]}>
      {parts
        .filter(({ text }) => text)
        .map(({ text, color = colors.muted }, index) => (
          <Fragment key={index}>
            {index > 0 && <View style={styles.divider} />}
            <Text numberOfLines={1} style={[styles.text, { color }]}>
              {text}
            </Text>
          </Fragment>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexWrap: 'wrap',
    alignContent: 'center',
    columnGap: 8,
    paddingLeft: 70,
    paddingRight: pageMargin2,
  },
  divider: { width: 1, height: 10, backgroundColor: colors.mist },
  text: { flexShrink: 1, fontSize: 12 },
});
