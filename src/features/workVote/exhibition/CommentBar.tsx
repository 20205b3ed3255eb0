import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { commentAPI } from '@/app/api/comments';
import { passesLogin } from '@/app/loginGate';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { colors, commonStyles } from '@/components/styles';
import { Input, PillButton } from '@/components/uiKit';
import { useReplyField, type CommentBarHandle } from '../components/useReplyField';

interface Props {
  /** The exhibition. */
  _id: string;
  submitSucc: () => unknown;
  ref?: Ref<CommentBarHandle>;
}

export function CommentBar({ _id, submitSucc, ref }: Props) {
  const { draft, inputProps, send } = useReplyField(ref, _id);

  const post = () =>
    send(
      async ({ text, answered }) =>
        passesLogin()
          ? commentAPI({ content: text, feed_id: _id, replyUserId: answered?.userId })
          : undefined,
      submitSucc,
    );

  return (
    <View style={styles.bar}>
      <View style={[commonStyles.row, styles.row]}>
        <Input {...inputProps} style={styles.field} />
        <PillButton
          text="发布"
          height={32}
          color={draft.text ? colors.accent : colors.faint}
          onPress={post}
        />
      </View>
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: colors.line, backgroundColor: colors.white },
  row: { gap: 10, paddingVertical: 8, paddingHorizontal: 12 },
  field: { flex: 1, height: 38, paddingVertical: 9, borderRadius: 6, backgroundColor: colors.ground },
});
