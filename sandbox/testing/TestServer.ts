import qs from 'qs';
import { SESSION_COOKIE } from '../seed/personas';
import { createServer } from '../server/createServer';

export const ORIGIN = 'http://127.0.0.1';

type Fields = Record<string, unknown>;

export interface SentRequest {
  method: string;
  /** Without the server's prefix ("/api", "/market", "/cdn") and the query. */
  path: string;
  query: Fields;
  /** The form or JSON body. */
  body: Fields;
}

/** A method and a path, such as "GET /new/login", or "*" for every request. */
type Pattern = string;
type Responder = (request: SentRequest, passOn: () => Promise<Response>) => Response | Promise<Response>;

const withoutEndSlash = (text: string) => text.replace(/\/$/, '');
const matches = (pattern: Pattern, { method, path }: SentRequest) =>
  pattern === '*' || withoutEndSlash(pattern) === withoutEndSlash(`${method} ${path}`);

const parseFields = (text: string) => qs.parse(text, { arrayLimit: 1000 });

// React Native's types for FormData hide the standard ones.
const readForm = async (request: Request) =>
  Object.fromEntries((await request.formData()) as unknown as Iterable<[string, unknown]>);

async function describe(request: Request): Promise<SentRequest> {
  const url = new URL(request.url);
  const type = request.headers.get('content-type') ?? '';
  const copy = request.clone();
  let body: Fields;
  if (type.includes('multipart')) body = await readForm(copy);
  else if (type.includes('json')) body = await copy.json();
  else body = parseFields(await copy.text());
  const path = url.pathname.replace(/^\/(api|market|cdn)(?=\/)/, '');
  return { method: request.method, path, query: parseFields(url.search.slice(1)), body };
}

/** The stand-in servers behind `fetch`, in process. A test overrides only the reply that it is about; the latest override wins. */
export class TestServer {
  readonly sent: SentRequest[] = [];
  readonly unknownPaths: string[] = [];
  /** Requests under way, not counting those that a test holds back. */
  busy = 0;

  private built?: ReturnType<typeof createServer>;
  private overrides: { pattern: Pattern; responder: Responder }[] = [];
  private cookies = new Map<string, string>();

  /** The servers' data. */
  get world() {
    return this.servers.world;
  }

  requests(pattern: Pattern): SentRequest[] {
    return this.sent.filter((request) => matches(pattern, request));
  }

  bodies(pattern: Pattern) {
    return this.requests(pattern).map(({ body }) => body);
  }

  /** Answers with a success that carries this payload. Each override answers the function that ends it. */
  reply(
    pattern: Pattern,
    payload?: object | string | number | boolean | null | ((request: SentRequest) => unknown),
  ) {
    return this.respond(pattern, (request) =>
      Response.json({ code: 0, data: typeof payload === 'function' ? payload(request) : payload }),
    );
  }

  fail(
    pattern: Pattern,
    {
      status = 500,
      code = status,
      msg = '服务器开小差了',
    }: { status?: number; code?: number; msg?: string } = {},
  ) {
    return this.respond(pattern, () => Response.json({ code, msg }, { status }));
  }

  goOffline(pattern: Pattern = '*') {
    return this.respond(pattern, () => Promise.reject(new TypeError('Network request failed')));
  }

  /** Holds back the next matching request until the answered function is called. Later ones go through. */
  hold(pattern: Pattern): () => void {
    let release = () => {};
    const released = new Promise<void>((resolve) => (release = resolve));
    const end = this.respond(pattern, async (_request, passOn) => {
      end();
      const response = await passOn();
      this.busy -= 1;
      await released;
      this.busy += 1;
      return response;
    });
    return release;
  }

  respond(pattern: Pattern, responder: Responder): () => void {
    const override = { pattern, responder };
    this.overrides = [override, ...this.overrides];
    return () => void (this.overrides = this.overrides.filter((other) => other !== override));
  }

  signIn(userId?: string) {
    this.cookies.set(SESSION_COOKIE, userId ?? '');
  }

  readonly fetch = (input: RequestInfo | URL, init?: RequestInit) =>
    new Promise<Response>((resolve, reject) => {
      init?.signal?.addEventListener('abort', () => reject(new DOMException('Aborted', 'AbortError')));
      this.busy += 1;
      this.handle(input, init)
        .then(resolve, reject)
        .finally(() => (this.busy -= 1));
    });

  private get servers() {
    return (this.built ??= createServer(ORIGIN));
  }

  private async handle(input: RequestInfo | URL, init?: RequestInit) {
    const request = new Request(input, { ...init, signal: null });
    request.headers.set('cookie', Array.from(this.cookies, (pair) => pair.join('=')).join('; '));
    const sent = await describe(request);
    this.sent.push(sent);

    const responders = this.overrides
      .filter(({ pattern }) => matches(pattern, sent))
      .map(({ responder }) => responder);
    const answerFrom = async (index: number): Promise<Response> =>
      responders[index]?.(sent, () => answerFrom(index + 1)) ?? this.servers.app.fetch(request);
    const response = await answerFrom(0);

    if (response.headers.has('x-unknown-path')) this.unknownPaths.push(`${sent.method} ${sent.path}`);
    for (const cookie of response.headers.getSetCookie()) {
      const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
      this.cookies.set(name, value);
    }
    return response;
  }
}
