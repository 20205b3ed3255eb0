import type { TextInputProps } from 'react-native';

/** Makes a multi-line field report its return key in place of typing it, and keep the focus. */
export const reportReturnKey = (onReturn: () => void): TextInputProps => ({
  submitBehavior: 'submit',
  onSubmitEditing: onReturn,
});
