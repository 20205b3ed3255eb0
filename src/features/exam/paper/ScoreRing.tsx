import { StyleSheet, View } from 'react-native';
import { Circle } from 'react-native-svg';
import { Artwork } from '@/assets/Artwork';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';

const RADIUS = 55;
const LINE = 3;
const SIDE = 2 * RADIUS;
const RING = { r: RADIUS - LINE / 2, fill: 'none', strokeWidth: LINE };
const LENGTH = 2 * Math.PI * RING.r;

/** Filled to the score, out of 100. */
export function ScoreRing({ score }: { score?: number }) {
  const filled = (LENGTH * Number(score)) / 100;
  return (
    <View style={[commonStyles.center, styles.box]}>
      <Artwork width={SIDE} viewBox={`${-RADIUS} ${-RADIUS} ${SIDE} ${SIDE}`} style={StyleSheet.absoluteFill}>
        <Circle {...RING} stroke={colors.line} />
        {filled > 0 && (
          <Circle
            {...RING}
            stroke={colors.accent}
            strokeDasharray={[filled, LENGTH]}
            transform="rotate(-90)"
          />
        )}
      </Artwork>
      <Text style={styles.score}>{score ?? '--'}</Text>
      <Text style={styles.caption}>得分</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: SIDE, height: SIDE },
  score: { fontSize: 34, fontWeight: 'bold', color: colors.accent },
  caption: { fontSize: 12, color: colors.muted },
});
