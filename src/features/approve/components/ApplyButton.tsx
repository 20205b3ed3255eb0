import { StyleSheet, View } from 'react-native';
import { navBarMetrics, windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  text: string;
  /** How far it hovers above the foot. Without it, it rests there on a white ground. */
  bottom?: number;
  onPress: () => unknown;
}

const HEIGHT = (windowWidth * 152) / 748;

/** Floats over the foot of an explanation, as wide as the window. */
export function ApplyButton({ text, bottom, onPress }: Props) {
  return (
    <Touchable
      activeOpacity={0.85}
      style={[styles.area, bottom === undefined ? styles.resting : { bottom }]}
      onPress={onPress}
    >
      <View style={[commonStyles.center, styles.pill]}>
        <Text style={styles.text}>{text}</Text>
      </View>
    </Touchable>
  );
}

/** Ends a page, so that the button never covers its last words. */
export const ApplyButtonRoom = () => <View style={styles.room} />;

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, height: HEIGHT, justifyContent: 'center' },
  resting: {
    bottom: 0,
    height: HEIGHT + navBarMetrics.IphoneXTH,
    paddingBottom: navBarMetrics.IphoneXTH,
    backgroundColor: colors.white,
  },
  pill: {
    height: 48,
    marginHorizontal: 24,
    borderRadius: 24,
    backgroundColor: colors.blue,
    boxShadow: '0 4px 12px rgba(72,136,255,0.4)',
  },
  text: { fontSize: 16, fontWeight: '600', color: colors.white },
  room: { height: HEIGHT + 34 },
});
