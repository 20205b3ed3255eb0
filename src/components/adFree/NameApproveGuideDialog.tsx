/*
 * Shows a dialog with a picture, a title, a text and one button. Its holder opens it through the
 * ref, and the shared hook closes it again, either from the frame or on the way to the approval
 * form.
 */
import { StyleSheet } from 'react-native';
import { NameApprovePicture } from '@/assets/manuscript/NameApprovePicture';
import { DialogFrame } from '../dialogs/DialogFrame';
import { colors } from '../styles';
import { Text } from '../widgets/Text';
import { TextButton } from '../widgets/TextButton';
import { useAdFreeDialog, type AdFreeDialogProps } from './useAdFreeDialog';

/** Tells a tattooist what the real-name approval brings, and leads to its form. */
export function NameApproveGuideDialog({ title, content, ref }: AdFreeDialogProps) {
  // The hook owns the visibility, so the holder can't read or set it and has just show to call.
  const { frame, proceed } = useAdFreeDialog(ref, 'NameApprove');
  // The frame's props bring visibility, dimming and the close handler, while the style sets the
  // card's own box.
  return (
    <DialogFrame {...frame} style={styles.card}>
      <NameApprovePicture />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.content}>{content}</Text>
      <TextButton text="前去认证" style={styles.button} onPress={proceed} />
    </DialogFrame>
  );
}

/**
 * The content's line height is nearly twice its font size, which keeps a text with several line
 * breaks readable.
 */
const styles = StyleSheet.create({
  card: { width: 289, alignItems: 'center', paddingTop: 33, paddingBottom: 30, borderRadius: 8 },
  title: { marginTop: 24, fontSize: 18, color: colors.ink, textAlign: 'center' },
  content: {
    marginTop: 10,
    marginHorizontal: 16,
    fontSize: 13,
    lineHeight: 25,
    color: colors.muted,
    textAlign: 'center',
  },
  button: {
    width: 227,
    height: 49,
    marginTop: 22,
    borderRadius: 7,
    fontSize: 15,
    color: colors.white,
    backgroundColor: colors.blue,
  },
});
