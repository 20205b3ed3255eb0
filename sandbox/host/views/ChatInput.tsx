/*
 * Draws a text field that can also be edited from outside, as a `face` from the caller inserts an
 * emoji or deletes at the cursor. Typing and faces both end in `change`, which stores the draft,
 * redraws the text and reports it. The draft sits in a ref because the cursor moves without a
 * redraw and the next edit needs its latest place. The two exported inputs emit the same event and
 * differ in its content: text with height, or text alone.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import type { ChatInputViewProps } from '@/app/host/views';
import { deleteBackwards, insertEmoji, type Draft } from '@/components/emoji/bracketNames';
import { DELETE_CODE } from '@/components/emoji/emojiNames';
import { useHost } from '../HostContext';

const LINE_HEIGHT = 20;
const PADDING = 8;
/**
 * Longer texts stop adding height: the estimate ends at 5 × 20 + 2 × 8 = 116.
 */
const MAX_LINES = 5;
const TRAILING_CODE = /\/\{\w+\}$/;

interface Props extends ChatInputViewProps {
  onChange: (text: string, height: number) => void;
}

function applyFace({ content, cursorIndex }: Draft, face: string): Draft {
  if (face !== DELETE_CODE) return insertEmoji({ content, cursorIndex }, face);
  // A code right before the cursor goes as a whole: `ab/{six}` with the cursor at 8 leaves `ab`
  // and the cursor at 2. An unchanged length means there was no such code, and `deleteBackwards`
  // takes over.
  const head = content.slice(0, cursorIndex).replace(TRAILING_CODE, '');
  if (head.length === cursorIndex) return deleteBackwards({ content, cursorIndex });
  return { content: head + content.slice(cursorIndex), cursorIndex: head.length };
}

/** An estimate, as the report is due before the text is laid out. A Latin letter is about half a character wide. */
function heightOf(text: string, charactersPerLine: number) {
  const widthOf = (line: string) => line.length - (line.match(/[ -~]/g)?.length ?? 0) * 0.45;
  // A row holds (280 − 16) / 15 = 17.6 characters at the default width and size, so 18 Chinese
  // ones take two rows. An empty line has width 0, and `|| 1` still gives it a row.
  const lines = text
    .split('\n')
    .reduce((sum, line) => sum + (Math.ceil(widthOf(line) / charactersPerLine) || 1), 0);
  return Math.min(lines, MAX_LINES) * LINE_HEIGHT + 2 * PADDING;
}

function EmojiTextInput({ style, contentStyle = {}, data, onChange }: Props) {
  const { placeholder, showKeyboard, hideKeyboard, keepChange, face } = data;
  const { fontSize = 15, backgroundColor, placeholderTextColor = '#b8b8b8' } = contentStyle;
  const input = useRef<TextInput>(null);
  const draft = useRef<Draft>({ content: '', cursorIndex: 0 });
  const [text, setText] = useState('');
  // Held only after an edit by `face`, which would otherwise send the cursor to the end.
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  const [width, setWidth] = useState(280);
  // Read once, at the first render. If the caller later grows the view to a reported height, that
  // height does not become the new floor, and the field can shrink again.
  const [minHeight] = useState(Number(StyleSheet.flatten(style)?.height ?? contentStyle.height ?? 0));

  function change(next: Draft) {
    draft.current = next;
    setText(next.content);
    onChange(next.content, Math.max(minHeight, heightOf(next.content, (width - 2 * PADDING) / fontSize)));
  }

  /** What stood behind the cursor still does. */
  function type(content: string) {
    // With `好|看` the tail is `看`; typing up to `好的看` keeps it, so the cursor is 3 − 1 = 2. When
    // the tail itself changed, the cursor is taken to be at the end.
    const tail = draft.current.content.slice(draft.current.cursorIndex);
    change({ content, cursorIndex: content.length - (content.endsWith(tail) ? tail.length : 0) });
  }

  const takeFace = useEffectEvent((code: string) => {
    const next = applyFace(draft.current, code);
    change(next);
    setSelection({ start: next.cursorIndex, end: next.cursorIndex });
  });
  useEffect(() => {
    if (face) takeFace(face);
  }, [face]);

  // `keepChange` is not read, but a change in it repeats the focus or blur while both flags stay
  // the same. Showing wins if both are set.
  useEffect(() => {
    if (showKeyboard) input.current?.focus();
    else if (hideKeyboard) input.current?.blur();
  }, [showKeyboard, hideKeyboard, keepChange]);

  return (
    <View
      style={[{ height: contentStyle.height }, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <TextInput
        ref={input}
        multiline
        value={text}
        selection={selection}
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor}
        onChangeText={type}
        onSelectionChange={({ nativeEvent }) => {
          draft.current.cursorIndex = nativeEvent.selection.start;
          // Lets go of the held selection once the field has reported one; kept any longer, it
          // would pin the cursor against the user's own moves.
          setSelection(undefined);
        }}
        style={[styles.input, { fontSize, backgroundColor }]}
      />
    </View>
  );
}

export function ChatInput(props: ChatInputViewProps) {
  const host = useHost();
  const report = (text: string, height: number) => host.emit('ChatInputContentChange', `${text}##${height}`);
  return <EmojiTextInput {...props} onChange={report} />;
}

export function PublishFeedInput(props: ChatInputViewProps) {
  const host = useHost();
  return <EmojiTextInput {...props} onChange={(text) => host.emit('ChatInputContentChange', text)} />;
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    padding: PADDING,
    lineHeight: LINE_HEIGHT,
    color: '#222',
  },
});
