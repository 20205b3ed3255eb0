import type { ScrollViewProps } from 'react-native';
import { isIOS } from '@/platform/os';
import { Body } from '../layout/Body';

/** The scrolling part of a form. Only on iOS does a drag close the keyboard. */
export function FormBody(props: ScrollViewProps) {
  return <Body keyboardDismissMode={isIOS ? 'on-drag' : 'none'} {...props} />;
}
