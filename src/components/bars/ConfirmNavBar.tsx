/*
 * Builds a header with a cancel text on the left, which closes the screen, and a confirm text on
 * the right, which is left to the caller. It asks nothing before closing, so unsaved input is the
 * screen's own concern.
 */
import { StyleSheet } from 'react-native';
import { useNav } from '@/app/navigation/ScreenNav';
import { colors, pageMargin2 } from '../styles';
import { Divider } from '../widgets/Divider';
import { BarButton } from './BarButton';
import { BarRow, type BarTheme } from './BarRow';
import { NavBarWithoutBottomLine, type NavBarWithoutBottomLineProps } from './NavBarWithoutBottomLine';

export interface ConfirmNavBarProps extends Omit<NavBarWithoutBottomLineProps, 'children'> {
  title?: string;
  /**
   * Changes only the texts. The frame stays white, so "black" needs a dark background in `style`
   * as well.
   */
  theme?: BarTheme;
  /**
   * Absent or empty, it reads "发布".
   */
  confirmLabel?: string;
  onConfirmPress?: () => unknown;
}

/** The cancel-and-confirm header of forms. */
export function ConfirmNavBar({ title, theme, confirmLabel, onConfirmPress, ...bar }: ConfirmNavBarProps) {
  const nav = useNav();
  // Comes last in both text styles, so white beats the muted and the orange colour. Otherwise it
  // is `false`, which a style array skips.
  const onDark = theme === 'black' && styles.onDark;
  return (
    <NavBarWithoutBottomLine {...bar}>
      <BarRow
        title={title}
        titleStyle={styles.title}
        theme={theme}
        left={
          <BarButton
            label="取消"
            style={styles.cancelBox}
            textStyle={[styles.cancel, onDark]}
            onPress={nav.close}
          />
        }
        right={
          <BarButton
            label={confirmLabel || '发布'}
            textStyle={[styles.confirm, onDark]}
            onPress={onConfirmPress}
          />
        }
      />
      <Divider thickness={0.5} />
    </NavBarWithoutBottomLine>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16 },
  cancelBox: { paddingLeft: pageMargin2 },
  cancel: { fontSize: 13, color: colors.muted },
  confirm: { fontWeight: 'bold', color: '#ff7700' },
  onDark: { color: colors.white },
});
