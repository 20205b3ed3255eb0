/*
 * Draws the fixed parts at the top of the square: the tab strip, the round publish button and the
 * pill that announces unread updates. The button and the pill are absolutely positioned, so they
 * take no room in the layout, and the strip leaves a gap at its right for the button. The two
 * offsets below tie the pieces together across devices. None of them keeps state: the active page,
 * the count and the pill's press handler come in from the parent.
 */
import BellRing from 'lucide-react-native/icons/bell-ring';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet } from 'react-native';
import { UMAnalytics } from '@/app/host/UMAnalytics';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { isIphoneX } from '@/components/metrics';
import { androidNavBarMarginTop, colors, commonStyles } from '@/components/styles';
import { ScrollTabBar, type RenderTab } from '@/components/tabs/ScrollTabBar';
import { TabButton } from '@/components/tabs/TabButton';
import type { TabBarProps } from '@/components/tabs/TabView';
import { Arrow, IconButton, Text, Touchable } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';

const ACTIVE_COLOR = '#ff5200';
/**
 * The button hangs from this offset too: it starts 2 lower and is 28 high, which centres it in the
 * 32-high strip. Without the Android margin the value is 30, or 54 on a notched iPhone.
 */
const BAR_TOP = 30 + (isIphoneX() ? 24 : 0) + (isAndroid ? androidNavBarMarginTop : 0);
/**
 * On an iPhone this leaves 20 below the strip and its margin: 30 + 32 + 8 = 70 against 90, or 94
 * against 114 with a notch.
 */
const PILL_TOP = 70 + (isIphoneX() ? 44 : 20);

const renderTab: RenderTab = (label, page, isActive, goToPage, onLayout) => (
  <TabButton
    title={label}
    active={isActive}
    hitSlop={9}
    textStyle={isActive ? styles.activeLabel : styles.label}
    onPress={() => goToPage(page)}
    onLayout={onLayout}
  />
);

export function SquareTabBar(bar: TabBarProps) {
  return (
    <ScrollTabBar {...bar} renderTab={renderTab} style={styles.bar} tabsContainerStyle={styles.labels} />
  );
}

/**
 * The event is sent before the login check, so it also counts presses that the check stops.
 */
function publish() {
  UMAnalytics.statisticsEvent('square_publish_feed');
  if (passesLogin()) navigation.push('CircleGuide');
}

export function SquarePublishButton() {
  return (
    <IconButton
      icon={Plus}
      label="发布"
      size={18}
      strokeWidth={2.6}
      color={colors.white}
      style={styles.publish}
      onPress={publish}
    />
  );
}

/**
 * The count is printed as it comes, zero included, so the parent decides whether the pill is shown
 * at all.
 */
export function UnreadPill({ count, onPress }: { count: number; onPress: () => unknown }) {
  return (
    <Touchable style={[commonStyles.row, styles.pill]} onPress={onPress}>
      <BellRing size={14} color={colors.white} />
      <Text style={styles.pillText}>{`${count}条动态通知`}</Text>
      <Arrow color={colors.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { height: 32, marginTop: BAR_TOP, marginRight: 44, marginBottom: 8 },
  labels: { justifyContent: 'flex-start', gap: 18, paddingHorizontal: 15 },
  label: { fontSize: 15, color: '#606060' },
  activeLabel: { fontSize: 23, lineHeight: 30, fontWeight: '700', color: ACTIVE_COLOR },
  publish: {
    position: 'absolute',
    top: BAR_TOP + 2,
    right: 15,
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: ACTIVE_COLOR,
  },
  pill: {
    position: 'absolute',
    top: PILL_TOP,
    alignSelf: 'center',
    height: 34,
    gap: 6,
    paddingLeft: 16,
    paddingRight: 10,
    borderRadius: 17,
    backgroundColor: 'rgba(25,26,31,0.9)',
  },
  pillText: { fontSize: 13, color: colors.white },
});
