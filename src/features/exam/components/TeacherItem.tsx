/*
 * Draws a teacher as a fixed-size card of cover, name and one further line, and opens that
 * teacher's page on a tap. The whole card is the touch target, and only the teacher's userId
 * travels to the next page.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { ClassTeacher } from '../types';

/**
 * Memoised on `data`, so a list that renders again with the same teacher object leaves the card
 * alone; a changed teacher must arrive as a new object.
 */
export const TeacherItem = memo(function TeacherItem({ data }: { data: ClassTeacher }) {
  return (
    <Touchable style={styles.card} onPress={() => navigation.push('TeacherInfo', { userId: data.userId })}>
      <NetImage source={data.cover} style={styles.cover} />
      <Text numberOfLines={1} style={styles.name}>
        {data.name}
      </Text>
      <Text numberOfLines={1} style={styles.faith}>
        {data.faith}
      </Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: { width: 145, height: 170, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.white },
  cover: { width: 145, height: 106, backgroundColor: colors.line },
  name: { marginTop: 11, marginHorizontal: 10, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  faith: { marginTop: 4, marginHorizontal: 10, fontSize: 11, color: colors.muted },
});
