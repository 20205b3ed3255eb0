import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  visible: boolean;
  title: string;
  content?: string;
  /** In place of `content`. */
  children?: ReactNode;
  buttonText: string;
  onCancel: () => unknown;
}

/** A notice with one button, which dismisses it. */
export function NoticeDialog({ visible, title, content, children, buttonText, onCancel }: Props) {
  return (
    <DialogFrame visible={visible} onBackKey={onCancel}>
      <View style={styles.body}>
        <Text style={styles.title}>{title}</Text>
        {children ?? <Text style={styles.content}>{content}</Text>}
      </View>
      <DialogButtons
        single
        height={48}
        confirmText={buttonText}
        confirmStyle={styles.button}
        onConfirm={onCancel}
      />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 14, paddingVertical: 24, paddingHorizontal: 18 },
  title: { fontSize: 17, fontWeight: 'bold', color: colors.ink },
  content: { fontSize: 14, lineHeight: 23, color: colors.secondary, textAlign: 'center' },
  button: { fontSize: 15, fontWeight: '600', color: colors.accent },
});
