import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import ShieldX from 'lucide-react-native/icons/shield-x';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { HealthExamination } from '@/app/records/user';
import { dateStrFormat } from '@/components/dateFormat';
import { colors, commonStyles } from '@/components/styles';
import { Text, TextButton } from '@/components/uiKit';
import type { Prompt } from '../ProfilePrompts';
import { InfoSection, infoStyles } from './InfoSection';

export interface CourseProps {
  course: HealthExamination;
  onPrompt: (prompt: Prompt) => unknown;
}

const Status = { studied: 1, taken: 2 } as const;

const RESULTS = {
  passed: { Glyph: ShieldCheck, ground: colors.green, text: '已通过官方卫生考试' },
  failed: { Glyph: ShieldX, ground: colors.red, text: '未通过官方卫生考试' },
  none: { Glyph: ClipboardList, ground: colors.faint, text: '此纹身师还未参加考试！' },
};

/** A tattooist's result in the hygiene exam. The owner gets to the exam from it. */
export function ExamResultView({ course, isOwner, onPrompt }: CourseProps & { isOwner: boolean }) {
  const isTaken = course.status === Status.taken;
  const isPassed = isTaken && course.level === 1;
  const { Glyph, ground, text } = isTaken ? RESULTS[isPassed ? 'passed' : 'failed'] : RESULTS.none;

  function sitExam() {
    if (course.allow !== 1) onPrompt('approveBeforeExam');
    else if (isTaken || course.status === Status.studied) navigation.push('Questions');
    else onPrompt('studyBeforeExam');
  }

  return (
    <InfoSection title="纹身卫生安全考试" aside="（安全放心）">
      <View style={infoStyles.panel}>
        <View style={[commonStyles.center, styles.picture, { backgroundColor: ground }]}>
          <Glyph size={26} color={colors.white} />
        </View>
        <View style={infoStyles.panelTexts}>
          <Text style={infoStyles.panelTitle}>{isOwner && !isTaken ? '暂未参与考试' : text}</Text>
          {isTaken && (
            <>
              <Text style={infoStyles.panelLine}>
                考试时间：{dateStrFormat(course.examinationTime, 'YYYY年M月D日')}
              </Text>
              <Text style={infoStyles.panelLine}>考试成绩：{isPassed ? '合格' : '不合格'}</Text>
            </>
          )}
        </View>
        {isOwner && !isPassed && (
          <TextButton text={isTaken ? '重新考试' : '立即考试'} style={styles.link} onPress={sitExam} />
        )}
      </View>
    </InfoSection>
  );
}

const styles = StyleSheet.create({
  picture: { width: 48, height: 48, borderRadius: 24 },
  link: { height: 36, fontSize: 13, fontWeight: '600', color: colors.accent },
});
