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

export const isLocalFailure = ({ status }: ApiFailure) => status === 0;

/** An answer that is known without asking the server. */
export function localSuccess<Payload>(data: Payload): ApiSuccess<Payload> {
  const body = { code: 0, status: 'ok', data };
  return { isOk: true, isToast: false, status: 200, data: body };
}
