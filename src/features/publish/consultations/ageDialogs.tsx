import { StyleSheet } from 'react-native';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { Horizontal, PillButton, Text } from '@/components/uiKit';
import { NoticeCard } from './NoticeCard';

interface AgeQuestionProps {
  visible: boolean;
  onAnswer: (isAdult: boolean) => unknown;
}

interface UnderAgeNoticeProps {
  visible: boolean;
  knowAction: () => unknown;
}

export function AgeQuestion({ visible, onAnswer }: AgeQuestionProps) {
  return (
    <DialogFrame visible={visible} dim={0.6} style={styles.box}>
      <Text style={styles.title}>请选择你的年龄</Text>
      <Horizontal style={styles.answers}>
        <PillButton quiet text="未满18岁" height={42} style={styles.answer} onPress={() => onAnswer(false)} />
        <PillButton text="已满18岁" height={42} style={styles.answer} onPress={() => onAnswer(true)} />
      </Horizontal>
    </DialogFrame>
  );
}

export function UnderAgeNotice({ visible, knowAction }: UnderAgeNoticeProps) {
  const stressed = (words: string) => <Text style={styles.stressed}>{words}</Text>;
  return (
    <NoticeCard visible={visible} title="温馨提醒" button="我知道了" onPress={knowAction}>
      <Text style={styles.paragraph}>为呵护未成年人健康成长，Quorlin不能为你提供纹身咨询等服务。</Text>
      <Text style={styles.paragraph}>
        为避免对你今后的就业、参军、报考公务员等产生影响，请{stressed('不要')}在{stressed('未成年')}之前去
        {stressed('纹身')}哦。
      </Text>
    </NoticeCard>
  );
}

const styles = StyleSheet.create({
  box: { width: 300, gap: 26, padding: 22, paddingTop: 30, borderRadius: 12 },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  answers: { justifyContent: 'space-between' },
  answer: { width: 122 },
  paragraph: { fontSize: 14, lineHeight: 23 },
  stressed: { fontWeight: 'bold', color: colors.accent },
});
