import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, type LayoutChangeEvent, type StyleProp, type TextStyle } from 'react-native';

interface Props {
  /** The line limit; none when missing. */
  numLines?: number;
  /** Called after every layout that cuts the text short. */
  onMutiCallBack?: () => unknown;
  allowFontScaling?: boolean;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A clamped text that tells its owner when there is more. It is laid out whole once, to learn its full height. */
export function MutiRowText({ numLines, onMutiCallBack, allowFontScaling = false, style, children }: Props) {
  const [startedWithLimit] = useState(Boolean(numLines));
  const [fullHeight, setFullHeight] = useState<number>();
  const isMeasuring = startedWithLimit && !fullHeight;

  function compareHeights({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (!numLines) return;
    if (!fullHeight) setFullHeight(layout.height);
    else if (fullHeight > layout.height) onMutiCallBack?.();
  }

  return (
    <Text
      style={[styles.text, style]}
      allowFontScaling={allowFontScaling}
      numberOfLines={isMeasuring ? undefined : numLines}
      onLayout={compareHeights}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 12, color: '#131313' },
});
