import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  RCTChatInputView,
  RCTPublishFeedChatInputView,
  type ChatInputData,
  type ChatInputViewProps,
} from '@/app/host/views';
import { useNav } from '@/app/navigation/ScreenNav';
import { isAndroid } from '@/platform/os';
import { useHostEvent } from '../hooks';
import { keyboardShowEvent, useKeyboardEvent } from './keyboard';
import { readInputReport } from './readInputReport';

/** What a reference to a `HostTextInput` holds. */
export interface HostTextInput {
  showKeyboard(): void;
  hideKeyboard(): void;
  /** Takes what an emoji panel reports: an emoji's code, or the delete key's. */
  insert(code: string): void;
}

type Props = {
  ref?: Ref<HostTextInput>;
  placeholder: string;
  height: number;
  /** Follows the height that the host reports. */
  grows?: boolean;
  autoFocus?: boolean;
  /** It is hidden, to be shown again. */
  isAway?: boolean;
  /** For the publish forms, which have a view of their own on Android. */
  publish?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: ChatInputViewProps['contentStyle'];
  /** Gets the whole text, with emoji in the form that the host gives them. */
  onChangeText: (text: string) => unknown;
  onKeyboardShow?: () => unknown;
  onKeyboardHide?: () => unknown;
};

/** A mark for each input that shows, the latest at the end. */
const shownInputs = new Set<object>();

/** What an input reports as it goes may arrive a little later, and is not for the one beneath. */
const LATE_REPORT_MS = 100;

/**
 * The host's text input with emoji. The host keeps the text, takes its orders as properties and reports by an event
 * that names no sender: only the input shown last takes it.
 */
export function HostTextInput(props: Props) {
  const { ref, placeholder, grows, autoFocus = false, isAway, publish, style, contentStyle } = props;
  const nav = useNav();
  const mark = useRef<object>(undefined);
  const [reportedHeight, setReportedHeight] = useState<number>();
  const [orders, setOrders] = useState({
    showKeyboard: autoFocus,
    hideKeyboard: false,
    face: '',
    keepChange: 0,
  });
  const isAndroidPublishView = publish && isAndroid;

  useImperativeHandle(ref, () => {
    function orderKeyboard(show: boolean) {
      // It would take the keyboard from the page that lies above.
      if (nav.isCovered) return;
      setOrders((held) => ({
        ...held,
        showKeyboard: show,
        hideKeyboard: !show,
        keepChange: held.keepChange + 1,
      }));
    }
    return {
      showKeyboard: () => orderKeyboard(true),
      hideKeyboard: () => orderKeyboard(false),
      insert: (face) => setOrders((held) => (face ? { ...held, face } : held)),
    };
  }, [nav]);

  useEffect(() => {
    if (isAway) return;
    const shown = (mark.current = {});
    shownInputs.add(shown);
    return () => void setTimeout(() => shownInputs.delete(shown), LATE_REPORT_MS);
  }, [isAway]);

  useHostEvent('ChatInputContentChange', (report) => {
    if ([...shownInputs].at(-1) !== mark.current) return;
    const { text, height } = isAndroidPublishView
      ? { text: report, height: undefined }
      : readInputReport(report);
    if (grows && height) setReportedHeight(height);
    // Emptied, so that the same emoji can be ordered again.
    setOrders((held) => ({ ...held, face: '' }));
    props.onChangeText(text);
  });
  useKeyboardEvent(keyboardShowEvent(), () => !isAway && props.onKeyboardShow?.());
  useKeyboardEvent('keyboardDidHide', () => props.onKeyboardHide?.());

  const height = reportedHeight ?? props.height;
  const data: ChatInputData = { placeholder, ...orders };
  if (isAndroidPublishView) return <RCTPublishFeedChatInputView style={[style, { height }]} data={data} />;
  return (
    <RCTChatInputView style={[style, { height }]} contentStyle={{ height, ...contentStyle }} data={data} />
  );
}
