/*
 * Draws the home page's title and its search button in place of a standard navigation bar. A press
 * passes the search ad switch from the app state on to the search page.
 */
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { useAppState } from '@/app/store/useAppState';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import { IconButton, NavBarWithoutBottomLine, Text } from '@/components/uiKit';
import { counted } from '@/app/counted';

export function HomeTopBar() {
  // Until the settings are there, or if they lack this entry, the switch counts as 0.
  const open = useAppState(({ adOnOff }) => adOnOff?.searchAdType?.open ?? 0);
  return (
    <View style={[commonStyles.row, styles.bar]}>
      <Text accessibilityRole="header" style={styles.title}>
        首页
      </Text>
      <IconButton
        icon={Search}
        label="搜索"
        size={18}
        style={styles.search}
        onPress={counted('home_search', () => navigation.push('HomeSearch', { open }))}
      />
    </View>
  );
}

/**
 * Read once when the module loads, so the styles below don't follow a later change.
 */
const { height, newStatusBarHeight } = NavBarWithoutBottomLine;

/**
 * The status bar's height is both added to the bar and used as its top padding, which leaves
 * exactly `height` for the title and the button.
 */
const styles = StyleSheet.create({
  bar: {
    height: newStatusBarHeight + height,
    justifyContent: 'space-between',
    paddingTop: newStatusBarHeight,
    paddingHorizontal: pageMargin2,
    backgroundColor: colors.white,
  },
  title: { fontSize: 22, fontWeight: 'bold', color: colors.ink },
  search: { width: 34, height: 34, borderRadius: 17, backgroundColor: pageBgColor },
});
