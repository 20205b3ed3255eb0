import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import { MarkFace } from '@/assets/company/MarkFace';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { getStarDict, MARKS } from './reviewScale';

interface Props {
  label: string;
  /** 0 until given. */
  mark: number;
  /** Stars in place of faces. */
  stars?: boolean;
  onChange: (mark: number) => void;
}

export function MarkLine({ label, mark, stars, onChange }: Props) {
  const scale = getStarDict(mark);

  function renderPoint(isGiven: boolean) {
    if (!stars) return <MarkFace mood={isGiven && scale ? scale.mood : 'none'} />;
    const color = isGiven ? colors.accent : colors.line;
    return <Star size={26} color={color} fill={color} />;
  }

  return (
    <View style={commonStyles.row}>
      <Text style={[styles.label, stars && styles.mainLabel]}>{label}</Text>
      {MARKS.map((point) => (
        <Touchable
          key={point}
          accessibilityLabel={`${label}${point}分`}
          aria-selected={point === mark}
          style={[commonStyles.center, styles.point]}
          onPress={() => onChange(point)}
        >
          {renderPoint(point <= mark)}
        </Touchable>
      ))}
      <Text style={styles.word}>{scale?.word}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { width: 44, fontSize: 14 },
  mainLabel: { fontSize: 15, fontWeight: '600', color: colors.ink },
  point: { width: 40, height: 42 },
  word: { flex: 1, fontSize: 13, color: colors.muted, textAlign: 'right' },
});
