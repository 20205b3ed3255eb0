import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** A picture component that fills its parent. */
  imageSource: ReactNode;
  children?: ReactNode;
}

/** A column over a picture that is stretched to all four edges. */
export function ImageRoot({ imageSource, children }: Props) {
  return (
    <View style={styles.fill}>
      <View style={StyleSheet.absoluteFill}>{imageSource}</View>
      {/* Not flattened, or a phone would mount the screen's body behind the picture. */}
      <View collapsable={false} style={styles.fill}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
