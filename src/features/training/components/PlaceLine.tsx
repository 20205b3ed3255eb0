/*
 * Puts a place and a time on one muted line behind a pin, and leaves the wording of both to the
 * helpers. Pin and divider are drawn even when `place` or `time` is missing.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { feedShowCreateTime } from '@/components/format';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { placeText } from '../texts';
import type { Place } from '../types';
import { ThinDivider } from './FactsBlock';

/** Where and how long ago, under a detail. */
export function PlaceLine({ place, time }: { place?: Place; time?: string }) {
  return (
    <View style={[commonStyles.row, styles.line]}>
      <MapPin size={13} color={colors.muted} />
      <Text numberOfLines={1} style={styles.text}>
        {placeText(place)}
      </Text>
      <ThinDivider />
      <Text style={styles.text}>{feedShowCreateTime(time)}</Text>
    </View>
  );
}

/**
 * Both texts may shrink, but only the place is held to one line, so a long place is cut short.
 */
const styles = StyleSheet.create({
  line: { gap: 6 },
  text: { flexShrink: 1, fontSize: 12, color: colors.muted },
});
