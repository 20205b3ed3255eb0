export { act, fireEvent, screen, within } from '@testing-library/react-native/pure';
export { emit, fire, hear } from './events';
export { watchForeground } from './foreground';
export {
  locate,
  longPress,
  press,
  pressAll,
  pressTwice,
  pullToRefresh,
  reachEnd,
  resizeContent,
  scrollTo,
  setKeyboardHeight,
  texts,
  type,
} from './gestures';
export { consoleOutput, hostCalls, lastPush, pushes, shownTab, stack, toasts, usageEvents } from './observe';
export { advance, host, launch, open, server, settle, show } from './session';
export { ORIGIN } from './TestServer';
