import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { IconButton, NetImage, Text } from '@/components/uiKit';

interface Props {
  /** The goods' picture. */
  img?: string;
  score: number;
  onChange: (score: number) => unknown;
}

const SCORE_WORDS = ['非常差', '差', '一般', '好', '非常好'];

export const TOP_SCORE = SCORE_WORDS.length;

export function ScoreRow({ img, score, onChange }: Props) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      <NetImage source={img} style={styles.picture} />
      <Text style={styles.label}>描述相符</Text>
      <View style={commonStyles.row}>
        {SCORE_WORDS.map((word, index) => {
          const isLit = index < score;
          return (
            <IconButton
              key={word}
              icon={Star}
              label={`${index + 1}星`}
              aria-selected={isLit}
              hitSlop={0}
              size={20}
              color={isLit ? colors.accent : colors.faint}
              fill={isLit ? colors.accent : 'none'}
              style={styles.star}
              onPress={() => onChange(index + 1)}
            />
          );
        })}
      </View>
      <Text style={styles.word}>{SCORE_WORDS[score - 1]}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 64, gap: 8, paddingHorizontal: pageMargin2 },
  picture: { width: 40, height: 40, borderRadius: 4, backgroundColor: colors.ground },
  label: { fontSize: 14, color: colors.secondary },
  star: { width: 26, height: 40 },
  word: { fontSize: 13, color: colors.muted },
});
