import { useState } from 'react';
import type { TextInputProps } from 'react-native';

// A text area keeps its height, so it is given that of its text.
export function useGrowingField(text: string, minHeight: number, maxHeight: number): TextInputProps {
  const [contentHeight, setContentHeight] = useState(0);
  return {
    style: { height: text ? Math.min(Math.max(contentHeight, minHeight), maxHeight) : minHeight },
    onContentSizeChange: ({ nativeEvent }) => setContentHeight(nativeEvent.contentSize.height),
  };
}
