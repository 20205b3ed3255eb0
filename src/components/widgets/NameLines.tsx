import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '../styles';
import { Text } from './Text';

interface Props {
  name?: string;
  /** The grey line under the name: a shop, or what the person is. */
  note?: string;
  nameMaxWidth?: number;
  /** Badges, which follow the name. */
  children?: ReactNode;
}

/** The two lines beside an avatar. They take the room that their row leaves. */
export function NameLines({ name, note, nameMaxWidth, children }: Props) {
  return (
    <View style={styles.lines}>
      <View style={commonStyles.row}>
        <Text numberOfLines={1} style={[styles.name, { maxWidth: nameMaxWidth }]}>
          {name}
        </Text>
        {children}
      </View>
      {!!note && (
        <Text numberOfLines={1} style={styles.note}>
          {note}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { flex: 1, gap: 3 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: colors.ink },
  note: { fontSize: 12, color: colors.muted },
});
