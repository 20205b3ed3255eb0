import type { TextInputProps } from 'react-native';

// A text area submits only by losing the focus, so the key itself is caught.
export const reportReturnKey = (onReturn: () => void): TextInputProps => ({
  onSubmitEditing: onReturn,
  onKeyPress(event) {
    const { key, isComposing } = event.nativeEvent as { key: string; isComposing?: boolean };
    if (key !== 'Enter' || isComposing) return;
    event.preventDefault();
    onReturn();
  },
});
