/*
 * Draws one row of the category menu as a tab. The whole row takes the press, while the selected
 * colour fills only the pill inside it.
 */
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  name?: string;
  on: boolean;
  onPress: () => unknown;
}

export function CateMenuItem({ name, on, onPress }: Props) {
  return (
    <Touchable
      role="tab"
      aria-selected={on}
      accessibilityLabel={name}
      style={[commonStyles.center, styles.row]}
      onPress={onPress}
    >
      <View style={[commonStyles.center, styles.pill, on && styles.selectedPill]}>
        <Text numberOfLines={1} style={[styles.name, on && styles.selectedName]}>
          {name}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The pill's padding counts towards its width, so a name gets at most 88 − 12 = 76 before it is
 * cut to one line.
 */
const styles = StyleSheet.create({
  row: { height: 55 },
  pill: { minWidth: 76, maxWidth: 88, height: 28, paddingHorizontal: 6, borderRadius: 14 },
  selectedPill: { backgroundColor: '#ff4100' },
  name: { fontSize: 14, color: colors.secondary },
  selectedName: { fontWeight: '600', color: colors.white },
});
