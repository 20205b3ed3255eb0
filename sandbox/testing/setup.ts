import { format } from 'node:util';
import AsyncStorage from '@react-native-async-storage/async-storage';
import '@testing-library/react-native/build/matchers/extend-expect';
import { cleanupAsync } from '@testing-library/react-native/pure';
import { Dimensions, StatusBar } from 'react-native';
import { appGlobals } from '@/app/globals';
import { stopHearing } from './events';
import { badTexts, consoleOutput } from './observe';
import { host, isLaunched, resetSession, server } from './session';

const WINDOW = { width: 375, height: 812, scale: 2, fontScale: 1 };
Dimensions.set({ window: WINDOW, screen: WINDOW });

// Tests on Android run on React Native's iOS build too, which would warn of it.
StatusBar.setBackgroundColor = () => {};

// Tests wait with `settle`, and React schedules its work as it does on a device.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

console.log = (...parts) => void consoleOutput.logs.push(parts);
console.error = console.warn = (...parts) => void consoleOutput.errors.push(format(...parts));

resetSession();

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'clearImmediate', 'nextTick', 'queueMicrotask'] });
  consoleOutput.logs.length = 0;
  resetSession();
  appGlobals();
  await AsyncStorage.clear();
});

afterEach(async () => {
  const faults = isLaunched() ? badTexts() : [];
  stopHearing();
  host.closeAll();
  await cleanupAsync();
  jest.clearAllTimers();
  faults.push(
    ...consoleOutput.errors.splice(0),
    ...server.unknownPaths.map((path) => `Unknown path: ${path}`),
  );
  if (faults.length > 0) throw new Error([...new Set(faults)].join('\n'));
});
