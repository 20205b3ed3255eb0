import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView>;
}

/** A scrolling column. Dragging it hides the keyboard; taps reach its controls while the keyboard is open. */
export function Body(props: Props) {
  return <ScrollView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled" {...props} />;
}
