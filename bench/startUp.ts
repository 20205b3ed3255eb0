import { ratio, type Figure } from './figures';
import { Probe, type Cost, type Rig } from './Probe';

type Start = Cost & { clock: number };

const RUNS = 21;

/** Loads a start-up page, whose entry has not run yet. The login check is never answered, so `First` stays. */
export async function loadStartPage({ page }: Probe, address: string) {
  await page.route('**/api/**', () => {});
  await page.goto(address);
}

/** Answers the milliseconds by the clock from the entry's first line to the painted screen. */
export const runEntry = ({ page }: Probe) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        // In a task of the page's own, so that the browser counts it.
        setTimeout(() => {
          const begun = performance.now();
          window.onDrawn = () => resolve(performance.now() - begun);
          window.runEntry();
        });
      }),
  );

async function coldStart({ browser, origin }: Rig, path: string): Promise<Start> {
  const probe = await Probe.create(browser);
  await loadStartPage(probe, origin + path);
  // Clears away what loading the file left behind, and lets the driver set itself up in the page.
  await probe.collectGarbage();
  await probe.page.evaluate(() => new Promise(requestAnimationFrame));
  let clock = NaN;
  const cost = await probe.measure(async () => (clock = await runEntry(probe)));
  await probe.page.close();
  return { ...cost, clock };
}

export async function startUpTime(rig: Rig): Promise<Figure[]> {
  const bare: Start[] = [];
  const ios = [];
  const android = [];
  const bareLogo = [];
  for (let run = 0; run < RUNS; run++) {
    bare.push(await coldStart(rig, '/bare.html'));
    ios.push(await coldStart(rig, '/first.html?ios'));
    android.push(await coldStart(rig, '/first.html?android'));
    bareLogo.push(await coldStart(rig, '/bare.html?logo'));
  }
  return [
    ...Object.entries({ iOS: ios, Android: android }).flatMap(([platform, starts]) => [
      {
        name: `Start-up on ${platform}, to a bare page: main thread`,
        limit: 1.3,
        ...ratio('thread', starts, bare),
      },
      { name: '  by the clock', ...ratio('clock', starts, bare) },
    ]),
    { name: '  to a page with the same logo: main thread', ...ratio('thread', android, bareLogo) },
  ];
}
