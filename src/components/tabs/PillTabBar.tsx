import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles, maxLabelScale, pageMargin2 } from '../styles';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';
import { TabButton } from './TabButton';
import type { TabBarProps } from './TabView';

interface Props extends TabBarProps {
  style?: StyleProp<ViewStyle>;
  pillStyle?: StyleProp<ViewStyle>;
  /** A last pill, which looks like a tab and leads elsewhere. */
  link?: { title: string; onPress: () => unknown };
}

export function PillTabBar({ tabs, activeTab, goToPage, style, pillStyle, link }: Props) {
  return (
    <View accessibilityRole="tablist" style={[commonStyles.row, styles.bar, style]}>
      {tabs.map((title, page) => (
        <TabButton
          key={title}
          title={title}
          active={page === activeTab}
          style={[styles.pill, pillStyle, page === activeTab && styles.activePill]}
          textStyle={[styles.label, page === activeTab && styles.activeLabel]}
          onPress={() => goToPage(page)}
        />
      ))}
      {link && (
        <Touchable style={[commonStyles.center, styles.pill, pillStyle]} onPress={link.onPress}>
          <Text maxFontSizeMultiplier={maxLabelScale} style={styles.label}>
            {link.title}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 48, gap: 10, paddingHorizontal: pageMargin2, backgroundColor: colors.white },
  pill: { height: 28, paddingHorizontal: 16, borderRadius: 14, backgroundColor: colors.ground },
  activePill: { backgroundColor: colors.accentPale },
  label: { fontSize: 13, color: colors.secondary },
  activeLabel: { fontWeight: '600', color: colors.accent },
});
