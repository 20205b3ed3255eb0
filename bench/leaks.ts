/*
 * Goes through the routes three times on one page and turns what remains into figures. Tracking
 * starts before the first round, while no screen is open. Containers, bus events, host listeners,
 * subscriptions and timers are judged by what is left after the third round, but DOM listeners and
 * the heap by their growth since the first, which also pays for loading shared modules.
 */
import { noneOf, type Figure } from './figures';
import { Probe, type Rig } from './Probe';

// The heap holds code too. Machine code for ever more functions would read as a leak, and dropped bytecode would hide one.
export const STEADY_CODE = '--js-flags=--jitless --no-flush-bytecode';

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;

async function visitAll(probe: Probe) {
  await probe.visitAll();
  await probe.page.evaluate(() => window.bench.rest());
  return { ...(await probe.page.evaluate(() => window.bench.leftovers())), ...(await probe.memory()) };
}

export async function leaks(rig: Rig): Promise<Figure[]> {
  const probe = await Probe.inSandbox(rig);
  await probe.page.evaluate(() => window.bench.trackLeftovers());
  const routes = (await probe.routes()).length;
  const first = await visitAll(probe);
  // Its result is dropped, but a leak adds up over it: one window listener left by every round
  // gives a difference of 2.
  await visitAll(probe);
  const third = await visitAll(probe);

  return [
    { name: `Leaks after ${routes} routes, three times: containers`, value: third.containers, limit: 0 },
    noneOf('  bus events with a handler', third.busEvents),
    { name: '  host listeners', value: third.hostListeners, limit: 0 },
    noneOf('  keyboard, back key, app state and size listeners', third.systemListeners),
    {
      name: '  window and document listeners since the first round',
      value: third.pageListeners - first.pageListeners,
      limit: 0,
    },
    {
      name: '  listeners on any DOM node since the first round',
      value: third.domListeners - first.domListeners,
    },
    noneOf('  timers', third.timers),
    {
      name: '  growth of the heap since the first round',
      value: (third.heap / first.heap - 1) * 100,
      unit: '%',
      limit: 5,
      detail: `${megabytes(first.heap)} to ${megabytes(third.heap)}`,
    },
  ];
}
