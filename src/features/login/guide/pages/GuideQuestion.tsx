/*
 * Puts one worry to the user as a yes or no question. There is no separate confirmation: pressing
 * either button reports the answer through nextAction at once, so the page needs neither local
 * state nor the guide store.
 */
import { StyleSheet, View } from 'react-native';
import { QuestionPicture } from '@/assets/guide/QuestionPicture';
import { scaled } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { WideButton } from '../../components/buttons';
import { FormPage } from '../../components/FormPage';
import { Heading } from '../../components/texts';
import type { PageProps } from './GuidePage';

/**
 * The keys double as the type of answers this page accepts, so an entry added here widens its
 * props as well.
 */
const QUESTIONS = {
  wen1: { worry: 'design', text: '想纹身，却挑不到喜欢的图案', aside: '翻了很多图，总觉得还差一点' },
  wen2: { worry: 'artist', text: '不知道哪位纹身师靠谱', aside: '一辈子的事，想交给对的人' },
  wen3: { worry: 'price', text: '不清楚价格，担心花冤枉钱', aside: '同一张图，报价差出好几倍' },
  wen4: { worry: 'care', text: '怕疼，也担心卫生和恢复', aside: '纹前纹后，都想有人问一问' },
} as const;

export function GuideQuestion({ type, nextAction }: PageProps<keyof typeof QUESTIONS>) {
  const { worry, text, aside } = QUESTIONS[type];
  // "No" is sent as false, which is an answer in its own right and differs from the empty string
  // an unanswered question holds.
  const buttons = (
    <View style={styles.buttons}>
      <WideButton outlined text="否" style={styles.no} onPress={() => nextAction({ type, data: false })} />
      <WideButton text="是" style={styles.yes} onPress={() => nextAction({ type, data: true })} />
    </View>
  );
  // Built on FormPage directly, because GuidePage brings a single confirming button as its footer.
  return (
    <FormPage footer={buttons}>
      <Heading title="你是否面临以下问题" />
      <View style={styles.card}>
        <QuestionPicture worry={worry} size={scaled(290)} />
        <Text style={styles.question}>{text}</Text>
        <Text style={styles.aside}>{aside}</Text>
      </View>
    </FormPage>
  );
}

/**
 * With 1 to 1.8, "yes" takes about 64% of the width that the gap leaves.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingVertical: 36, borderRadius: 24, backgroundColor: colors.accentPale },
  question: { marginTop: 28, fontSize: 18, fontWeight: '700', color: colors.ink },
  aside: { marginTop: 10, fontSize: 13, color: colors.secondary },
  buttons: { flexDirection: 'row', gap: 14 },
  no: { flex: 1 },
  yes: { flex: 1.8 },
});
