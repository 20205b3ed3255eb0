import { isIOS } from './os';

export function deviceFacts() {
  return {
    version: '5.8.0',
    bundleId: 'com.quorlin.app',
    model: isIOS ? 'iPhone 13 mini' : 'Pixel 8',
    systemVersion: isIOS ? '17.5' : '14',
  };
}

export function knownDeviceId(): string {
  return isIOS ? '6F1D2C8A-4B7E-4A39-9C05-D3E8B1A7F240' : 'b41e7c09d2a85f36';
}

export async function loadDeviceId(): Promise<string> {
  return knownDeviceId();
}
