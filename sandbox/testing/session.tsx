import { render, screen } from '@testing-library/react-native/pure';
import { Profiler, type ReactElement } from 'react';
import { Platform, View } from 'react-native';
import type { Destinations } from '@/app/navigation/routeParams';
import { ScreenNav, ScreenNavContext } from '@/app/navigation/ScreenNav';
import type { UserInfo } from '@/app/records/user';
import type { AppState } from '@/app/store/appState';
import { start } from '@/entry/start';
import { setEmbedder } from '@/platform/embedder';
import { exampleOf } from '../examples/examples';
import { createHost, type StandInHost } from '../host/createHost';
import { HostContext } from '../host/HostContext';
import { HostView } from '../host/HostView';
import { hostStateFor } from '../seed/hostState';
import { personas, type SandboxUser } from '../seed/personas';
import { setOS } from './os';
import { ORIGIN, TestServer } from './TestServer';

export interface LaunchOptions {
  platform?: 'ios' | 'android';
  user?: SandboxUser;
  /** Laid over the user's record in the host's state. */
  userInfo?: UserInfo;
  /** Laid over the host's state. */
  app?: AppState;
}

/** This test's servers. */
export let server: TestServer;
/** This test's host. `launch` makes a new one, so give it answers after that. */
export let host: StandInHost;

let launched = false;
let commits = 0;
let shownNav = new ScreenNav();

const defaultPlatform = () => (Platform.OS === 'android' ? 'android' : 'ios');

const startingStates = new Map<SandboxUser, AppState>();

/** Seeding costs more than most tests, so each user's state is built once. */
function startingState(user: SandboxUser): AppState {
  const state = startingStates.get(user) ?? hostStateFor(user, ORIGIN);
  startingStates.set(user, state);
  return JSON.parse(JSON.stringify(state));
}

function installHost(os: 'ios' | 'android', app: AppState) {
  setOS(os);
  shownNav.setMounted(false);
  shownNav = new ScreenNav();
  host = createHost({ os, origin: ORIGIN, app, clearSession: () => server.signIn() });
  setEmbedder(host.embedder);
}

function phone(content?: ReactElement) {
  return (
    <Profiler id="phone" onRender={() => (commits += 1)}>
      {/* Queries start at the first single root, which must hold what `show` adds later. */}
      <View>
        <HostContext value={host}>{content}</HostContext>
        <HostView host={host} />
      </View>
    </Profiler>
  );
}

/** Fresh servers and an idle host, which is all that a test of a wrapper or an endpoint needs. */
export function resetSession() {
  launched = false;
  server = new TestServer();
  globalThis.fetch = server.fetch;
  installHost(defaultPlatform(), {});
}

export const isLaunched = () => launched;

/** Starts the layer inside a new host, with no screen open. */
export async function launch({
  platform = defaultPlatform(),
  user = 'fan',
  userInfo,
  app,
}: LaunchOptions = {}) {
  if (launched) {
    host.closeAll();
    screen.unmount();
  }
  const state = { ...startingState(user), ...app };
  if (userInfo) state.userInfo = { ...state.userInfo, ...userInfo };
  installHost(platform, state);
  server.signIn(user === 'tourist' ? undefined : personas[user].userId);
  start();
  render(phone());
  launched = true;
  await settle();
}

/** Opens a route on top of the stack, launching first when needed. `user` and `params` default to the route's example. */
export async function open<Name extends keyof Destinations>(
  route: Name,
  options: LaunchOptions & { params?: Destinations[Name] } = {},
) {
  const example = exampleOf(route, ORIGIN);
  const { params = example.params, ...launchOptions } = options;
  if (!launched || Object.keys(launchOptions).length > 0)
    await launch({ user: example.user, ...launchOptions });
  host.open(route, params);
  await settle();
}

/** Draws a component, or a screen that has no route, beneath the host's stack. Called again, it redraws. */
export async function show(
  element: ReactElement,
  { params = {}, ...options }: LaunchOptions & { params?: object } = {},
) {
  if (!launched || Object.keys(options).length > 0) await launch(options);
  if (shownNav.isGone || JSON.stringify(shownNav.params) !== JSON.stringify(params))
    shownNav = new ScreenNav(params);
  screen.rerender(phone(<ScreenNavContext value={shownNav}>{element}</ScreenNavContext>));
  await settle();
}

/** Waits until requests, host calls and drawing have come to rest. The clock stands still, but what the host was asked to open is there. */
export async function settle() {
  const activity = () => commits + host.calls.length + server.sent.length;
  for (let quiet = 0, turn = 0; quiet < 4; turn++) {
    if (turn > 2000) throw new Error('The screen never came to rest.');
    const before = activity();
    await new Promise((resolve) => setImmediate(resolve));
    quiet = server.busy === 0 && activity() === before ? quiet + 1 : 0;
    if (quiet < 4 || !host.core.openings.isWaiting) continue;
    host.core.openings.finish();
    quiet = 0;
  }
}

/** Moves the clock on, in steps small enough for timers that start further timers. */
export async function advance(ms: number) {
  const step = Math.max(50, Math.ceil(ms / 100));
  for (let left = ms; left >= 0; left -= step) {
    jest.advanceTimersByTime(Math.min(step, left));
    await settle();
  }
}
