import type { ComponentType } from 'react';
import { colors, commonStyles } from '../styles';
import { Touchable, type TouchableProps } from './Touchable';

/** A glyph of the icon set, or one of our own that takes the same properties. */
export type Icon = ComponentType<{ size?: number; color?: string; fill?: string; strokeWidth?: number }>;

interface Props extends Omit<TouchableProps, 'children' | 'accessibilityLabel'> {
  icon: Icon;
  /** What a screen reader says. */
  label: string;
  size?: number;
  color?: string;
  fill?: string;
  strokeWidth?: number;
}

export function IconButton(props: Props) {
  const {
    icon: Glyph,
    label,
    size = 22,
    color = colors.ink,
    fill = 'none',
    strokeWidth,
    style,
    ...rest
  } = props;
  return (
    <Touchable hitSlop={6} {...rest} accessibilityLabel={label} style={[commonStyles.center, style]}>
      <Glyph size={size} color={color} fill={fill} strokeWidth={strokeWidth} />
    </Touchable>
  );
}
