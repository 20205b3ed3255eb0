import { isIphoneX } from '@/components/metrics';
import { isAndroid } from '@/platform/os';

/** The `pageY` that hangs a pop-up menu under the right button of a screen's header. */
export function detailMenuPageY() {
  if (isAndroid) return 15;
  return isIphoneX() ? 65 : 40;
}
