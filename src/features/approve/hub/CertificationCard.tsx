/*
 * Draws one certification as a pressable card with its emblem, title, state and, if given, a strip
 * with the places left. The kind picks the fixed words and the function that turns the state
 * number into text; the same number picks the colour. Where a press leads is left to the parent.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { Emblem, type CertificationKind } from '@/assets/approve/Emblem';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';

interface Props {
  kind: CertificationKind;
  /** 1 held, 2 awaiting the yearly review. */
  state?: number;
  /** Places left in the user's city; none shows no strip. */
  placesLeft?: number;
  onPress: () => unknown;
}

/**
 * State 0 gives 未认证 and 1 gives 已认证. Any other number, such as 2 or -1, falls outside the list and
 * reads 未年审.
 */
const reviewedYearly = (state: number) => ['未认证', '已认证'][state] ?? '未年审';
/**
 * For kinds without a yearly review everything but 1 counts as not held, so a state of 2 reads 未认证
 * here.
 */
const heldOrNot = (word: string) => (state: number) => `${state === 1 ? '已' : '未'}${word}`;

/**
 * Looked up by kind without a fallback, so each kind that can be passed needs an entry.
 */
const CARDS = {
  realName: { title: '实名认证', line: '真实身份，接单第一步', stateText: reviewedYearly },
  skill: { title: '手艺认证', line: '用奖项证明你的手艺', stateText: heldOrNot('认证') },
  shop: { title: '营业认证', line: '打造自己的品牌店铺', stateText: reviewedYearly },
  sign: { title: '签约保障', line: '平台担保，顾客放心', stateText: heldOrNot('签约') },
  training: { title: '培训机构入驻', line: '让想学的人找到你', stateText: heldOrNot('入驻') },
};

/**
 * States that are not listed, among them 0 and -1, get the muted colour.
 */
const STATE_COLORS: Record<number, string> = { 1: colors.blue, 2: colors.accent };

export function CertificationCard({ kind, state = 0, placesLeft, onPress }: Props) {
  const { title, line, stateText } = CARDS[kind];
  const color = STATE_COLORS[state] ?? colors.muted;
  // The mark, the state text and the arrow share one colour. The double negation before the strip
  // matters: a bare 0 would be handed to React Native as a child outside a Text, which is an
  // error.
  return (
    <Touchable activeOpacity={0.8} style={styles.card} onPress={onPress}>
      <View style={[commonStyles.row, styles.main]}>
        <Emblem kind={kind} size={56} />
        <View style={styles.words}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.line}>{line}</Text>
        </View>
        {state === 1 && <CircleCheck size={14} color={color} />}
        <Text style={[styles.state, { color }]}>{stateText(state)}</Text>
        <Arrow size={14} color={color} />
      </View>
      {!!placesLeft && (
        <View style={[commonStyles.row, styles.strip]}>
          <Text style={styles.stripText}>您所在的城市仅剩</Text>
          <Text style={styles.places}>{placesLeft}</Text>
          <Text style={styles.stripText}>个签约名额</Text>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: 12,
    marginHorizontal: pageMargin2,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.ground,
  },
  main: { paddingVertical: 14, paddingHorizontal: 10 },
  words: { flex: 1, gap: 4, marginLeft: 10 },
  title: { fontSize: 16, fontWeight: '600', color: colors.ink },
  line: { fontSize: 12, color: colors.muted },
  state: { marginLeft: 3, fontSize: 13 },
  strip: { justifyContent: 'center', gap: 5, height: 32, backgroundColor: colors.slate },
  stripText: { fontSize: 12, color: colors.cream },
  places: {
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    fontWeight: 'bold',
    color: colors.white,
    backgroundColor: colors.red,
  },
});
