import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { isIOS } from '@/platform/os';

/** For a page with fields: taps get through while the keyboard is up, and on iOS a drag hides it. */
export function FormScroll(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardDismissMode={isIOS ? 'on-drag' : 'none'}
      keyboardShouldPersistTaps="handled"
      {...props}
    />
  );
}
