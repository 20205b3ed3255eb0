import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DialogButtons } from '../dialogs/DialogButtons';
import { DialogFrame } from '../dialogs/DialogFrame';
import { TitleStrip } from '../dialogs/TitleStrip';
import { colors } from '../styles';
import { Input } from '../widgets/Input';

interface Props {
  visible?: boolean;
  onCancel: () => unknown;
  /** Gets the text as typed, even an empty one. */
  custom: (content: string) => unknown;
}

/** Asks for a tag of the user's own. It never hides itself: its owner clears `visible`. */
export function CustomTagDialog({ visible, onCancel, custom }: Props) {
  const [content, setContent] = useState('');

  function answer(report: () => unknown) {
    report();
    setContent('');
  }

  const cancel = () => answer(onCancel);

  return (
    <DialogFrame visible={visible} style={styles.box} onBackKey={cancel}>
      <TitleStrip title="添加自定义标签" inset={15} />
      <Input
        multiline
        autoFocus
        placeholder={'可填写 "鱼" 等描述性词语'}
        value={content}
        style={styles.input}
        onChangeText={setContent}
      />
      <DialogButtons
        height={44}
        cancelStyle={styles.cancel}
        confirmStyle={styles.confirm}
        onCancel={cancel}
        onConfirm={() => answer(() => custom(content))}
      />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  // Lifted clear of the keyboard.
  box: { marginBottom: 160, overflow: 'hidden' },
  input: { height: 90, padding: 15 },
  cancel: { fontSize: 15, color: colors.muted },
  confirm: { fontSize: 15, color: colors.accent },
});
