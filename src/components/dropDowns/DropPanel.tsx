import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Overlay } from '../dialogs/Overlay';
import { colors } from '../styles';

export interface DropPanelProps {
  visible?: boolean;
  /** The lower edge of the bar that it hangs from, in the view that holds it. */
  top?: number;
  /** Called by a tap on the backdrop. The panel never hides itself. */
  closeAlert: () => unknown;
}

interface Props extends DropPanelProps {
  dim?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A white panel under a filter bar, over the dimmed rest of the screen. The bar stays usable. */
export function DropPanel({ visible, top = 0, closeAlert, dim = 0.3, style, children }: Props) {
  return (
    <Overlay visible={visible} dim={dim} style={[styles.layer, { top }]} onBackdropPress={closeAlert}>
      {/* Where the panel is bare, a tap falls through to the backdrop. */}
      <View testID="drop-panel" pointerEvents="box-none" style={[styles.panel, style]}>
        {children}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'stretch', justifyContent: 'flex-start' },
  panel: {
    maxHeight: '92%',
    overflow: 'hidden',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: colors.white,
  },
});
