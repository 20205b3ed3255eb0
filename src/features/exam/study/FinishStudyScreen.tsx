/*
 * Tells the user that all chapters are done and offers the exam or another round of study. Either
 * choice closes this screen and opens the next from the close callback.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { StudyFinishedPicture } from '@/assets/exam/StudyFinishedPicture';
import { colors } from '@/components/styles';
import { Text, WhiteScreen } from '@/components/uiKit';
import { NextSteps } from '../components/NextSteps';

export class FinishStudyScreen extends WhiteScreen<'FinishStudy'> {
  override getHeaderProps() {
    return { title: '纹身卫生知识学习', back: true };
  }

  /**
   * The screen leaves the stack before the push, so going back later does not return here. Chapter
   * is opened without parameters and therefore starts from its first chapter.
   */
  override renderBody() {
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <StudyFinishedPicture />
        <Text style={styles.title}>您已经完成全部课程学习</Text>
        <Text style={styles.line}>请及时参加考试</Text>
        <NextSteps
          button="立即参加考试"
          link="重新学习"
          onButton={() => this.close(false, () => navigation.push('Questions'))}
          onLink={() => this.close(false, () => navigation.push('Chapter'))}
        />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 56 },
  title: { marginTop: 24, fontSize: 18, fontWeight: 'bold', color: colors.ink },
  line: { marginTop: 8, fontSize: 14, color: colors.muted },
});
