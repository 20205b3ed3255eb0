import { readFileSync } from 'node:fs';
import { noneOf, type Figure } from './figures';
import { PAGES, Probe, type Rig } from './Probe';
import { loadStartPage, runEntry } from './startUp';

/** A browser has the layer's own twins in place of some of the packages. */
const HEAVY =
  /expo-camera|expo-video|react-native-webview|@vant\/area-data|platform\/(Camera|VideoLoop|WebView)/;

type Factory = (...args: unknown[]) => void;

declare global {
  interface Window {
    /** Each module that has run, with its place in the bundle. */
    evaluated: { place: number; module: { exports?: object } }[];
  }
}

/** Wraps the function through which a bundle defines its modules. */
function recordModules() {
  const MODULE_ARGUMENT = 4;
  let define: (factory: Factory, ...rest: unknown[]) => void;
  let defined = 0;
  window.evaluated = [];

  function defineRecorded(factory: Factory, ...rest: unknown[]) {
    const place = defined++;
    define(
      (...args) => {
        window.evaluated.push({ place, module: args[MODULE_ARGUMENT] as object });
        factory(...args);
      },
      ...rest,
    );
  }

  Object.defineProperty(window, '__d', {
    get: () => defineRecorded,
    set(own) {
      define = own;
    },
  });
}

/** The routes whose screen is exported by a module that has run. */
function evaluatedRoutes() {
  const exported = window.evaluated.flatMap(({ module }) => Object.values(module.exports ?? {}));
  return window.loadScreens().flatMap(([name, screen]) => (exported.includes(screen) ? [name] : []));
}

/** The source files of the bundle's modules, in its order. Before them the map lists the bundler's preludes. */
function moduleFiles(): string[] {
  const count = readFileSync(`${PAGES}/first.js`, 'utf8').match(/^__d\(/gm)?.length ?? 0;
  return JSON.parse(readFileSync(`${PAGES}/first.js.map`, 'utf8')).sources.slice(-count);
}

async function observeStart({ browser, origin }: Rig, platform: string) {
  const probe = await Probe.create(browser);
  await probe.page.addInitScript(recordModules);
  await loadStartPage(probe, `${origin}/first.html?${platform}`);
  await runEntry(probe);
  const places = await probe.page.evaluate(() => window.evaluated.map(({ place }) => place));
  const routes = await probe.page.evaluate(evaluatedRoutes);
  await probe.page.close();
  if (!routes.includes('First')) throw new Error('Not even the module of First was seen to run.');
  return { places, routes };
}

export async function startUpModules(rig: Rig): Promise<Figure[]> {
  const starts = [await observeStart(rig, 'ios'), await observeStart(rig, 'android')];
  const places = new Set(starts.flatMap((start) => start.places));
  const routes = new Set(starts.flatMap((start) => start.routes));
  routes.delete('First');
  const files = moduleFiles();
  const evaluated = files.filter((_, place) => places.has(place));
  return [
    { name: 'Start-up: modules evaluated', value: evaluated.length, detail: `of ${files.length}` },
    noneOf("  other screens' modules", [...routes]),
    noneOf(
      '  camera, video, web view or region modules',
      evaluated.filter((file) => HEAVY.test(file)),
    ),
  ];
}
