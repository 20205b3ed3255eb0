/*
 * Gives the browser's StatusBar a currentHeight getter: 24 on Android, otherwise undefined.
 */
import StatusBar from 'react-native-web/dist/exports/StatusBar';
import { isAndroid } from '../os';

const ANDROID_HEIGHT = 24;

export default Object.defineProperty(StatusBar, 'currentHeight', {
  get: () => (isAndroid ? ANDROID_HEIGHT : undefined),
});
