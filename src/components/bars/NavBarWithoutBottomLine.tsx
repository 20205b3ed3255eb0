/*
 * Reuses `NavBar` with another height and no bottom border, and carries the matching metrics as
 * static fields.
 */
import { StyleSheet } from 'react-native';
import { linelessBarMetrics } from '../metrics';
import { NavBar, type NavBarProps } from './NavBar';

export type NavBarWithoutBottomLineProps = NavBarProps;

function LinelessBar({ style, ...rest }: NavBarWithoutBottomLineProps) {
  // The order matters: this height replaces that of `NavBar`, and the caller's `style` can replace
  // both.
  return <NavBar {...rest} style={[styles.container, style]} />;
}

/** The frame of a header: status-bar inset and 49 for its children. */
export const NavBarWithoutBottomLine = Object.assign(LinelessBar, linelessBarMetrics);

const styles = StyleSheet.create({
  container: { height: linelessBarMetrics.totalHeight, borderBottomWidth: 0 },
});
