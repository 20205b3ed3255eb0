import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { Text } from '../widgets/Text';

interface Props {
  text: string;
  /** Sets only the look: a grey pill is pressed too, so that its form can say what is missing. */
  active: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A form's submit pill, for a header's `renderRightView`. The header takes the press. */
export function BarPill({ text, active, style }: Props) {
  return (
    <View style={[commonStyles.center, styles.pill, active && styles.activePill, style]}>
      <Text style={[styles.text, active && styles.activeText]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: 59,
    height: 26,
    marginHorizontal: pageMargin2,
    borderRadius: 13,
    backgroundColor: '#f4f4f6',
  },
  activePill: { backgroundColor: '#ff501f' },
  text: { fontSize: 13, fontWeight: '600', color: '#5f6571' },
  activeText: { color: colors.white },
});
