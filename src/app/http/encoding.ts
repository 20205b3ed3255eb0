import { stringify } from 'qs';
import { isRecord, parseJson } from '../json';
import type { Envelope } from './response';

/**
 * Drops what an iPhone sets between the syllables of pinyin while no words are chosen for it. The user may have finished
 * all the same, and never sees it.
 */
export const dropPinyinGaps = (text: string) => text.replaceAll('\u2006', '');

/** The same in a query or a form. There are servers that expect a text encoded twice. */
const dropEncodedGaps = (pairs: string) => pairs.replace(/%(?:25)?E2%(?:25)?80%(?:25)?86/g, '');

/** Absent fields are left out, null goes as the bare name, and a list as one `name[]` pair for each element. */
export function encodeForm(fields?: object | null): string {
  return dropEncodedGaps(stringify(fields, { arrayFormat: 'brackets', strictNullHandling: true }));
}

const asText = (value: object | string | number | boolean) =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

/**
 * As a form, except that null is left out too and a record goes as JSON text. Being flat, it can do without `qs`,
 * which would load some forty modules for the request that every start makes.
 */
function encodeQuery(fields?: object | null): string {
  const pairs = Object.entries(fields ?? {})
    .flatMap(([name, value]) =>
      Array.isArray(value) ? value.map((item) => [`${name}[]`, item]) : [[name, value]],
    )
    .filter(([, value]) => value != null)
    .map(([name, value]) => [name, asText(value)]);
  // A plus stands for a space only to servers that read the query as a form.
  return dropEncodedGaps(new URLSearchParams(pairs).toString().replaceAll('+', '%20'));
}

/** `url` is a whole address, or a path under `baseURL` with or without its leading slash. */
export function buildAddress(baseURL: string, url: string, params?: object | null): string {
  const address = !baseURL || /^https?:\/\//i.test(url) ? url : `${baseURL}/${url.replace(/^\/+/, '')}`;
  const query = encodeQuery(params);
  if (!query) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
}

// Nothing but nulls has no positions worth keeping, and is most likely a page of deleted records.
const holdsRecords = (list: unknown[]) => list.some(isRecord) || list.every((item) => item === null);

const sentLengths = new WeakMap<unknown[], number>();

/** How many entries the server sent in a list, those that were null included. */
export const sentLength = (list: unknown[]) => sentLengths.get(list) ?? list.length;

function dropNulls(list: unknown[]) {
  sentLengths.set(list, list.length);
  for (let at = list.lastIndexOf(null); at >= 0; at = list.lastIndexOf(null)) list.splice(at, 1);
}

/** Sent as numbers or as text. An empty text is none. */
const CODES = ['companyRole', 'companyActivity'];

const readCode = (value: unknown) =>
  typeof value === 'string' && /^\d*$/.test(value) ? (value ? Number(value) : undefined) : value;

/**
 * Turns the null members of freshly parsed JSON into undefined ones, in place, so that default values apply to them, and
 * its codes into numbers.
 * The keys stay: a user with a `gender` key of any value has chosen one. A list of records loses its null entries;
 * a list of plain values keeps its positions.
 */
export function blankNulls<Value>(parsed: Value): Value {
  if (Array.isArray(parsed)) {
    parsed.forEach(blankNulls);
    if (holdsRecords(parsed)) dropNulls(parsed);
  } else if (isRecord(parsed)) {
    const record: Record<string, unknown> = parsed;
    for (const name of Object.keys(record)) {
      const value = CODES.includes(name) ? readCode(record[name]) : record[name];
      record[name] = blankNulls(value) ?? undefined;
    }
  }
  return parsed;
}

/** A record, even for a gateway's HTML page, with no null field at any depth. Nothing for a record that breaks off. */
export function decodeBody(text: string): Envelope | undefined {
  const body = parseJson(text);
  if (body === undefined && text.trimStart().startsWith('{')) return undefined;
  return isRecord(body) ? blankNulls(body) : {};
}
