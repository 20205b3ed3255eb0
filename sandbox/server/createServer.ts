/*
 * Builds one world and two endpoint tables over it, lets every feature register its routes, and
 * mounts the tables beside the CDN and the web pages. The world is returned with the app so that
 * callers can inspect the state behind the replies.
 */
import { Hono } from 'hono';
import { createCdn } from '../cdn/createCdn';
import { createPages } from '../pages/createPages';
import { createWorld } from '../seed/createWorld';
import { Endpoints } from './Endpoints';
import { features } from './features/features';

/** All stand-in servers on one origin, over fresh seed data. */
export function createServer(origin: string) {
  const world = createWorld(origin);
  const api = new Endpoints(world);
  const market = new Endpoints(world);
  for (const register of features) register({ api, market, world });

  const app = new Hono();
  for (const [base, endpoints] of Object.entries({ '/api': api, '/market': market })) {
    // The base is cut off before the lookup: /api/new/login is looked up as /new/login.
    app.all(`${base}/*`, (context) => endpoints.answer(context, context.req.path.slice(base.length)));
  }
  app.route('/cdn', createCdn());
  app.route('/web', createPages());
  return { app, world };
}
