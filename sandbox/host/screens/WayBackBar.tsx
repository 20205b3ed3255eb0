import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useHost } from '../HostContext';
import { palette, safeArea } from '../look';

/** Made as pages of a main screen: they have no back arrow, and leave room for a tab bar. */
export const TAB_PAGES = ['Fond', 'TattooistFound'];

/** Takes the tab bar's place under such a page, when the host's menu has opened it. */
export function WayBackBar() {
  const { screens } = useHost().core;
  const { bottom } = safeArea();

  return (
    <Pressable
      accessibilityRole="button"
      style={[styles.bar, { height: 49 + bottom, paddingBottom: bottom }]}
      onPress={() => screens.back()}
    >
      <ChevronLeft size={18} color={palette.text} />
      <Text style={styles.text}>返回宿主入口</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: palette.line,
    backgroundColor: palette.surface,
  },
  text: { fontSize: 14, color: palette.text },
});
