import { showSystemToast } from '@/platform/native';
import { isIOS } from '@/platform/os';
import { hostModule } from './host/hostModule';
import type { Envelope } from './http/response';

interface ToastOptions {
  /** Picks the success or the failure look on iOS. */
  succ?: boolean;
  /** Accepted for older callers; every toast is native. */
  native?: boolean;
}

export function toast(text: string, { succ = true }: ToastOptions = {}) {
  if (isIOS) hostModule('Toast').show(text, succ);
  else showSystemToast(text);
}

/** Shows the server's message, else `fallback`, unless the HTTP client has already reported the failure. */
export function toastFailure(
  res: { isToast: boolean; data: Envelope },
  fallback?: string,
  options?: ToastOptions,
) {
  const text = res.data.msg || fallback;
  if (text && !res.isToast) toast(text, options);
}

/** Shows the reply's message, also when the HTTP client has reported the failure already. */
export const toastMessage = ({ data }: { data: Envelope }) => toastFailure({ data, isToast: false });
