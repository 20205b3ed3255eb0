import type { ApiFailure, ApiResponse } from '@/app/http/response';
import { toast, toastFailure } from '@/app/toast';

const AS_FAILURE = { succ: false };

export const WRONG_CAPTCHA = '验证码不匹配 请重新输入';

/** A failure toast; none for an empty text. */
export function warn(text?: string) {
  if (text) toast(text, AS_FAILURE);
}

/** The server's message as a failure toast, unless the HTTP client has reported the failure. */
export const warnOfFailure = (res: ApiFailure, fallback?: string) => toastFailure(res, fallback, AS_FAILURE);

/** Runs a step that may throw, as the fields' checks do. An error's message is shown, and nothing answered. */
export async function attempt<Result>(step: () => Promise<Result>) {
  try {
    return await step();
  } catch (error) {
    warn(error instanceof Error ? error.message : String(error));
    return undefined;
  }
}

/** Tells how a captcha request went, and answers whether the captcha is on its way. */
export function announceCaptcha(res: ApiResponse, onFailure?: (res: ApiFailure) => unknown) {
  if (res.isOk) toast('发送成功，请注意查收！');
  else onFailure?.(res);
  return res.isOk;
}
