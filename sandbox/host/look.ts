import { isIphoneX } from '@/components/metrics';
import { isIOS } from '@/platform/os';

/** The colours of the phone's own surfaces. */
export const palette = {
  page: '#f2f2f7',
  surface: '#ffffff',
  text: '#1c1c1e',
  muted: '#8a8a8e',
  line: '#dcdce0',
  action: '#0a7aff',
  danger: '#ff3b30',
  veil: 'rgba(0, 0, 0, 0.4)',
};

/** The room that an iPhone's status bar and home indicator take. */
export function safeArea() {
  if (!isIOS) return { top: 0, bottom: 0 };
  return isIphoneX() ? { top: 44, bottom: 24 } : { top: 20, bottom: 0 };
}
