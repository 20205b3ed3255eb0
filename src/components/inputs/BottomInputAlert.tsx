import { PureComponent, useEffect, useState } from 'react';
import { StyleSheet, View, type KeyboardTypeOptions } from 'react-native';
import { Overlay } from '../dialogs/Overlay';
import { colors } from '../styles';
import { Input } from '../widgets/Input';
import { TextButton } from '../widgets/TextButton';
import { Composer } from './Composer';
import { KeyboardSpacer } from './KeyboardSpacer';

/** The colours of the button's text, with and without something to send. */
type ButtonColors = { ready: string; empty: string };

type Props<Extent> = {
  visible?: boolean;
  button?: string;
  buttonColors?: ButtonColors;
  /** Goes before the one of `setData`. */
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  /** For a sheet that closes as it sends: a text that `sendAction` answers false for is there again at the next showing here. */
  place?: string;
  /** A tap anywhere but on the field and the button. */
  closeAlert: () => unknown;
  /** Never called with an empty text. The sheet stays open until its owner hides it. */
  sendAction: (content: string, extent: Partial<Extent>) => unknown;
};

type State<Extent> = { placeholderText: string | null; extent: Partial<Extent> };

type InputRowProps = {
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  button: string;
  buttonColors?: ButtonColors;
  place?: string;
  onSend: (content: string) => unknown;
};

const MAX_LENGTH = 500;
const EMPTY = { text: '' };
const ORANGE: ButtonColors = { ready: '#FF501F', empty: '#FFC4A0' };

/** A sheet that takes one text. `Extent` is a record of the owner's that comes back with it. */
export class BottomInputAlert<Extent extends object = object> extends PureComponent<
  Props<Extent>,
  State<Extent>
> {
  override state: State<Extent> = { placeholderText: '说点什么', extent: {} };

  /** Holds until the next call. */
  setData(placeholderText: string | null = null, extent: Partial<Extent> = {}) {
    this.setState({ placeholderText, extent });
  }

  override render() {
    const { visible, button = '发送', placeholder, keyboardType, place, closeAlert, sendAction } = this.props;
    const { placeholderText, extent } = this.state;
    return (
      <Overlay visible={visible} dim={0.3} style={styles.veil} onBackdropPress={closeAlert}>
        <InputRow
          placeholder={placeholder ?? placeholderText ?? undefined}
          keyboardType={keyboardType}
          button={button}
          buttonColors={this.props.buttonColors}
          place={place && `${place} ${JSON.stringify(extent)}`}
          onSend={(content) => sendAction(content, extent)}
        />
        <KeyboardSpacer />
      </Overlay>
    );
  }
}

// It holds the text, which therefore starts empty at each showing.
function InputRow({
  placeholder,
  keyboardType,
  button,
  buttonColors = ORANGE,
  place,
  onSend,
}: InputRowProps) {
  const [{ text: content }, setDraft] = useState(EMPTY);
  const [composer] = useState(() => new Composer(EMPTY, setDraft));
  useEffect(() => (place ? composer.open(place) : undefined), [composer, place]);

  function send() {
    const { text } = composer.draft;
    if (!text) return;
    if (place) void composer.send(async () => (await onSend(text)) !== false);
    else onSend(text);
  }

  return (
    <View style={styles.row}>
      <Input
        multiline
        autoFocus
        maxLength={MAX_LENGTH}
        value={content}
        placeholder={placeholder}
        keyboardType={keyboardType}
        style={styles.field}
        onChangeText={(text) => composer.change({ text })}
      />
      <TextButton
        text={button}
        style={[styles.button, { color: content ? buttonColors.ready : buttonColors.empty }]}
        onPress={send}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { alignItems: 'stretch', justifyContent: 'flex-end' },
  // Taps beside the field fall through to the veil.
  row: { flexDirection: 'row', minHeight: 115, pointerEvents: 'box-none', backgroundColor: colors.white },
  field: {
    flex: 1,
    maxHeight: 160,
    marginVertical: 12,
    marginLeft: 15,
    paddingVertical: 8,
    borderRadius: 6,
    backgroundColor: '#F5F6F6',
  },
  button: { width: 62, height: 115, fontSize: 15, fontWeight: '500' },
});
