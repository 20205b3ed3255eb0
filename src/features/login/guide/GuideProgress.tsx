/*
 * Draws the questionnaire's progress as a filled track with the step written below it. It keeps no
 * state: the caller supplies both numbers.
 */
import { StyleSheet, View } from 'react-native';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  total: number;
  index: number;
}

/**
 * Worked out once, when the module loads, and shared by the track and its fill.
 */
const TRACK_WIDTH = windowWidth - 69;

/**
 * At a window width of 375 the track is 306 wide, so step 3 of 8 fills 114.75. The fill is not
 * clamped: `index` must not exceed `total`, and `total` must not be 0.
 */
export function GuideProgress({ total, index }: Props) {
  return (
    <View style={styles.progress}>
      <View style={styles.track}>
        <View style={[styles.fill, { width: (TRACK_WIDTH * index) / total }]} />
      </View>
      <Text style={styles.label}>{`第${index}步  ${index}/${total}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  progress: { alignSelf: 'center', width: TRACK_WIDTH, paddingTop: 6 },
  track: { borderRadius: 3, backgroundColor: colors.accentPale },
  fill: { height: 6, borderRadius: 3, backgroundColor: colors.accent },
  label: { marginTop: 8, fontSize: 12, color: colors.muted },
});
