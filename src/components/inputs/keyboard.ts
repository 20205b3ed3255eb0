import { useEffect, useEffectEvent, useState } from 'react';
import {
  Keyboard,
  type KeyboardEventListener,
  type KeyboardEventName,
  type KeyboardMetrics,
} from 'react-native';
import { isIOS } from '@/platform/os';
import { windowHeight } from '../metrics';

/** Android has no "will" events. */
export const keyboardShowEvent = (): KeyboardEventName => (isIOS ? 'keyboardWillShow' : 'keyboardDidShow');

/** The top edge of a toolbar that stands on the keyboard. */
export const topOverKeyboard = ({ height, screenY }: KeyboardMetrics, headerHeight: number) =>
  isIOS ? windowHeight - height - headerHeight + 30 : screenY - 90;

export function useKeyboardEvent(name: KeyboardEventName, handler: KeyboardEventListener) {
  const onEvent = useEffectEvent(handler);
  useEffect(() => {
    const subscription = Keyboard.addListener(name, (event) => onEvent(event));
    return () => subscription.remove();
  }, [name]);
}

/** 0 while the keyboard is down. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(() => Keyboard.metrics()?.height ?? 0);
  useKeyboardEvent(keyboardShowEvent(), ({ endCoordinates }) => setHeight(endCoordinates.height));
  useKeyboardEvent(isIOS ? 'keyboardWillHide' : 'keyboardDidHide', () => setHeight(0));
  return height;
}
