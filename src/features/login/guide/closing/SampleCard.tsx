/*
 * Holds the sample consultations and draws one as a card of fixed size. The size is fixed because
 * the drifting strip calculates its lap from `SAMPLE_PITCH`: a card that grew with its text would
 * make the jump between laps visible.
 */
import { StyleSheet, View } from 'react-native';
import { FlashPicture, type Motif } from '@/assets/guide/Flash';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';

/**
 * `tint` has to be a colour of six hex digits, because the card appends two more for the opacity.
 */
type Sample = { motif: Motif; tint: string; question: string; answer: string };

const { accent, blue, green, pink, yellow } = colors;

// prettier-ignore
export const SAMPLES: Sample[] = [
  { motif: 'rose', tint: pink, question: '第一次纹身，锁骨会不会很疼？', answer: '比手臂敏感些，小图半小时就好，别空腹来。' },
  { motif: 'swallow', tint: yellow, question: '这只燕子纹在小臂，多大合适？', answer: '八到十厘米，线条留足空间才耐看。' },
  { motif: 'wave', tint: blue, question: '彩色的浪花，过几年会褪色吗？', answer: '做好防晒能保持很久，淡了也可以补色。' },
  { motif: 'butterfly', tint: green, question: '想用蝴蝶遮住旧疤，可以吗？', answer: '疤痕稳定一年以上就可以，先面诊看看。' },
  { motif: 'moon', tint: blue, question: '耳后的小月亮，多久能恢复？', answer: '一周左右掉痂，这几天不要抓也不要泡水。' },
  { motif: 'mountain', tint: accent, question: '想把家乡的山做成图，怎么定制？', answer: '带上照片聊一聊，手稿改到满意再动针。' },
  { motif: 'lotus', tint: green, question: '后背纹一朵莲花，要纹几次？', answer: '巴掌大一次完成，更大就分开割线和上色。' },
  { motif: 'heart', tint: yellow, question: '情侣纹身，选什么风格不过时？', answer: '粗线条的经典图案，十年后也一样精神。' },
];

const WIDTH = 149;
/**
 * Belongs to the left of a card, including the first. A set of eight is therefore exactly 8 × 163
 * = 1304 wide, and the second set starts just as the first does.
 */
const GAP = 14;

/** From one card to the next. */
export const SAMPLE_PITCH = WIDTH + GAP;

/** A consultation in miniature. */
export function SampleCard({ sample: { motif, tint, question, answer } }: { sample: Sample }) {
  // The suffix `2e` is 46 of 255, an opacity of about 18%, which turns the tint into a pale
  // background for the motif.
  return (
    <View style={styles.card}>
      <View style={[commonStyles.center, styles.picture, { backgroundColor: `${tint}2e` }]}>
        <FlashPicture motif={motif} size={98} />
      </View>
      <Text style={styles.question}>{question}</Text>
      <View style={styles.reply}>
        <Text style={styles.author}>纹身师回复</Text>
        <Text style={styles.answer}>{answer}</Text>
      </View>
    </View>
  );
}

/**
 * Of the height of 305, the padding takes 16, the picture 148 and the reply 80. That leaves 61 for
 * the question, enough for three lines of 19 at the normal text size. `space-between` spreads
 * whatever a shorter question leaves over, so pictures and replies line up from card to card.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    height: 305,
    marginLeft: GAP,
    padding: 8,
    justifyContent: 'space-between',
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  picture: { height: 148, borderRadius: 10 },
  question: { marginHorizontal: 4, fontSize: 13, lineHeight: 19, fontWeight: '600', color: colors.ink },
  reply: { height: 80, padding: 8, borderRadius: 10, backgroundColor: colors.ground },
  author: { fontSize: 10, fontWeight: '600', color: colors.accent },
  answer: { marginTop: 4, fontSize: 11, lineHeight: 16, color: colors.secondary },
});
