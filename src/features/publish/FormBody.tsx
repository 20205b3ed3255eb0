import type { ScrollViewProps } from 'react-native';
import { Body } from '@/components/uiKit';
import { isIOS } from '@/platform/os';

/** The scrolling part of a form. Only on iOS does a drag close the keyboard. */
export function FormBody(props: ScrollViewProps) {
  return <Body keyboardDismissMode={isIOS ? 'on-drag' : 'none'} {...props} />;
}
