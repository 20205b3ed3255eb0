import Headset from 'lucide-react-native/icons/headset';
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { gold } from '@/assets/workVote/contestColors';
import { ServiceMark } from '@/assets/workVote/marks';
import { colors, commonStyles, layers } from '@/components/styles';
import { KeFuWxDialog, Text, Touchable } from '@/components/uiKit';

export interface ContestServiceHandle {
  open(): void;
}

interface Props {
  /** A round button in the corner, a tab at the right edge, or the dialog alone. */
  button?: 'round' | 'tab' | 'none';
  bottom?: number;
  /** Keeps the button usable over the overlays that are drawn before it. */
  overOverlays?: boolean;
  ref?: Ref<ContestServiceHandle>;
}

/** What a scrolling page leaves free at its end, so that nothing stays under the round button. */
export const SERVICE_CLEARANCE = 95;

const DIALOG_LAYER = 1001;

/** The way to the contest's customer service, for a screen's float views. */
export function ContestService({ button = 'round', bottom, overOverlays, ref }: Props) {
  const [visible, setVisible] = useState(false);
  const open = () => setVisible(true);
  useImperativeHandle(ref, () => ({ open }));

  const zIndex = overOverlays ? layers.overlay : layers.floatingBar;
  return (
    <>
      {button === 'round' && (
        <Touchable
          accessibilityLabel="联系客服"
          style={[styles.round, { bottom: bottom ?? 25, zIndex }]}
          onPress={open}
        >
          <ServiceMark />
        </Touchable>
      )}
      {button === 'tab' && (
        <Touchable style={[commonStyles.row, styles.tab, { bottom: bottom ?? 119, zIndex }]} onPress={open}>
          <Headset size={14} color={gold.main} />
          <Text style={styles.tabText}>联系官方</Text>
        </Touchable>
      )}
      <KeFuWxDialog visible={visible} zIndex={DIALOG_LAYER} onCancel={() => setVisible(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  round: { position: 'absolute', right: 5 },
  tab: {
    position: 'absolute',
    right: 0,
    height: 32,
    gap: 4,
    paddingLeft: 12,
    paddingRight: 8,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: colors.ink,
    boxShadow: '0 2px 6px rgba(0,0,0,0.3)',
  },
  tabText: { fontSize: 12, color: gold.light },
});
