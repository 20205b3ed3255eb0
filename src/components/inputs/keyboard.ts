import { useEffect, useEffectEvent, useState, type RefObject } from 'react';
import {
  Keyboard,
  type KeyboardEventListener,
  type KeyboardEventName,
  type KeyboardMetrics,
} from 'react-native';
import { addClosedKeyboardListener } from '@/platform/closedKeyboard';
import { isIOS } from '@/platform/os';
import type { Input } from '../widgets/Input';

/** Android has no "will" events. */
export const keyboardShowEvent = (): KeyboardEventName => (isIOS ? 'keyboardWillShow' : 'keyboardDidShow');

/** The top edge of a toolbar over Android's keyboard. On iOS a `KeyboardSpacer` lifts the toolbar. */
export const topOverKeyboard = ({ screenY }: KeyboardMetrics) => screenY - 90;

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

/** The field loses the focus when Android's back key closes the keyboard: otherwise a later `focus` would do nothing. */
export function useBlurWithKeyboard(field: RefObject<Input | null>) {
  useEffect(() => addClosedKeyboardListener(() => field.current?.blur()), [field]);
}
