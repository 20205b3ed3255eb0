import { isRecord, parseJson } from '../json';
import { log } from '../log';
import type { Envelope } from './response';
import type { HttpRequest } from './transport';

const MASK = '******';

const SECRET_FIELD =
  /password|captcha|token|signature|credential|encrypted|openid|^uid$|idcard|bankcard|card(num|id)|phone|mobile|^charge$|^number$|^qr_code$|^realname$|^receiver_name$|^license$|^image(front|back)$|^location$/i;

/** These tell who somebody is. */
const PERSON = ['realName', 'receiver_name', 'idCard', 'cardNum'];

/** Common names that are secrets only beside one of these fields. */
const SECRET_BESIDE = new Map([
  ['key', ['encryptedData']],
  ['name', ['idCard', 'cardNum']],
  ['image', ['idCard']],
  ['place', ['receiver_name']],
  ['address', PERSON],
  ['wx', PERSON],
  ['wxNum', PERSON],
]);

/** These endpoints answer a secret as their whole payload, under field names of another service's choosing. */
const SECRET_PAYLOAD_PATH = /\/(charge|token|signature)$/;

/** A mobile, bank card or identity number that stands in a free text. */
const PRIVATE_NUMBER = /\b(1[3-9]\d{9}|\d{16,19}|\d{17}X)\b/gi;

/** A page of posts runs to thousands of fields. The log shows a sample, so that it costs little to mask. */
const LOGGED_ITEMS = 3;
const LOGGED_CHARACTERS = 2000;

function maskText(text: string): string {
  // Left out whole: a cut could split a number, or JSON text, so that the mask no longer knows it.
  if (text.length > LOGGED_CHARACTERS) return `(${text.length} characters)`;
  const parsed = /^[[{]/.test(text) ? parseJson(text) : undefined;
  return parsed ? JSON.stringify(mask(parsed)) : text.replace(PRIVATE_NUMBER, MASK);
}

function maskList(items: unknown[]): unknown[] {
  const sample = items.slice(0, LOGGED_ITEMS).map(mask);
  return items.length > LOGGED_ITEMS ? [...sample, `(${items.length - LOGGED_ITEMS} more)`] : sample;
}

function mask(value: unknown): unknown {
  if (typeof value === 'string') return maskText(value);
  if (Array.isArray(value)) return maskList(value);
  if (!isRecord(value)) return value;
  const isSecret = (name: string) =>
    SECRET_FIELD.test(name) || SECRET_BESIDE.get(name)?.some((other) => other in value);
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, isSecret(name) ? MASK : mask(field)]),
  );
}

/** Logs copies of the request and of the reply's body, shortened and with every secret masked. */
export function logExchange(request: HttpRequest, body: Envelope) {
  log('=== start ===');
  log(mask(request));
  log('=== res:  ===');
  log(mask(body.data && SECRET_PAYLOAD_PATH.test(request.url) ? { ...body, data: MASK } : body));
  log('=== end   ===');
}
