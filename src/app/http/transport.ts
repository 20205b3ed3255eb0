import { buildAddress, decodeBody, dropPinyinGaps, encodeForm } from './encoding';
import { NO_NETWORK, TIMED_OUT, type ApiFailure, type ApiResponse } from './response';

export type Method = 'get' | 'post' | 'put' | 'delete';

export interface RequestConfig {
  /** The query. */
  params?: object | null;
  /** The body: a form for POST and PUT, JSON for DELETE. */
  data?: object | null;
  /**
   * For a question that may be asked while nobody waits for it: the caller reports its failures, those of the network too.
   * Any success answers it with yes, so the HTML page of a Wi-Fi login is a no.
   */
  isQuiet?: boolean;
}

export interface HttpRequest extends RequestConfig {
  baseURL: string;
  url: string;
  method: Method;
}

const TIMEOUT_MS = 15_000;

function timeoutResponse(): ApiFailure {
  const data = { code: 408, msg: '请求超时，当前网络不稳定，请检查网络！' };
  return { isOk: false, isToast: true, status: TIMED_OUT, data };
}

export function networkErrorResponse(): ApiFailure {
  const data = { code: 10000, msg: '当前网络不可用，请检查网络！' };
  return { isOk: false, isToast: true, status: NO_NETWORK, data };
}

function bodyOf({ method, data }: HttpRequest) {
  if (method === 'post' || method === 'put') {
    return { headers: { 'Content-Type': 'application/x-www-form-urlencoded' }, body: encodeForm(data) };
  }
  if (method === 'delete' && data) {
    return { headers: { 'Content-Type': 'application/json' }, body: dropPinyinGaps(JSON.stringify(data)) };
  }
  return {};
}

/** One exchange with a server. The time-out covers the reading of the body too. */
export async function send(request: HttpRequest): Promise<ApiResponse> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIMEOUT_MS);
  try {
    const reply = await fetch(buildAddress(request.baseURL, request.url, request.params), {
      method: request.method.toUpperCase(),
      // The session rides on cookies alone.
      credentials: 'include',
      signal: controller.signal,
      ...bodyOf(request),
    });
    const text = await reply.text();
    const data = decodeBody(text);
    // On Android a body that was cut short is handed over as if it were whole.
    if (controller.signal.aborted) return timeoutResponse();
    if (reply.ok && !data) return networkErrorResponse();
    const isOk = reply.ok && !(request.isQuiet && text.trimStart().startsWith('<'));
    return { isOk, isToast: false, status: reply.status, data: data ?? {} };
  } catch {
    return controller.signal.aborted ? timeoutResponse() : networkErrorResponse();
  } finally {
    clearTimeout(timer);
  }
}
