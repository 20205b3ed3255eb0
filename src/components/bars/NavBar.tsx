import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { navBarMetrics } from '../metrics';
import { colors, dividerColor, layers } from '../styles';

export interface NavBarProps {
  /** Floats the bar over the top of the screen's content. */
  position?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function Bar({ position, style, children }: NavBarProps) {
  return <View style={[styles.container, position && styles.position, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  container: {
    height: navBarMetrics.totalHeight,
    paddingTop: navBarMetrics.statusBarH,
    borderBottomWidth: 0.3,
    borderBottomColor: dividerColor,
    backgroundColor: colors.white,
  },
  position: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: layers.floatingBar },
});

/** The frame of a header: status-bar inset, 44 for its children and a bottom line. */
export const NavBar = Object.assign(Bar, navBarMetrics, { styles });
