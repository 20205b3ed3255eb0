import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet } from 'react-native';
import { colors, commonStyles, layers } from '../styles';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface Props {
  bottom?: number;
  onPress: () => unknown;
}

/** The way to customer service, which clings to the right edge. It stacks among the dialogs in the order in which they are drawn. */
export function ServiceTab({ bottom = 140, onPress }: Props) {
  return (
    <Touchable
      accessibilityLabel="联系客服"
      style={[commonStyles.row, styles.tab, { bottom }]}
      onPress={onPress}
    >
      <Headset size={16} color={colors.white} />
      <Text style={styles.tabText}>客服</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    right: 0,
    zIndex: layers.overlay,
    width: 73,
    height: 34,
    gap: 5,
    paddingLeft: 13,
    borderTopLeftRadius: 17,
    borderBottomLeftRadius: 17,
    backgroundColor: colors.accent,
    boxShadow: '0 2px 6px rgba(0,0,0,0.2)',
  },
  tabText: { fontSize: 13, fontWeight: '600', color: colors.white },
});
