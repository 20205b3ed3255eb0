import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { Arrow } from '../widgets/Arrow';
import { Divider } from '../widgets/Divider';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

interface Props {
  title?: string;
  /** A grey line under the title. */
  description?: string;
  /** One line at the right. */
  value?: string;
  /** Draws the value as something that is missing or has failed. */
  highlighted?: boolean;
  noArrow?: boolean;
  /** Without it the row only holds its children, such as a switch. */
  onPress?: () => unknown;
  /** A view at the right. */
  children?: ReactNode;
}

export function SettingRow({ title, description, value, highlighted, noArrow, onPress, children }: Props) {
  const Row = onPress ? Touchable : View;
  return (
    <Row style={[commonStyles.row, styles.row]} {...(onPress && { onPress })}>
      <View style={[styles.texts, !value && commonStyles.fill]}>
        <Text style={styles.title}>{title}</Text>
        {!!description && <Text style={styles.description}>{description}</Text>}
      </View>
      {!!value && (
        <Text numberOfLines={1} style={[styles.value, highlighted && styles.highlighted]}>
          {value}
        </Text>
      )}
      {children}
      {onPress && !noArrow && <Arrow />}
      <Divider style={styles.line} />
    </Row>
  );
}

/** Rows that belong together, set off by a gap or by a title. */
export function SettingGroup({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View style={!title && styles.gap}>
      {!!title && <Text style={styles.groupTitle}>{title}</Text>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    gap: 6,
    paddingHorizontal: pageMargin2,
    paddingVertical: 12,
    backgroundColor: colors.white,
  },
  texts: { gap: 4, marginRight: 14 },
  title: { fontSize: 15, color: colors.ink },
  description: { fontSize: 12, color: colors.muted },
  value: { flex: 1, fontSize: 14, color: colors.muted, textAlign: 'right' },
  highlighted: { fontWeight: 'bold', color: colors.blue },
  line: { position: 'absolute', left: pageMargin2, right: 0, bottom: 0 },
  gap: { marginTop: 10 },
  groupTitle: { paddingHorizontal: pageMargin2, fontSize: 13, lineHeight: 38, color: colors.muted },
});
