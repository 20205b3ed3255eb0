import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { CameraProps, Capture } from './Camera';

/** Only some browsers have it. */
declare const BarcodeDetector:
  (new () => { detect(source: HTMLVideoElement): Promise<{ rawValue: string }[]> }) | undefined;

const SCAN_MS = 250;

const openStream = async () => navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });

const closeStream = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

function takeStill(video: HTMLVideoElement) {
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  return new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg'));
}

/** Without a time slice the recorder hands over all its data at once, when it stops. */
function record(recorder: MediaRecorder) {
  return new Promise<Blob>((resolve) => {
    recorder.addEventListener('dataavailable', ({ data }) => resolve(data));
    recorder.start();
  });
}

/** The browser's own camera, as the camera package cannot record here. Captures last as long as the page. */
export function Camera({ ref, kind, onUnavailable, onCode }: CameraProps) {
  const view = useRef<HTMLVideoElement>(null);
  const recorder = useRef<MediaRecorder>(null);

  const reportUnavailable = useEffectEvent(onUnavailable);
  useEffect(() => {
    const opening = openStream();
    opening.then(
      (stream) => view.current && (view.current.srcObject = stream),
      () => reportUnavailable(),
    );
    return () => void opening.then(closeStream, () => {});
  }, []);

  const scans = onCode !== undefined;
  const reportCode = useEffectEvent((text: string) => onCode?.(text));
  useEffect(() => {
    if (!scans || typeof BarcodeDetector === 'undefined') return;
    const detector = new BarcodeDetector();
    const timer = setInterval(async () => {
      if (!view.current?.videoWidth) return;
      const [code] = await detector.detect(view.current).catch(() => []);
      if (code) reportCode(code.rawValue);
    }, SCAN_MS);
    return () => clearInterval(timer);
  }, [scans]);

  useImperativeHandle(ref, () => ({
    async capture(): Promise<Capture> {
      const video = view.current;
      if (!video?.videoWidth || !(video.srcObject instanceof MediaStream))
        throw new Error('The camera is not ready.');
      const size = { width: video.videoWidth, height: video.videoHeight };
      if (kind === 'video') recorder.current = new MediaRecorder(video.srcObject);
      const file = await (recorder.current ? record(recorder.current) : takeStill(video));
      if (!file?.size) throw new Error('The camera delivered nothing.');
      return { path: URL.createObjectURL(file), ...size };
    },
    stop: () => recorder.current?.stop(),
  }));

  return <video ref={view} autoPlay muted playsInline style={FILL} />;
}

const FILL = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
