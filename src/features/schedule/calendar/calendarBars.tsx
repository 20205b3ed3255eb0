/*
 * Draws the bars around the calendar: the header with the month's title and arrows, the banner for
 * entries without a fixed time, and the footer. Changing the month and starting a new entry go
 * back to the screen through callbacks, since they depend on its state, while the other buttons
 * push their pages themselves.
 */
import AlarmClock from 'lucide-react-native/icons/alarm-clock';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import {
  Arrow,
  CommonWithoutBottomLineNavBar,
  Divider,
  IconButton,
  NavBar,
  Text,
  Touchable,
} from '@/components/uiKit';

interface NavBarProps {
  title: string;
  onPrevious: () => void;
  onNext: () => void;
}

/**
 * The screen passes callbacks that stay the same, so memo redraws the bar only when the title
 * changes, not at every selection or load.
 */
export const CalendarNavBar = memo(function CalendarNavBar({ title, onPrevious, onNext }: NavBarProps) {
  const arrow = { size: 18, color: colors.muted, style: styles.monthArrow };
  return (
    <CommonWithoutBottomLineNavBar back>
      <IconButton {...arrow} icon={ChevronLeft} label="上个月" onPress={onPrevious} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <IconButton {...arrow} icon={ChevronRight} label="下个月" onPress={onNext} />
    </CommonWithoutBottomLineNavBar>
  );
});

/**
 * Doesn't hide itself at 0; the screen leaves it out then.
 */
export function UndatedBanner({ count }: { count: number }) {
  return (
    <Touchable style={[commonStyles.row, styles.banner]} onPress={() => navigation.push('RemindSchedule')}>
      <AlarmClock size={16} color={colors.red} />
      <Text style={styles.bannerText}>{`您有${count}个待定日程`}</Text>
      <Arrow color={colors.red} />
    </Touchable>
  );
}

export function CalendarFooter({ onNew }: { onNew: () => void }) {
  return (
    <View style={styles.footer}>
      <FooterCell text="设置" onPress={() => navigation.push('CalendarSetting')} />
      <Divider vertical color={colors.secondary} style={styles.rule} />
      <FooterCell text="所有日程" onPress={() => navigation.push('AllSchedule')} />
      <FooterCell text="新建日程" style={styles.main} onPress={onNew} />
    </View>
  );
}

/**
 * The caller's style comes last, so it can override the cell's `flex` and lay a colour over the
 * footer's dark ground.
 */
function FooterCell(props: { text: string; style?: StyleProp<ViewStyle>; onPress: () => void }) {
  return (
    <Touchable style={[commonStyles.center, styles.cell, props.style]} onPress={props.onPress}>
      <Text style={styles.cellText}>{props.text}</Text>
    </Touchable>
  );
}

/**
 * The bottom inset is added to both height and padding, which leaves 50 for the text: with an
 * inset of 34 a cell is 84 high. The rule's margin of 15 and height of 20 centre it in those 50.
 * `minWidth` keeps the arrows still while titles are narrower than 100, and `flex: 2` gives the
 * main button about half the row.
 */
const styles = StyleSheet.create({
  monthArrow: { width: 36, height: 44 },
  title: { minWidth: 100, fontSize: 17, fontWeight: '600', color: colors.ink, textAlign: 'center' },
  banner: { height: 45, gap: 8, paddingHorizontal: pageMargin2, backgroundColor: '#fff0ee' },
  bannerText: { flex: 1, fontSize: 13, color: colors.red },
  footer: { flexDirection: 'row', backgroundColor: colors.ink },
  rule: { height: 20, marginTop: 15 },
  cell: { flex: 1, height: 50 + NavBar.IphoneXTH, paddingBottom: NavBar.IphoneXTH },
  main: { flex: 2, backgroundColor: colors.red },
  cellText: { fontSize: 15, color: colors.white },
});
