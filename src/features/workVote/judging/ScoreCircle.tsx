import { StyleSheet } from 'react-native';
import { phaseColors } from '@/assets/workVote/contestColors';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { scoreText } from './scoreRules';

export function ScoreCircle({ score, onPress }: { score?: number; onPress?: () => unknown }) {
  const text = scoreText(score);
  return (
    <Touchable
      disabled={!onPress}
      style={[commonStyles.center, styles.circle, !!text && styles.scored]}
      onPress={onPress}
    >
      <Text style={styles.text}>
        {text ?? '打分'}
        {!!text && <Text style={styles.unit}>分</Text>}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 96,
    height: 96,
    alignSelf: 'center',
    marginVertical: 14,
    borderRadius: 48,
    backgroundColor: colors.accent,
  },
  scored: { backgroundColor: phaseColors.signUp },
  text: { fontSize: 24, fontWeight: '700', color: colors.white },
  unit: { fontSize: 12, color: colors.white },
});
