import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { TitleStrip } from '@/components/dialogs/TitleStrip';
import { colors } from '@/components/styles';
import { Input } from '@/components/uiKit';
import { isIOS } from '@/platform/os';

interface Props {
  visible?: boolean;
  /** Fills the field as the dialog opens. */
  score?: string;
  onCancel: () => unknown;
  custom: (text: string) => unknown;
}

function ScoreField({ score = '', onCancel, custom }: Props) {
  const [text, setText] = useState(score);
  return (
    <>
      <Input
        autoFocus
        keyboardType={isIOS ? 'decimal-pad' : 'numeric'}
        placeholder="请输入10.0~100.0之间的数字"
        value={text}
        style={styles.field}
        onChangeText={setText}
      />
      <DialogButtons height={48} onCancel={onCancel} onConfirm={() => custom(text)} />
    </>
  );
}

export function WorkVoteScoreDialog(props: Props) {
  return (
    <DialogFrame visible={props.visible} style={styles.box} onBackKey={props.onCancel}>
      <TitleStrip title="给作品评分" inset={20} />
      <ScoreField {...props} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  // High enough to stay clear of the keyboard.
  box: { width: 300, marginBottom: 160, overflow: 'hidden' },
  field: { height: 46, margin: 20, borderRadius: 6, fontSize: 15, backgroundColor: colors.ground },
});
