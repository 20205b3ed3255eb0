import type { ApiResponse } from './response';

/** Reshapes the payload of a successful reply. A failure and an absent payload pass as they came. */
export async function mapPayload<From, To>(
  request: Promise<ApiResponse<From>>,
  reshape: (payload: From) => To | Promise<To>,
): Promise<ApiResponse<To>> {
  const res = await request;
  if (!res.isOk) return res;
  const payload = res.data.data;
  return { ...res, data: { ...res.data, data: payload ? await reshape(payload) : undefined } };
}
