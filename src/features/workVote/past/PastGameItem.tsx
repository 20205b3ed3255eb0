import Crown from 'lucide-react-native/icons/crown';
import Flame from 'lucide-react-native/icons/flame';
import Gem from 'lucide-react-native/icons/gem';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { metals } from '@/assets/colors';
import { gold, stageColor } from '@/assets/workVote/contestColors';
import { MotifGround } from '@/assets/workVote/MotifGround';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { StatePill } from '../components/StatePill';
import type { PastContest } from '../voteTypes';

const WIDTH = windowWidth - 36;
const HEIGHT = (WIDTH * 148) / 339;

const LOOKS = {
  first: {
    color: metals.silver.light,
    motif: 'swallow',
    Glyph: Flame,
    ink: colors.text,
    onInk: colors.white,
  },
  second: { color: colors.cream, motif: 'lotus', Glyph: Gem, ink: colors.ink, onInk: colors.white },
  third: { color: stageColor, motif: 'mandala', Glyph: Crown, ink: gold.light, onInk: colors.ink },
} as const;

export function PastGameItem({ item: { theme, title, year, judgesNum } }: { item: PastContest }) {
  const { color, motif, Glyph, ink, onInk } =
    LOOKS[theme === 'second' || theme === 'third' ? theme : 'first'];
  return (
    <Touchable
      activeOpacity={0.85}
      style={styles.card}
      onPress={() => navigation.push('PastGame', { year, judgesNum })}
    >
      <MotifGround width={WIDTH} height={HEIGHT} color={color} motif={motif} line={ink} strength={0.25} />
      <View style={[commonStyles.row, styles.head]}>
        <Text numberOfLines={1} style={[styles.title, { color: ink }]}>
          {title}
        </Text>
        <Glyph size={18} color={ink} />
      </View>
      <Text style={[styles.subtitle, { color: ink }]}>（全国纹身艺术大赛）</Text>
      <StatePill text="查看获奖名单" color={ink} ink={onInk} style={styles.button} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    height: HEIGHT,
    alignSelf: 'center',
    gap: 6,
    marginTop: 15,
    padding: 18,
    borderRadius: 8,
    overflow: 'hidden',
  },
  head: { gap: 6 },
  title: { flexShrink: 1, fontSize: 21, fontWeight: '700' },
  subtitle: { fontSize: 12, fontWeight: '300' },
  button: { position: 'absolute', right: 16, bottom: 16 },
});
