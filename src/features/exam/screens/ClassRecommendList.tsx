import { StyleSheet } from 'react-native';
import { JSActivity } from '@/app/host/JSActivity';
import { windowWidth } from '@/components/metrics';
import { NetImage, SectionListScreen, Strip, Touchable, type Row } from '@/components/uiKit';
import { ClassItem } from '../components/ClassItem';
import { CLASSROOM_MARGIN, ClassroomTitle } from '../components/ClassroomTitle';
import { TeacherItem } from '../components/TeacherItem';
import type { TattooClass, TattooClassHomeInfo } from '../types';

type Props = Required<Pick<TattooClassHomeInfo, 'banner' | 'teacherList' | 'recommendList'>>;
type Section = { name?: string; data: TattooClass[] };

/** The classroom's first page. It shows what the home has loaded, and asks for nothing itself. */
export class ClassRecommendList extends SectionListScreen<never, Section, { list: Section[] }, Props> {
  override getInitState() {
    return { list: this.props.recommendList.map(({ name, data }) => ({ name, data: data ?? [] })) };
  }

  override needInit() {
    return false;
  }

  override needRefresh() {
    return false;
  }

  override renderHeader() {
    return null;
  }

  override _getHeaderComponent() {
    const { banner, teacherList } = this.props;
    return (
      <>
        {banner.length > 0 && (
          <Strip style={styles.banners} contentContainerStyle={styles.strip}>
            {banner.map(({ img, title, type = '', url = '', params }, index) => (
              <Touchable
                key={index}
                accessibilityLabel={title ?? '课堂活动'}
                onPress={() => JSActivity.go(type, url, params)}
              >
                <NetImage source={img} resizeMode="contain" style={styles.banner} />
              </Touchable>
            ))}
          </Strip>
        )}
        {teacherList.length > 0 && (
          <>
            <ClassroomTitle>名师讲堂</ClassroomTitle>
            <Strip contentContainerStyle={styles.strip}>
              {teacherList.map((teacher, index) => (
                <TeacherItem key={index} data={teacher} />
              ))}
            </Strip>
          </>
        )}
      </>
    );
  }

  override _renderSectionHeader({ section }: { section: Section }) {
    return <ClassroomTitle>{section.name}</ClassroomTitle>;
  }

  override renderItem = ({ item }: Row<TattooClass>) => <ClassItem data={item} />;
}

const styles = StyleSheet.create({
  strip: { gap: 10, paddingHorizontal: CLASSROOM_MARGIN },
  banners: { marginTop: 14 },
  banner: { width: windowWidth - 2 * CLASSROOM_MARGIN, height: 148, borderRadius: 10 },
});
