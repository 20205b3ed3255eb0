import type { ScrollViewProps } from 'react-native';
import { isIOS } from '@/platform/os';
import { Body } from '../layout/Body';

/** The scrolling part of a form, which can be scrolled clear of the keyboard. Only on iOS does a drag close that. */
export function FormBody(props: ScrollViewProps) {
  return (
    <Body automaticallyAdjustKeyboardInsets keyboardDismissMode={isIOS ? 'on-drag' : 'none'} {...props} />
  );
}
