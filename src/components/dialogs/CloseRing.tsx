import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../styles';
import { IconButton } from '../widgets/IconButton';

interface Props {
  size?: number;
  /** Places it elsewhere than under the card. */
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
}

/** The white close mark of a card that stands free on the dimmed screen. */
export function CloseRing({ size = 34, style = styles.below, onPress }: Props) {
  return (
    <IconButton
      icon={CircleX}
      label="关闭"
      size={size}
      strokeWidth={1.3}
      color={colors.white}
      style={style}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  below: { marginTop: 22 },
});
