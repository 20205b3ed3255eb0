import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../styles';
import { Touchable } from './Touchable';

interface Props {
  value?: boolean;
  /** Gets the opposite of `value`. The switch moves only when the owner passes that back. */
  onChange?: (value: boolean) => unknown;
  /** What is being switched, for screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Laid over the track while the switch is on. */
  color?: StyleProp<ViewStyle>;
}

export const Switch = memo(function Switch({ value = false, onChange, label = '开关', style, color }: Props) {
  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={value}
      activeOpacity={0.9}
      style={[style, styles.track, value && [styles.trackOn, color]]}
      onPress={() => onChange?.(!value)}
    >
      <View style={[styles.knob, value && styles.knobOn]} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  track: { width: 55, height: 30, borderRadius: 15, justifyContent: 'center', backgroundColor: '#ddd' },
  trackOn: { backgroundColor: '#0b0a1d' },
  knob: { width: 26, height: 26, marginLeft: 2, borderRadius: 13, backgroundColor: colors.white },
  knobOn: { marginLeft: 27 },
});
