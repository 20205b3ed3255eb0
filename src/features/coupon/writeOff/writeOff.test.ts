/*
 * Follows a code from the scanner page through the event to the write-off request and the page
 * after it. The camera is played by calling the handler on the mounted `CameraView`, while the
 * requests, the route stack and the toasts show the outcome.
 */
import { CameraView } from 'expo-camera';
import {
  consoleOutput,
  hear,
  open,
  press,
  pressAll,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const WRITE_OFF = 'POST /new/companyActivity/writeOffDiscount';

/**
 * Takes the handler once and calls it for all the codes before anything can settle, as a camera
 * does that reports faster than the page closes. It needs the scanning view to be mounted, since
 * `UNSAFE_getByType` throws otherwise.
 */
async function cameraSees(...codes: string[]) {
  const { onBarcodeScanned } = screen.UNSAFE_getByType(CameraView).props;
  for (const data of codes) onBarcodeScanned({ data });
  await settle();
}

// Opens both pages that can ask for a scan, so a handler that ignored `from` would add a second
// request.
test('a scanned code is written off once, by the page that asked, and stays out of the log', async () => {
  await open('RNMine', { user: 'owner' });
  await open('Enrollment');
  await press('扫码核销');
  await cameraSees('12345678', '12345678', '58201946');
  expect(server.bodies(WRITE_OFF)).toEqual([{ number: '12345678' }]);
  expect(stack()).toEqual(['RNMine', 'Enrollment', 'Verification']);
  expect(texts()).toContain('满3000减300');
  expect(JSON.stringify(consoleOutput.logs)).toMatch(/"number":"\*+".*"QR_code":"\*+"/);
  expect(JSON.stringify(consoleOutput.logs)).not.toContain('12345678');
});

// The first 确定 meets an empty field and must leave the page open, or the typing after it would
// find no field.
test('an empty typed code uses nothing up, and a typed one outlasts the camera and goes out with its blanks', async () => {
  await open('Enrollment');
  await pressAll('扫码核销', '手动输入', '确定');
  await type('券码', '1234  5678');
  await pressAll('切换扫码', '手动输入', '确定');
  expect(server.bodies(WRITE_OFF)).toEqual([{ number: '1234  5678' }]);
  expect([toasts(), stack()]).toEqual([['请输入代金券或折扣券', '优惠券不存在'], ['Enrollment']]);
  expect(texts()).not.toContain('正在核销');
});

test('an empty report of the camera names no page', async () => {
  const results = hear('ScanResults');
  await open('CodeScanning');
  await cameraSees('');
  expect(results.mock.calls).toEqual([[{ data: null }]]);
});
