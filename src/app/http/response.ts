/** The server's reply body. Even a successful reply may come without its payload. */
export interface Envelope<Payload = unknown> {
  code?: number;
  msg?: string;
  data?: Payload;
  /** Added by the paging helpers. */
  hasMore?: boolean;
}

export interface ApiSuccess<Payload = unknown, Body = Envelope<Payload>> {
  /** True for any 2xx reply, whatever its `code`. */
  isOk: true;
  isToast: false;
  status: number;
  data: Body;
}

export interface ApiFailure {
  isOk: false;
  /** The client has already shown the failure. */
  isToast: boolean;
  status: number;
  data: Envelope;
}

/** What every endpoint function answers; none of them rejects. `Body` is for replies with fields beside `data`. */
export type ApiResponse<Payload = unknown, Body = Envelope<Payload>> = ApiSuccess<Payload, Body> | ApiFailure;

/** A failure found before any request was sent. */
export function localFailure(msg?: string): ApiFailure {
  return { isOk: false, isToast: false, status: 0, data: { msg } };
}

/** The status of a request that no server has answered in time, and of one for which there was no network. */
export const TIMED_OUT = 408;
export const NO_NETWORK = 10001;

/** Only the network or a gateway has answered, whatever it says: 502 and 504 are a gateway's own. */
const NOT_THE_SERVERS = [TIMED_OUT, NO_NETWORK, 502, 504];

/**
 * Perhaps only the reply was lost, and the server has done what was asked. A server's own failure comes with its message.
 */
export const isReplyLost = ({ isOk, status, data }: ApiResponse) =>
  !isOk && (NOT_THE_SERVERS.includes(status) || (status >= 500 && !data.msg));

export const isLocalFailure = ({ status }: ApiFailure) => status === 0;

/** An answer that is known without asking the server. */
export function localSuccess<Payload>(data: Payload): ApiSuccess<Payload> {
  const body = { code: 0, status: 'ok', data };
  return { isOk: true, isToast: false, status: 200, data: body };
}
