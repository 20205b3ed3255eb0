// Stands in for `platform/os`, so that each test can choose its platform.
export let isIOS = true;
export let isAndroid = false;

export function setOS(os: 'ios' | 'android') {
  isIOS = os === 'ios';
  isAndroid = !isIOS;
}
