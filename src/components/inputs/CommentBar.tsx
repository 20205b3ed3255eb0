/*
 * Keeps the typed text and the reply name in state and leaves the sending itself to a subclass.
 * Typing goes through `_onChange` into `content`, which the input shows as its value. The send
 * button runs `_sendField`, which checks the text, lowers the keyboard and awaits `_comment`. The
 * override reads `state.content` and calls `_submitSucc` when it has succeeded, which readies the
 * bar for the next comment.
 */
import { createRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { oneAtATime } from '@/app/oneAtATime';
import { toast, toastError } from '@/app/toast';
import { isIOS } from '@/platform/os';
import { ScreenBase } from '../screens/ScreenBase';
import { colors } from '../styles';
import { Input } from '../widgets/Input';
import { TextButton } from '../widgets/TextButton';
import { KeyboardSpacer } from './KeyboardSpacer';
import { replyPlaceholder } from './replyPlaceholder';

interface BarState {
  replyName?: string | null;
  /**
   * Null at the start and again after `_submitSucc`; the field shows null as ''.
   */
  content: string | null;
}

const MAX_LENGTH = 120;
const GROUND = '#202020';

/** A dark one-row comment bar. A subclass sends `state.content` in `_comment`. */
export abstract class CommentBar<
  Props extends object = object,
  State extends object = object,
> extends ScreenBase<never, State, Props, BarState> {
  private readonly field = createRef<Input>();

  async _comment(): Promise<unknown> {
    return undefined;
  }

  /**
   * `_sendField` doesn't call this, so a subclass that leaves it out shows no toast and keeps the
   * reply name for the next comment.
   */
  _submitSucc() {
    toast('发布成功！');
    void this.setAsyncState({ replyName: null, content: null });
  }

  setReplyName(replyName?: string | null) {
    void this.setAsyncState({ replyName });
  }

  inputFocus() {
    this.field.current?.focus();
  }

  inputBlur() {
    this.field.current?.blur();
  }

  override render(): ReactNode {
    return (
      <View>
        <View style={styles.row}>
          <Input
            ref={this.field}
            multiline
            maxLength={MAX_LENGTH}
            value={this.state.content ?? ''}
            placeholder={replyPlaceholder(this.state.replyName)}
            placeholderTextColor="#808080"
            style={[styles.field, isIOS && styles.iosField]}
            onChangeText={this._onChange}
          />
          <TextButton text="发送" style={styles.send} onPress={this._sendField} />
        </View>
        <KeyboardSpacer color={GROUND} />
      </View>
    );
  }

  protected override getBaseState(): BarState {
    return { replyName: null, content: null };
  }

  protected readonly _onChange = (content: string) => void this.setAsyncState({ content });

  private readonly _sendField = oneAtATime(async () => {
    // Null and '' both stop here, before the keyboard is lowered or `_comment` is called.
    if (!this.state.content) return toastError('请输入内容！');
    Keyboard.dismiss();
    this.field.current?.clear();
    // Awaited so that the wrapped action lasts as long as the sending does.
    await this._comment();
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 10, padding: 10, backgroundColor: GROUND },
  field: {
    flex: 1,
    paddingVertical: 7,
    borderRadius: 4,
    fontSize: 13,
    lineHeight: 18,
    color: colors.white,
    backgroundColor: '#404040',
  },
  iosField: { minHeight: 33 },
  send: {
    width: 56,
    height: 33,
    borderRadius: 4,
    fontSize: 14,
    color: colors.white,
    backgroundColor: '#101010',
  },
});
