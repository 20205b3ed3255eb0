import { noneOf, type Figure } from './figures';
import { Probe, type Rig } from './Probe';

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;

async function visitAll(probe: Probe) {
  await probe.page.evaluate(async () => {
    for (const route of window.host.routes) await window.bench.visit(route);
    await window.bench.rest();
  });
  return { ...(await probe.page.evaluate(() => window.bench.leftovers())), ...(await probe.memory()) };
}

export async function leaks(rig: Rig): Promise<Figure[]> {
  const probe = await Probe.inSandbox(rig);
  await probe.page.evaluate(() => window.bench.trackLeftovers());
  const routes = await probe.page.evaluate(() => window.host.routes.length);
  const first = await visitAll(probe);
  await visitAll(probe);
  const third = await visitAll(probe);
  await probe.page.close();

  return [
    { name: `Leaks after ${routes} routes, three times: containers`, value: third.containers, limit: 0 },
    noneOf('  bus events with a handler', third.busEvents),
    { name: '  host listeners', value: third.hostListeners, limit: 0 },
    noneOf('  keyboard, back key, app state and window listeners', third.systemListeners),
    {
      name: '  DOM listeners added since the first round',
      value: third.domListeners - first.domListeners,
      limit: 0,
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
