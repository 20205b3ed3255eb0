/*
 * Draws the rows and day headings of the schedule lists. Both kinds of row share a frame and pass
 * only the entry's id to the detail screen, which reads the entry itself. A dated row puts the
 * clock time above its text, and an undated one puts the text right beside the mark.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { dateStrFormat } from '@/components/dateFormat';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Divider, Text, Touchable } from '@/components/uiKit';
import type { ScheduleEntry } from '../api';

interface Props {
  item: ScheduleEntry;
  /** The row lies under a day's heading. */
  isSection?: boolean;
}

/**
 * The avatar is drawn even when nobody is assigned, so the texts keep the same width from row to
 * row.
 */
export function ScheduleRow({ item, isSection, canEdit }: Props & { canEdit?: boolean }) {
  return (
    <RowFrame onPress={() => navigation.push('ScheduleDetail', { _id: item._id, canEdit })}>
      <View style={styles.texts}>
        <View style={[commonStyles.row, styles.marked]}>
          <Mark isSection={isSection} />
          <Text style={styles.time}>{dateStrFormat(item.time, 'HH:mm')}</Text>
        </View>
        <Text numberOfLines={2} style={[styles.content, styles.underTime]}>
          {item.content}
        </Text>
      </View>
      <Avatar diameter={37} source={item.targetUserInfo?.avatar} />
    </RowFrame>
  );
}

/**
 * Without an assignee there is no avatar here, and the text takes up its room.
 */
export function UncertainScheduleRow({ item, isSection }: Props) {
  return (
    <RowFrame onPress={() => navigation.push('ScheduleDetail', { _id: item._id })}>
      <View style={[commonStyles.fill, commonStyles.row, styles.marked]}>
        <Mark isSection={isSection} />
        <Text numberOfLines={2} style={[commonStyles.fill, styles.content]}>
          {item.content}
        </Text>
      </View>
      {item.targetUserInfo && <Avatar diameter={37} source={item.targetUserInfo.avatar} />}
    </RowFrame>
  );
}

/**
 * The title is shown as it comes, for example '2024-03-05' or '2024-03-05 创建'. `headingMark`
 * follows `mark` in the style list, so its height of 12 wins over 3.
 */
export function ScheduleSectionHeader({ title }: { title: string }) {
  return (
    <View style={styles.section}>
      <View style={[commonStyles.row, styles.marked, styles.strip]}>
        <View style={[styles.mark, styles.headingMark]} />
        <Text style={styles.heading}>{title}</Text>
      </View>
      <Divider />
    </View>
  );
}

/**
 * A square of 3 by 3 under a day's heading, and a bar 3 wide and 6 high where the row stands
 * without one.
 */
const Mark = ({ isSection }: Pick<Props, 'isSection'>) => (
  <View style={[styles.mark, !isSection && styles.bar]} />
);

/**
 * The divider lies outside the padded row, so it is not inset by the page margin, and a tap on it
 * counts as a tap on the row.
 */
function RowFrame({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  return (
    <Touchable style={styles.white} onPress={onPress}>
      <View style={[commonStyles.row, styles.row]}>{children}</View>
      <Divider />
    </Touchable>
  );
}

/**
 * Some sizes depend on each other: `underTime` indents by 11, the mark's width of 3 plus the gap
 * of 8 in `marked`, so that the text starts directly below the time. A change to either needs a
 * change there too.
 */
const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  row: { minHeight: 61, gap: 14, paddingHorizontal: pageMargin2, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  marked: { gap: 8 },
  mark: { width: 3, height: 3, backgroundColor: colors.red },
  bar: { height: 6 },
  time: { fontSize: 15, fontWeight: '600', color: colors.ink },
  content: { fontSize: 13, lineHeight: 19, color: colors.secondary },
  underTime: { marginLeft: 11 },
  section: { marginTop: 10, backgroundColor: colors.white },
  strip: { height: 36, paddingHorizontal: pageMargin2 },
  headingMark: { height: 12, borderRadius: 2 },
  heading: { fontSize: 13, fontWeight: '600', color: colors.red },
});
