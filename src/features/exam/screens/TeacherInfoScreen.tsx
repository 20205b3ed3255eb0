/*
 * Shows one teacher and the classes that teacher gives, loaded together by the userId in the
 * navigation parameters. The answer is split into two state fields, which the body draws as a
 * teacher block above a plain list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { colors } from '@/components/styles';
import { InitScreen, NavBar } from '@/components/uiKit';
import { getTeacherInfoAPI } from '../classroomApi';
import { ClassItem } from '../components/ClassItem';
import { ClassroomBar } from '../components/ClassroomBar';
import { CLASSROOM_MARGIN, ClassroomTitle } from '../components/ClassroomTitle';
import { TeacherBlock } from '../components/TeacherBlock';
import type { ClassTeacher, TattooClass } from '../types';

type State = { teacherInfo?: ClassTeacher; classList?: TattooClass[] };

export class TeacherInfoScreen extends InitScreen<'TeacherInfo', State> {
  override renderHeader() {
    return <ClassroomBar title="名师讲堂" />;
  }

  override getDataByApi() {
    return getTeacherInfoAPI(this.navigationParams.userId);
  }

  override onRefreshSuccess({ data }: Envelope<State>) {
    // Both fields are always returned, so a reload without one of them clears the old value.
    return { teacherInfo: data?.teacherInfo, classList: data?.classList };
  }

  override renderSuccessBody() {
    // With no classList the teacher and the heading still appear, with nothing below. The classes
    // are mapped inside a ScrollView, so all of them mount at once, without paging.
    const { teacherInfo, classList = [] } = this.state;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.teacher}>
          <TeacherBlock teacher={teacherInfo} />
        </View>
        <ClassroomTitle>主讲课程</ClassroomTitle>
        {classList.map((item, index) => (
          <ClassItem key={index} data={item} />
        ))}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingBottom: NavBar.IphoneXTH },
  teacher: { padding: CLASSROOM_MARGIN, backgroundColor: colors.white },
});
