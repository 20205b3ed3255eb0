/*
 * Fills the space of an absent picture with a pale owl on a plain ground, at whatever size the
 * caller's style gives.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

import { OwlFace } from '../brand/OwlFace';
import { palette } from '../palette';

type Props = {
  /** Gives the size and the corners. */
  style?: StyleProp<ViewStyle>;
};

export function PicturePlaceholder({ style }: Props) {
  // The drawing takes all of the View, which has no size of its own. The view box runs from -48 to
  // 112, so its centre is 32, 32, and the owl keeps a wide margin.
  return (
    <View accessibilityRole="image" accessibilityLabel="暂无图片" style={[styles.ground, style]}>
      <Svg width="100%" height="100%" viewBox="-48 -48 160 160">
        <OwlFace feathers={palette.mist} eyes={palette.ground} beak={palette.ground} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: palette.ground, overflow: 'hidden' },
});
