/*
 * Shows the success picture over a dimmed screen and reports when it is dismissed. It holds no
 * state, so the owner must set `visible` to false in `onCancel`.
 */
import { StyleSheet } from 'react-native';
import { ShowSuccessPicture } from '@/assets/publish/ShowSuccessPicture';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { Touchable } from '@/components/uiKit';

interface Props {
  visible?: boolean;
  zIndex?: number;
  /** Called by a tap on the picture, and by no other tap. */
  onCancel: () => unknown;
}

export function FansShowSuccessDialog({ visible, zIndex, onCancel }: Props) {
  // The back key also ends in `onCancel`, like a tap on the picture.
  return (
    <DialogFrame visible={visible} zIndex={zIndex} dim={0.6} style={styles.box} onBackKey={onCancel}>
      <Touchable activeOpacity={0.9} onPress={onCancel}>
        <ShowSuccessPicture />
      </Touchable>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { top: -50, width: 260, alignItems: 'center', paddingVertical: 10 },
});
