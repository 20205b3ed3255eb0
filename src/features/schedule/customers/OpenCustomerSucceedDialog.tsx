/*
 * Shows a picture announcing that the service is open. The whole picture is the button: a tap
 * calls `onConfirm`, and what follows, closing included, is up to the owner.
 */
import { StyleSheet } from 'react-native';
import { ServiceOpenedPicture } from '@/assets/schedule/ServiceOpenedPicture';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { Touchable } from '@/components/uiKit';

interface Props {
  visible?: boolean;
  onConfirm: () => unknown;
}

export function OpenCustomerSucceedDialog({ visible, onConfirm }: Props) {
  return (
    <DialogFrame visible={visible} dim={0.6} style={styles.box}>
      <Touchable onPress={onConfirm}>
        <ServiceOpenedPicture />
      </Touchable>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 239 },
});
