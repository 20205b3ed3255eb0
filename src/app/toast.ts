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

/** Says that something worked. For anything else use `toastError`. */
export function toast(text: string, { succ = true }: ToastOptions = {}) {
  if (isIOS) hostModule('Toast').show(text, succ);
  else showSystemToast(text);
}

/** For every failure, refusal and validation message. Nothing shows for an empty text. */
export function toastError(text: string | undefined) {
  if (text) toast(text, { succ: false });
}

export const ACTION_FAILED = '操作失败请重试！！！';

/** A reply that failed. */
type Failure = { status?: number; data: Envelope };

/** Shows the server's message, else `fallback`, unless the HTTP client has already reported the failure. */
export function toastFailure(res: Failure & { isToast: boolean }, fallback?: string) {
  if (!res.isToast) toastMessage(res, fallback);
}

/**
 * The same, also when the HTTP client has reported the failure already. A server may refuse without a word, which shows
 * nothing. A gateway (502 to 504) never has one.
 */
export function toastMessage(
  { status = 0, data }: Failure,
  fallback = status > 500 ? ACTION_FAILED : undefined,
) {
  toastError(data.msg || fallback);
}

/** For an action that has no words of its own. */
export const toastOutcome = (isOk: boolean) => (isOk ? toast('操作成功') : toastError(ACTION_FAILED));
