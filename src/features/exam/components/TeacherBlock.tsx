/*
 * Introduces a teacher: a row with picture and title that opens the profile by `userId`, and the
 * text below it, which is not pressable.
 */
import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Avatar, Text, Touchable } from '@/components/uiKit';
import type { ClassTeacher } from '../types';

/**
 * A missing teacher or name leaves the prefix alone, never the word 'undefined'.
 */
export const teacherTitle = (teacher?: ClassTeacher) => `Quorlin讲师：${teacher?.name ?? ''}`;

/** A teacher's name, which leads to their profile, over their introduction. */
export function TeacherBlock({ teacher = {} }: { teacher?: ClassTeacher }) {
  // The default `{}` lets the block render before a teacher is there. It covers undefined only, so
  // a null teacher would fail on the first field read.
  return (
    <View style={styles.block}>
      <Touchable style={[commonStyles.row, styles.block]} onPress={() => openProfile(teacher.userId)}>
        <Avatar source={teacher.cover} diameter={48} />
        <Text numberOfLines={1} style={styles.name}>
          {teacherTitle(teacher)}
        </Text>
        <Arrow />
      </Touchable>
      <Text style={styles.content}>{teacher.content}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  name: { flex: 1, fontSize: 15, fontWeight: '600', color: colors.ink },
  content: { fontSize: 14, lineHeight: 24, color: colors.secondary },
});
