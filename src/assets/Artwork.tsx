import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

export type PictureProps = {
  size?: number;
  style?: StyleProp<ViewStyle>;
};

type Props = {
  width: number;
  height?: number;
  viewBox: string;
  /** Left out for a picture that only decorates. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The frame of every drawing. A `style` with a size of its own rescales the drawing. */
export function Artwork({ width, height = width, viewBox, label, style, children }: Props) {
  return (
    <View
      accessibilityRole={label ? 'image' : undefined}
      accessibilityLabel={label}
      style={[{ width, height }, style]}
    >
      <Svg width="100%" height="100%" viewBox={viewBox} strokeLinecap="round" strokeLinejoin="round">
        {children}
      </Svg>
    </View>
  );
}
