/*
 * Fills `NoteDialog` for sending a card: the receiver on top, a line about the card below, and a
 * note whose text is kept here. What is typed goes into the state and returns as the input's
 * value, so confirming passes on the latest text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, Divider, NameLines, Text } from '@/components/uiKit';
import { NoteDialog } from '../NoteDialog';

interface Props {
  /** The receiver's. */
  avatar?: string;
  nickName?: string;
  /** What is about to be sent. */
  content: string;
  /**
   * Travels with the two handlers in `dialog` to `NoteDialog`, as would any prop added here and
   * not taken out by name.
   */
  confirmText?: string;
  onCancel: () => unknown;
  onConfirm: (note: string) => unknown;
}

/** Draw it only while a card is chosen, so that each card starts with an empty note. */
export function SendCardDialog({ avatar, nickName, content, ...dialog }: Props) {
  // Confirming without typing sends an empty string, not undefined.
  const [value, setValue] = useState('');
  return (
    <NoteDialog
      {...dialog}
      visible
      input={{ value, onChangeText: setValue, placeholder: '给朋友留言', returnKeyType: 'send' }}
    >
      <Text style={styles.title}>发送给：</Text>
      <View style={[commonStyles.row, styles.receiver]}>
        <Avatar diameter={40} source={avatar} />
        <NameLines name={nickName} />
      </View>
      <Divider />
      <Text numberOfLines={2} style={styles.content}>
        {content}
      </Text>
    </NoteDialog>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16, fontWeight: '600', color: colors.ink },
  receiver: { gap: 10 },
  content: { fontSize: 14, lineHeight: 20, color: colors.secondary },
});
