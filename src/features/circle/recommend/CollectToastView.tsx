/*
 * Shows a short message beside a yellow star, on a dark panel that leaves the screen behind it
 * undimmed, and reports back when it is dismissed.
 */
import Star from 'lucide-react-native/icons/star';
import { StyleSheet } from 'react-native';
import { TimedToastView } from '@/components/dialogs/TimedToastView';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

type Props = { message?: string; onDismiss: () => unknown };

export function CollectToastView({ message, onDismiss }: Props) {
  // The message alone decides whether the toast exists. The owner must therefore clear it in
  // onDismiss, otherwise this keeps rendering the view.
  if (!message) return null;
  return (
    <TimedToastView time={1000} style={styles.panel} containerStyle={styles.undimmed} onDismiss={onDismiss}>
      <Star size={18} color={colors.yellow} fill={colors.yellow} />
      <Text style={styles.message}>{message}</Text>
    </TimedToastView>
  );
}

const styles = StyleSheet.create({
  undimmed: { backgroundColor: 'transparent' },
  panel: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 14,
    paddingHorizontal: 18,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  message: { fontSize: 14, color: colors.white },
});
