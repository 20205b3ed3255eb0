import type { ApiFailure, ApiResponse } from '@/app/http/response';
import { toast } from '@/app/toast';

/** Tells how a captcha request went, and answers whether the captcha is on its way. */
export function announceCaptcha(res: ApiResponse, onFailure?: (res: ApiFailure) => unknown) {
  if (res.isOk) toast('发送成功，请注意查收！');
  else onFailure?.(res);
  return res.isOk;
}
