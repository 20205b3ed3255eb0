/*
 * Offers a small menu to delete, edit or refresh a post. The owner opens it through the
 * reference's `toggle` and gets the choice through the callback props. Visibility is kept in here,
 * so the owner is not told when a tap outside closes the menu.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Trash from 'lucide-react-native/icons/trash';
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Overlay } from '@/components/dialogs/Overlay';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { isIOS } from '@/platform/os';

/** What a reference to the menu holds. */
export interface JobManageMenu {
  toggle(): void;
}

interface Props {
  delete?: () => unknown;
  edit?: () => unknown;
  refresh?: () => unknown;
  /** Where the menu sits. */
  menuContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<JobManageMenu>;
}

/**
 * Each `action` is also the name of a prop, and `as const` keeps it a literal so that
 * `actions[action]` type-checks. The order here is the order on screen.
 */
const ROWS = [
  { action: 'delete', text: '删除', Glyph: Trash },
  { action: 'edit', text: '编辑', Glyph: Pencil },
  { action: 'refresh', text: '刷新', Glyph: RefreshCw },
] as const;

/** What a poster can do with their own employment post. */
export function JobManageMenu({ ref, menuContainerStyle, ...actions }: Props) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ toggle: () => setVisible((shown) => !shown) }));

  // Closes the menu before the action runs, so it does not stay over whatever the action opens. A
  // row whose callback is missing just closes it.
  function choose(action?: () => unknown) {
    setVisible(false);
    action?.();
  }

  return (
    <Overlay visible={visible} dim={0} onBackdropPress={() => setVisible(false)}>
      <View role="menu" style={[styles.menu, menuContainerStyle ?? { top: isIOS ? 55 : 35, right: 10 }]}>
        {ROWS.map(({ action, text, Glyph }) => (
          <Touchable
            key={action}
            style={[commonStyles.row, styles.row]}
            onPress={() => choose(actions[action])}
          >
            <Glyph size={15} color={colors.white} />
            <Text style={styles.text}>{text}</Text>
          </Touchable>
        ))}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  menu: { position: 'absolute', paddingVertical: 4, borderRadius: 8, backgroundColor: colors.slate },
  row: { height: 42, gap: 8, paddingHorizontal: 20 },
  text: { fontSize: 14, color: colors.white },
});
