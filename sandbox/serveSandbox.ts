import { existsSync } from 'node:fs';
import {
  createServer as createHttpServer,
  request,
  type IncomingMessage,
  type ServerResponse,
} from 'node:http';
import { connect, type AddressInfo } from 'node:net';
import path from 'node:path';
import { once } from 'node:events';
import type { Duplex } from 'node:stream';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { createServer } from './server/createServer';

const LOOPBACK = '127.0.0.1';
const BUILT_PAGES = path.join(__dirname, '../dist/sandbox');
const SERVER_PATH = /^\/(api|market|cdn|web)(\/|\?|$)/;

function builtPages(folder: string) {
  if (!existsSync(folder)) throw new Error('The sandbox is not built yet: run `npm run build` first.');
  const page = serveStatic({ path: path.join(folder, 'index.html') });
  const pages = new Hono().get('/phone', page).use(serveStatic({ root: folder }));
  return getRequestListener(pages.fetch, { overrideGlobalObjects: false });
}

function metroPages(port: number) {
  return (incoming: IncomingMessage, outgoing: ServerResponse) => {
    const { url, method, headers } = incoming;
    // The bundler would take a page's `platform` field for its own, and look for a device bundle.
    const target = url?.replace(/^\/(phone)?\?.*/, '/');
    const forwarded = request({ host: 'localhost', port, path: target, method, headers }, (reply) => {
      outgoing.writeHead(reply.statusCode ?? 502, reply.headers);
      reply.pipe(outgoing);
    });
    forwarded.on('error', () => outgoing.writeHead(503, { refresh: '1' }).end('The bundler is starting…'));
    incoming.pipe(forwarded);
  };
}

/** Fast refresh talks to the bundler over a web socket on the page's own origin. */
function forwardSocket(port: number, incoming: IncomingMessage, socket: Duplex) {
  const headers = Object.entries(incoming.headers).map(([name, value]) => `${name}: ${String(value)}`);
  const metro = connect(port, 'localhost');
  metro.write([`GET ${incoming.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'));
  metro.on('error', () => socket.destroy());
  socket.on('error', () => metro.destroy());
  socket.pipe(metro).pipe(socket);
}

/**
 * Serves the stand-in servers, with fresh data, and the sandbox's pages on one loopback origin.
 * The pages come from `folder` when one is given, else from the bundler on `METRO_PORT` when that is set, else from the build.
 */
export async function serveSandbox(port = 0, folder?: string) {
  const metroPort = folder ? 0 : Number(process.env.METRO_PORT);
  const pages = metroPort ? metroPages(metroPort) : builtPages(folder ?? BUILT_PAGES);
  const http = createHttpServer().listen(port, LOOPBACK);
  await once(http, 'listening');

  const origin = `http://${LOOPBACK}:${(http.address() as AddressInfo).port}`;
  const { app, world } = createServer(origin);
  const servers = getRequestListener(app.fetch, { overrideGlobalObjects: false });
  http.on('request', (incoming, outgoing) =>
    (SERVER_PATH.test(incoming.url ?? '') ? servers : pages)(incoming, outgoing),
  );
  if (metroPort) http.on('upgrade', (incoming, socket) => forwardSocket(metroPort, incoming, socket));

  function close() {
    http.close();
    http.closeAllConnections();
  }

  return { origin, world, close };
}
