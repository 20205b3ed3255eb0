/*
 * Gives the membership dialogs their common frame: a dimmed overlay, a round close icon and a
 * white box for whatever content is passed in. Visibility belongs to the caller, which has to
 * answer `onCancel` by hiding the dialog, since nothing here does so by itself.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/dialogs/Overlay';
import { colors } from '@/components/styles';
import { IconButton } from '@/components/uiKit';

/**
 * The back key is wired to `onCancel` too, so the handler must suit both ways out.
 */
export interface MembershipDialogProps {
  visible?: boolean;
  /** Called by the close icon. */
  onCancel: () => unknown;
}

/** Centres its content on a dim layer, with a close icon over the top right corner. */
export function MembershipOverlayDialog(props: MembershipDialogProps & { children: ReactNode }) {
  return (
    <Overlay visible={props.visible} dim={0.7} onBackKey={props.onCancel}>
      <View role="dialog" testID="dialog" style={styles.dialog}>
        <IconButton
          icon={X}
          label="关闭"
          size={18}
          color={colors.white}
          style={styles.close}
          onPress={props.onCancel}
        />
        <View style={styles.content}>{props.children}</View>
      </View>
    </Overlay>
  );
}

/**
 * The 38 below the dialog equals the close icon's height of 28 plus its margin of 10. That evens
 * out the space above and below the white box, so change the three together.
 */
const styles = StyleSheet.create({
  dialog: { width: 296, marginBottom: 38 },
  close: {
    width: 28,
    height: 28,
    alignSelf: 'flex-end',
    marginBottom: 10,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 14,
  },
  content: { borderRadius: 12, overflow: 'hidden', backgroundColor: colors.white },
});
