import type { TextInputProps } from 'react-native';

/** Properties of a multi-line field that grows with its text. A phone does that itself, but for a fixed height. */
export const useGrowingField = (_text: string, minHeight: number, maxHeight: number): TextInputProps => ({
  style: { minHeight, maxHeight },
});
