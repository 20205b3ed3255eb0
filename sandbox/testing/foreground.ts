import { AppState } from 'react-native';
import { settle } from './session';

/** Call it before anything listens. Its answer leaves the app for `awayMs`, in which no timer runs, and returns. */
export function watchForeground() {
  const listeners = new Set<Parameters<typeof AppState.addEventListener>[1]>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((type, listener) => {
    if (type === 'change') listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  return async (awayMs = 0) => {
    for (const listener of listeners) listener('background');
    jest.setSystemTime(Date.now() + awayMs);
    for (const listener of listeners) listener('active');
    await settle();
  };
}
