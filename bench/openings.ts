import { median, type Figure } from './figures';
import { Probe, type Rig } from './Probe';
import { within } from './within';

const RUNS = 7;
/** How many of the slowest routes, and how many around the median, are measured again. */
const SAMPLE = 20;
const NAMED = 5;
const FULL_SPEED = 1;

async function openingTime(probe: Probe, route: string) {
  const { page } = probe;
  await page.evaluate((name) => window.bench.prepare(name), route);
  const open = () => page.evaluate((name) => window.bench.openExample(name), route);
  const { thread } = await within(1, `The route ${route}`, probe.measure(open, FULL_SPEED));
  await page.evaluate(() => window.bench.close());
  return thread;
}

/** The routes take turns. Answers each one's median time, the slowest first. */
async function rank(probe: Probe, routes: string[], runs: number) {
  const samples = routes.map((route) => ({ route, times: [] as number[] }));
  for (let run = 0; run < runs; run++) {
    for (const { route, times } of samples) times.push(await openingTime(probe, route));
  }
  return samples.map(({ route, times }) => ({ route, time: median(times) })).sort((a, b) => b.time - a.time);
}

export async function openings(rig: Rig): Promise<Figure[]> {
  const probe = await Probe.inSandbox(rig);
  await probe.page.evaluate(() => window.bench.leaveHostViewsEmpty());
  // A first opening also pays for modules that later routes share, so it only finds the routes that decide the figure.
  const ranked = (await rank(probe, await probe.routes(), 1)).map(({ route }) => route);
  const middle = ranked.slice(Math.floor((ranked.length - SAMPLE) / 2)).slice(0, SAMPLE);
  const again = await rank(probe, [...ranked.slice(0, SAMPLE), ...middle], RUNS);
  const usual = median(again.filter(({ route }) => middle.includes(route)).map(({ time }) => time));

  return again.slice(0, NAMED).map(({ route, time }, place) => ({
    ...(place === 0 ? { name: "Slowest route's opening, to the median", limit: 6 } : { name: '  next' }),
    value: time / usual,
    unit: '×',
    detail: `${route}, ${time.toFixed(0)} ms to ${usual.toFixed(0)} ms`,
  }));
}
