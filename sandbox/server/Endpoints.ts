import type { Context } from 'hono';
import type { World } from '../seed/createWorld';
import { createCall, type Call } from './Call';
import { readFields } from './fields';
import { Refusal } from './refuse';

/** Returns the reply's payload, nothing for a bare success, or a whole `Response`. */
type Handler = (call: Call) => unknown;

/** What a feature registers its handlers with. */
export interface Backend {
  api: Endpoints;
  market: Endpoints;
  world: World;
}

const endpointName = (method: string, path: string) =>
  `${method} /${path.split('/').filter(Boolean).join('/')}`;

/** The endpoints of one server. Slashes at either end of a path make no difference. */
export class Endpoints {
  private readonly handlers = new Map<string, Handler>();
  private readonly world: World;

  constructor(world: World) {
    this.world = world;
  }

  get(path: string, handler: Handler) {
    this.add('GET', path, handler);
  }

  post(path: string, handler: Handler) {
    this.add('POST', path, handler);
  }

  put(path: string, handler: Handler) {
    this.add('PUT', path, handler);
  }

  delete(path: string, handler: Handler) {
    this.add('DELETE', path, handler);
  }

  /** A pair such as like and unlike: POST switches on, DELETE off. */
  toggle(path: string, handler: (call: Call, on: boolean) => unknown) {
    this.post(path, (call) => handler(call, true));
    this.delete(path, (call) => handler(call, false));
  }

  async answer(context: Context, path: string) {
    const name = endpointName(context.req.method, path);
    const handler = this.handlers.get(name);
    if (!handler)
      return context.json({ code: 404, msg: `未知的接口：${name}` }, 404, { 'x-unknown-path': '1' });

    this.world.reviewDesk.work();
    try {
      const data = await handler(createCall(context, await readFields(context.req), this.world));
      return data instanceof Response ? data : context.json({ code: 0, msg: '操作成功', data });
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return Response.json({ code: error.code, msg: error.message }, { status: error.status });
    }
  }

  private add(method: string, path: string, handler: Handler) {
    const name = endpointName(method, path);
    if (this.handlers.has(name)) throw new Error(`${name} is registered twice`);
    this.handlers.set(name, handler);
  }
}
