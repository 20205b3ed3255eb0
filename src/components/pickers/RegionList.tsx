/*
 * Shows regions as a scrolling column of radio rows and ticks the one whose code matches the
 * selected code. It keeps no selection itself: a tap hands the whole region to `onPress`, and the
 * tick moves only when the parent passes another `selectedCode`.
 */
import Check from 'lucide-react-native/icons/check';
import { ScrollView, StyleSheet } from 'react-native';
import { sameId, type RegionCode } from '@/app/records/common';
import type { Region } from '@/app/regions';
import { colors, commonStyles } from '../styles';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

type Props = { regions: Region[]; selectedCode?: RegionCode; onPress: (region: Region) => void };

export function RegionList({ regions, selectedCode, onPress }: Props) {
  // The code is also the React key, so it must be unique within the list.
  return (
    <ScrollView>
      {regions.map((region) => {
        const isSelected = sameId(region.code, selectedCode);
        return (
          <Touchable
            key={region.code}
            accessibilityRole="radio"
            aria-checked={isSelected}
            activeOpacity={0.8}
            style={[commonStyles.row, styles.row]}
            onPress={() => onPress(region)}
          >
            {isSelected && <Check size={14} color={colors.accent} strokeWidth={3} />}
            <Text style={[styles.name, isSelected && styles.selected]}>{region.name}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * `selected` is laid over `name`. It enlarges the font but leaves the line height at 20, so
 * ticking does not make a line taller.
 */
const styles = StyleSheet.create({
  row: { gap: 6, paddingHorizontal: 22, paddingVertical: 10 },
  name: { flexShrink: 1, fontSize: 13, lineHeight: 20 },
  selected: { fontSize: 14, fontWeight: '500', color: colors.ink },
});
