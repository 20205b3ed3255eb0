import { CameraView, useCameraPermissions, type BarcodeSettings } from 'expo-camera';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import { isAndroid } from './os';
import type { MediaKind } from './photoLibrary';

/** A photo or a recording, as a file on the device. */
export interface Capture {
  path: string;
  width?: number;
  height?: number;
}

/** What a reference to a `Camera` holds. */
export interface Camera {
  /** Takes a photo, or records until `stop`. It fails while the camera is not ready. */
  capture(): Promise<Capture>;
  stop(): void;
}

export interface CameraProps {
  ref?: Ref<Camera>;
  kind: MediaKind;
  /** The permission was refused, or there is no camera. */
  onUnavailable: () => void;
  /** Switches scanning on. It gets the text of a QR or bar code again and again while that is in view. */
  onCode?: (text: string) => unknown;
}

/** How much of the zoom's range, 0 to 1, a pinch to twice the distance covers. */
const ZOOM_PER_PINCH = 0.25;

// prettier-ignore
const EVERY_CODE: BarcodeSettings = {
  barcodeTypes: [
    'qr', 'aztec', 'datamatrix', 'pdf417', 'code128', 'code93', 'code39', 'codabar', 'ean13', 'ean8', 'itf14', 'upc_a', 'upc_e',
  ],
};

/** The back camera, without sound, filling its parent. It asks for its permission and focuses by itself. */
export function Camera({ ref, kind, onUnavailable, onCode }: CameraProps) {
  const view = useRef<CameraView>(null);
  const [permission] = useCameraPermissions({ request: true });
  // It asks nobody. The request has no answer at first, even where the camera was allowed long ago.
  const [held] = useCameraPermissions();
  const [isReady, setReady] = useState(false);
  const [zoom, setZoom] = useState(0);

  const isRefused = permission?.granted === false;
  const reportUnavailable = useEffectEvent(onUnavailable);
  useEffect(() => {
    if (isRefused) reportUnavailable();
  }, [isRefused]);

  useImperativeHandle(ref, () => ({
    async capture() {
      if (!isReady) throw new Error('The camera is not ready.');
      const file = await (kind === 'photo' ? view.current?.takePictureAsync() : view.current?.recordAsync());
      if (!file) throw new Error('The camera delivered nothing.');
      const { uri: path, ...details } = file;
      return { path, ...details };
    },
    stop() {
      if (isReady && kind === 'video') view.current?.stopRecording();
    },
  }));

  // An iPhone's question names the purpose itself.
  if (!permission && held?.granted === false && isAndroid) {
    return (
      <View style={styles.purpose}>
        <Text style={styles.title}>请求相机权限</Text>
        <Text style={styles.text}>用于拍摄照片和视频，以及扫描优惠券码</Text>
      </View>
    );
  }
  if (!permission?.granted) return null;

  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onChange(({ scaleChange }) =>
      setZoom((held) => Math.min(1, Math.max(0, held + Math.log2(scaleChange) * ZOOM_PER_PINCH))),
    );

  return (
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <GestureDetector gesture={pinch}>
        <CameraView
          ref={view}
          mute
          animateShutter={false}
          mode={kind === 'photo' ? 'picture' : 'video'}
          facing="back"
          flash="auto"
          mirror={false}
          zoom={zoom}
          style={StyleSheet.absoluteFill}
          onCameraReady={() => setReady(true)}
          barcodeScannerSettings={onCode && EVERY_CODE}
          onBarcodeScanned={onCode && (({ data }) => onCode(data))}
          onMountError={onUnavailable}
        />
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  // Near the top, as the system's question lies over the middle, and above what the screen draws over the camera.
  purpose: { position: 'absolute', zIndex: 1, top: 100, left: 30, right: 30, gap: 8 },
  title: { fontSize: 17, fontWeight: 'bold', color: '#fff' },
  text: { fontSize: 14, lineHeight: 21, color: '#fff' },
});
