import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState, BackHandler, DeviceEventEmitter, Keyboard } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { decodeBody } from '@/app/http/encoding';
import { isRecord } from '@/app/json';
import type { RouteName } from '@/app/navigation/routeParams';
import { store } from '@/app/store/store';
import { routes } from '@/entry/routes';
import { exampleOf } from '../examples/examples';
import { advance, host, launch, open, ORIGIN, server, settle } from '../testing';
import { badTexts, clockTapRivals, consoleOutput, sunkenViews } from '../testing/observe';

/** A good reply in which only ids, records and lists of records have a value, and each such list holds a null. */
function sparse(value: unknown, name = ''): unknown {
  if (/id$/i.test(name)) return value;
  if (Array.isArray(value)) return value.some(isRecord) ? [null, ...value.map((item) => sparse(item))] : null;
  if (!isRecord(value)) return null;
  return Object.fromEntries(Object.entries(value).map(([field, member]) => [field, sparse(member, field)]));
}

const POOR_REPLIES: Record<string, () => () => void> = {
  'status 500': () => server.fail('*'),
  'an HTML 502': () => server.respond('*', () => new Response('<h1>502 Bad Gateway</h1>', { status: 502 })),
  'no network': () => server.goOffline(),
  'no payload': () => server.reply('*'),
  'sparse payloads': () =>
    server.respond('*', async (_request, passOn) => {
      const reply = await passOn();
      const body = decodeBody(await reply.text());
      return Response.json({ ...body, data: sparse(body?.data) }, reply);
    }),
};

const KEYBOARD_EVENTS = ['keyboardWillShow', 'keyboardDidShow', 'keyboardWillHide', 'keyboardDidHide'];
/** Lists and animations finish their last frames within this time, and inputs hear no late report after it. */
const LAST_FRAMES_MS = 100;

let systemListeners = 0;

function countListener() {
  systemListeners += 1;
  return { remove: () => void (systemListeners -= 1) };
}

function attached() {
  return {
    busHandlers: EventBus.heardEvents(),
    containers: store.registeredComponents.size,
    hostListeners: host.listenerCount(),
    keyboardListeners: KEYBOARD_EVENTS.map((name) => DeviceEventEmitter.listenerCount(name)),
    systemListeners,
  };
}

async function visit(route: RouteName, replies: string, stayMs: number) {
  await AsyncStorage.clear();
  await launch({ user: exampleOf(route, ORIGIN).user });
  host.followNavigation = false;
  const before = attached();

  await open(route);
  await advance(stayMs);
  const faults = [...badTexts(), ...sunkenViews(), ...clockTapRivals()];

  host.closeAll();
  await settle();
  await advance(LAST_FRAMES_MS);
  faults.push(...consoleOutput.errors.splice(0));
  expect({ replies, faults, timers: jest.getTimerCount(), ...attached() }).toEqual({
    replies,
    faults: [],
    timers: 0,
    ...before,
  });
}

async function sweep(route: RouteName) {
  await visit(route, 'good', 600);
  if (server.sent.length === 0) return;

  for (const [name, breakServers] of Object.entries(POOR_REPLIES)) {
    const mend = breakServers();
    await visit(route, name, 0);
    mend();
  }
}

/** One for each test file beside this one. With `SWEEP_SHARES=1` the first file holds every route, for use with `-t`. */
const SHARES = Number(process.env.SWEEP_SHARES ?? 6);

/** Declares the tests of one share of the routes. Jest hands whole files to its workers, so each share has its own. */
export function sweepShare(share: number) {
  beforeAll(() => {
    // The keyboard module listens for itself from the moment it is loaded.
    Keyboard.isVisible();
    jest.spyOn(AppState, 'addEventListener').mockImplementation(countListener);
    jest.spyOn(BackHandler, 'addEventListener').mockImplementation(countListener);
  });

  const names = (Object.keys(routes) as RouteName[]).filter((_, index) => index % SHARES === share - 1);
  test.each(names)('%s opens and closes cleanly, whatever the servers answer', sweep);
}
