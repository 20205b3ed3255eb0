import { useImperativeHandle, useState, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  RCTChatInputView,
  RCTPublishFeedChatInputView,
  type ChatInputData,
  type ChatInputViewProps,
} from '@/app/host/views';
import { isAndroid } from '@/platform/os';
import { useHostEvent, useLifetime } from '../hooks';
import { keyboardShowEvent, useKeyboardEvent } from './keyboard';
import { readInputReport } from './readInputReport';

/** What a reference to a `HostTextInput` holds. */
export interface HostTextInput {
  showKeyboard(): void;
  hideKeyboard(): void;
  /** Takes what an emoji panel reports: an emoji's code, or the delete key's. */
  insert(code: string): void;
  clear(): void;
}

type Props = {
  ref?: Ref<HostTextInput>;
  placeholder: string;
  height: number;
  /** Follows the height that the host reports. */
  grows?: boolean;
  autoFocus?: boolean;
  /** For the publish forms, which have a view of their own on Android. */
  publish?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: ChatInputViewProps['contentStyle'];
  /** Gets the whole text, with emoji in the form that the host gives them. */
  onChangeText: (text: string) => unknown;
  onKeyboardShow?: () => unknown;
  onKeyboardHide?: () => unknown;
};

/** Long enough that raising and lowering the flag do not reach the host as one update. */
const CLEAR_PULSE_MS = 50;

/**
 * The host's text input with emoji. The host keeps the text, takes its orders as properties and reports by an event
 * that names no sender: every mounted input hears every report.
 */
export function HostTextInput(props: Props) {
  const { ref, placeholder, grows, autoFocus = false, publish, style, contentStyle } = props;
  const lifetime = useLifetime();
  const [reportedHeight, setReportedHeight] = useState<number>();
  const [orders, setOrders] = useState({
    showKeyboard: autoFocus,
    hideKeyboard: false,
    face: '',
    keepChange: 0,
  });
  const [isClearing, setClearing] = useState(false);
  const isAndroidPublishView = publish && isAndroid;

  useImperativeHandle(ref, () => {
    const orderKeyboard = (show: boolean) =>
      setOrders((held) => ({
        ...held,
        showKeyboard: show,
        hideKeyboard: !show,
        keepChange: held.keepChange + 1,
      }));
    return {
      showKeyboard: () => orderKeyboard(true),
      hideKeyboard: () => orderKeyboard(false),
      insert: (face) => setOrders((held) => (face ? { ...held, face } : held)),
      clear() {
        setClearing(true);
        lifetime.after(CLEAR_PULSE_MS, () => setClearing(false));
      },
    };
  }, [lifetime]);

  useHostEvent('ChatInputContentChange', (report) => {
    const { text, height } = isAndroidPublishView
      ? { text: report, height: undefined }
      : readInputReport(report);
    if (grows && height) setReportedHeight(height);
    // Emptied, so that the same emoji can be ordered again.
    setOrders((held) => ({ ...held, face: '' }));
    props.onChangeText(text);
  });
  useKeyboardEvent(keyboardShowEvent(), () => props.onKeyboardShow?.());
  useKeyboardEvent('keyboardDidHide', () => props.onKeyboardHide?.());

  const height = reportedHeight ?? props.height;
  const data: ChatInputData = { placeholder, ...orders, ...(isClearing && { clear: true }) };
  if (isAndroidPublishView) return <RCTPublishFeedChatInputView style={[style, { height }]} data={data} />;
  return (
    <RCTChatInputView style={[style, { height }]} contentStyle={{ height, ...contentStyle }} data={data} />
  );
}
