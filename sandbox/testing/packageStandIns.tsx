// Stand-ins for the packages that need native code.
import 'react-native-gesture-handler/jestSetup';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const screen = () => ({ x: 0, y: 0, width: 375, height: 812 });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: screen,
    measureFirstChildLayout: screen,
    measureItemLayout: () => ({ x: 0, y: 0, width: 100, height: 100 }),
  };
});

// It delivers "/capture-1", "/capture-2" and so on, each 100 ms after its capture has ended.
jest.mock('expo-camera', () => {
  const { Component }: typeof import('react') = require('react');
  class CameraView extends Component<{ onCameraReady: () => void }> {
    captures = 0;
    stopRecording = () => {};
    takePictureAsync = () =>
      new Promise((resolve) => setTimeout(resolve, 100, { uri: `/capture-${++this.captures}` }));
    recordAsync = () =>
      new Promise((resolve) => {
        this.stopRecording = () => resolve(this.takePictureAsync());
      });

    override componentDidMount() {
      this.props.onCameraReady();
    }

    override render() {
      return require('react').createElement('CameraView');
    }
  }
  return { CameraView, useCameraPermissions: jest.fn(() => [{ granted: true }]) };
});

jest.mock('expo-video', () => ({
  useVideoPlayer: (uri: string) => ({ uri, play() {}, pause() {} }),
  VideoView: 'VideoView',
}));

// Every player that was made is in the results of `createAudioPlayer`; a test reports its status through `emit`.
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: jest.fn(() => {
    const player = {
      playing: false,
      emit(_name: string, _status: object) {},
      addListener(_name: string, listener: (status: object) => void) {
        player.emit = (_event, status) => listener(status);
        return { remove() {} };
      },
      seekTo: async () => {},
      replace: jest.fn(),
      play: () => (player.playing = true),
      pause: () => (player.playing = false),
      remove() {},
      release: jest.fn(),
    };
    return player;
  }),
}));

jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: jest.fn(async () => {}),
  deactivateKeepAwake: jest.fn(async () => {}),
}));

jest.mock('react-native-view-shot', () => ({ captureRef: async () => 'file:///snapshot.png' }));

jest.mock('expo-clipboard', () => {
  let held = '';
  return {
    getStringAsync: async () => held,
    setStringAsync: async (text: string) => {
      held = text;
      return true;
    },
  };
});

// The source, as Metro takes it: in the CommonJS build the gestures' callbacks are not made into worklets.
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () =>
  require('react-native-gesture-handler/src/components/ReanimatedSwipeable'),
);

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// React reports an exception thrown while drawing here; as a logged error it fails the test with its stack.
globalThis.reportError = (error) => console.error(error);

// Nothing is laid out in a test, so every view answers the same place.
jest
  .requireActual('@react-native/jest-preset/jest/MockNativeMethods')
  .default.measure.mockImplementation((report: (...frame: number[]) => void) =>
    report(0, 0, 40, 40, 330, 200),
  );
