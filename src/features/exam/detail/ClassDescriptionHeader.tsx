/*
 * Draws the picture header of a class: its background under a dark gradient, with the cover,
 * title, teacher and number of learners on top. It takes all its data from the loaded detail and
 * keeps no state. The layers depend on their order, because the later siblings are painted over
 * the earlier ones.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { disposeTenThousand } from '@/components/countFormat';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { NetImage, Text } from '@/components/uiKit';
import { CLASSROOM_MARGIN } from '../components/ClassroomTitle';
import { teacherTitle } from '../components/TeacherBlock';
import type { TattooClassDetail } from '../types';

/**
 * The class page also compares its scroll offset with this height to tell when the header has
 * gone, so the two must stay equal.
 */
export const HEADER_HEIGHT = 250;

const SHADE = ['rgba(23,26,34,0.5)', 'rgba(23,26,34,0.85)'] as const;

export function ClassDescriptionHeader({ headerInfo }: { headerInfo: TattooClassDetail }) {
  const { background, cover, title, learn = 0, teacherInfo } = headerInfo;
  return (
    <View style={styles.header}>
      <NetImage source={background} style={styles.background} />
      <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
      <View style={styles.content}>
        <NetImage source={cover} style={styles.cover} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.line}>
            {teacherTitle(teacherInfo)}
          </Text>
          <Text style={[styles.line, styles.learners]}>{`${disposeTenThousand(learn)}人学习`}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The content starts at 100 and the cover is 120 high, which leaves 30 of the 250 below it. The
 * texts stretch to the cover's height, and the automatic top margin pushes the learners down to
 * its lower edge.
 */
const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, backgroundColor: colors.slate },
  background: { position: 'absolute', width: windowWidth, height: HEADER_HEIGHT },
  content: { flexDirection: 'row', gap: 14, marginTop: 100, marginHorizontal: CLASSROOM_MARGIN },
  cover: { width: 98, height: 120, borderRadius: 6 },
  texts: { flex: 1, gap: 8 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: colors.white },
  line: { fontSize: 12, color: 'rgba(255,255,255,0.8)' },
  learners: { marginTop: 'auto' },
});
