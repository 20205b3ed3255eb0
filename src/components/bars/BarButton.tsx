/*
 * Draws the pressable items of a header, as a text or as an icon, in a box as high as the bar's
 * content. `BackButton` builds on `BarButton` and takes its default action from the screen's own
 * navigation. The headers colour both to suit their theme.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useNav } from '@/app/navigation/ScreenNav';
import { navBarMetrics } from '../metrics';
import { colors, pageMargin, pageMargin2 } from '../styles';
import { IconButton, type Icon } from '../widgets/IconButton';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';
import { LightStatusBar } from './ScreenStatusBar';

export interface BarButtonProps {
  /** The button's text; with `icon`, what a screen reader says. */
  label: string;
  icon?: Icon;
  iconSize?: number;
  color?: string;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  /**
   * Laid over the size and `color`, so a colour in here wins. It has no effect with `icon`.
   */
  textStyle?: StyleProp<TextStyle>;
}

export function BarButton({
  label,
  icon,
  iconSize,
  color = colors.ink,
  onPress,
  style,
  textStyle,
}: BarButtonProps) {
  // Shared by both forms, so they have the same height, margins and press handling.
  const button = { onPress, style: [styles.box, style] };
  if (icon)
    return <IconButton {...button} icon={icon} label={label} size={iconSize} color={color} hitSlop={0} />;
  return (
    <Touchable {...button}>
      <Text style={[styles.text, { color }, textStyle]}>{label}</Text>
    </Touchable>
  );
}

/** The back arrow. It closes the screen unless `onPress` is given. Where it is white, the page is dark up to its edge. */
export function BackButton({ onPress, ...look }: Pick<BarButtonProps, 'onPress' | 'color' | 'style'>) {
  const nav = useNav();
  // A white arrow also turns the status bar's text light. The test is for exactly `colors.white`,
  // which is what `barInk` returns for the "black" theme; another light colour leaves the status
  // bar as it is.
  return (
    <>
      {look.color === colors.white && <LightStatusBar />}
      <BarButton {...look} label="返回" icon={ChevronLeft} iconSize={26} onPress={onPress ?? nav.close} />
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    height: navBarMetrics.height,
    justifyContent: 'center',
    paddingLeft: pageMargin,
    paddingRight: pageMargin2,
  },
  text: { fontSize: 15 },
});
