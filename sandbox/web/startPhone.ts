import { start } from '@/entry/start';
import { setEmbedder } from '@/platform/embedder';
import { holdClippedViews } from '@/platform/web/clippedViews';
import { drawListsAsOnDevice } from '@/platform/web/listDrawing';
import { createHost, type StandInHost } from '../host/createHost';
import { hostStateFor } from '../seed/hostState';
import { personas, SESSION_COOKIE, type SandboxUser } from '../seed/personas';
import { listenForBackKey } from './backKey';
import { readPhoneQuery } from './phoneQuery';

declare global {
  interface Window {
    /** Set on `/phone` once the layer has started. */
    host: StandInHost;
  }
}

export function setSession(user: SandboxUser) {
  // A `max-age` of 0 makes the browser delete the cookie, which is how the tourist comes to be
  // signed out. The others get their `userId` as the session.
  const value = user === 'tourist' ? '; max-age=0' : personas[user].userId;
  document.cookie = `${SESSION_COOKIE}=${value}; path=/`;
}

/** Starts the layer inside a stand-in host, as the page's address asks. */
export async function startPhone() {
  const { platform, user, route, params } = readPhoneQuery(new URLSearchParams(location.search));
  const { origin } = location;
  // Comes before the layer starts, so that its first requests already carry the right session.
  setSession(user);

  const host = createHost({
    os: platform,
    origin,
    app: hostStateFor(user, origin),
    // Signing out is the same as becoming the tourist: the cookie is deleted.
    clearSession: () => setSession('tourist'),
  });
  // The embedder must be set before `start()`, as the layer's modules are evaluated on first use
  // and need their host by then.
  setEmbedder(host.embedder);
  drawListsAsOnDevice();
  start();
  await host.ready();

  // Waits for `ready()` above, so the route is opened on a host that has started.
  if (route !== 'none') host.open(route, params);
  listenForBackKey(host);
  holdClippedViews();
  // Set near the very end, so whoever finds `window.host` finds a started one with its route
  // already requested.
  window.host = host;
  return host;
}
