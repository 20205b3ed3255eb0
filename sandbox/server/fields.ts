import type { HonoRequest } from 'hono';
import qs from 'qs';
import { refuse } from './refuse';

/** A request's query and body together. Every value is text: a list or a record is its JSON text. */
export type Fields = Record<string, string | undefined>;

const parse = (text: string) => qs.parse(text, { arrayLimit: 1000 });

export async function readFields(request: HonoRequest): Promise<Fields> {
  const body = await request.text();
  const isJson = body !== '' && request.header('content-type')?.includes('json');
  const values: object = {
    ...parse(request.url.split('?')[1] ?? ''),
    ...(isJson ? JSON.parse(body) : parse(body)),
  };
  return Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );
}

/** The items of a list field, whether it was sent in brackets or as JSON text. */
export function listOf<Item = string>(field: string | undefined): Item[] {
  return field ? JSON.parse(field) : [];
}

/** The text inside `encryptedData`. The stand-in host's "encryption" is Base64. */
export function decrypt({ encryptedData, key }: Fields) {
  if (!encryptedData || key !== 'sandbox') refuse(400, '数据解密失败');
  return Buffer.from(decodeURIComponent(encryptedData), 'base64').toString();
}
