/*
 * Sends requests for the rest of the app and turns every outcome into a response record. The verbs
 * share one path: add the device's fields, send, apply record changes accepted meanwhile, toast a
 * failure, log. The variants differ only in their base address and in whether they send device
 * fields. Callers check `isOk` instead of catching.
 */
import { settings } from '../settings/settings';
import { toastMessage } from '../toast';
import { deviceParams } from './deviceParams';
import { logExchange } from './exchangeLog';
import type { ApiResponse, Envelope } from './response';
import { awaitReply } from './runningReplies';
import { networkErrorResponse, send, type HttpRequest, type Method, type RequestConfig } from './transport';

/** Every operation resolves to a response record, whatever happened. `url` is a path or a whole address. */
class HttpClient {
  protected readonly baseURL: string = settings.apiUrl;

  get<Payload = unknown, Body = Envelope<Payload>>(url: string, config?: RequestConfig) {
    return this.request<Payload, Body>(url, 'get', config);
  }

  post<Payload = unknown, Body = Envelope<Payload>>(url: string, config?: RequestConfig) {
    return this.request<Payload, Body>(url, 'post', config);
  }

  delete<Payload = unknown, Body = Envelope<Payload>>(url: string, config?: RequestConfig) {
    return this.request<Payload, Body>(url, 'delete', config);
  }

  put<Payload = unknown, Body = Envelope<Payload>>(url: string, config?: RequestConfig) {
    return this.request<Payload, Body>(url, 'put', config);
  }

  protected needDeviceInfo() {
    return true;
  }

  protected async request<Payload, Body>(url: string, method: Method, config?: RequestConfig) {
    // A copy, so that replacing `params` below leaves the caller's config alone.
    const request: HttpRequest = { ...config, url, method, baseURL: this.baseURL };
    // Registered before the first await, so that changes accepted while the location is being
    // fetched reach this reply too.
    const onReply = awaitReply();
    let res: ApiResponse;
    try {
      // The device's fields replace the caller's, `location` included.
      if (this.needDeviceInfo()) request.params = { ...request.params, ...(await deviceParams()) };
      res = await send(request);
    } catch {
      res = networkErrorResponse();
    }
    // Runs after failures as well; otherwise the entry would stay registered and go on collecting
    // changes.
    onReply(res.data);
    // Also tells the caller that the failure is still theirs to report.
    if (config?.isQuiet) res.isToast = false;
    if (res.isToast) toastMessage(res);
    logExchange(request, res.data);
    return res as ApiResponse<Payload, Body>;
  }
}

class MarketHttpClient extends HttpClient {
  protected override readonly baseURL = settings.marketUrl;
}

class PlainHttpClient extends HttpClient {
  /**
   * With no base the address is used exactly as given.
   */
  protected override readonly baseURL = '';

  protected override needDeviceInfo() {
    return false;
  }
}

export const appHttp = new HttpClient();
export const marketHttp = new MarketHttpClient();
/** For whole addresses on other servers, which are told nothing of the device. */
export const nHttp = new PlainHttpClient();
