// The layer drawing `First`. A native host costs the script nothing, so neither the stand-in host nor the seed is here.
import { routes } from '@/entry/routes';
import { start } from '@/entry/start';
import { setEmbedder, type Embedder } from '@/platform/embedder';
import { draw } from './firstDrawing';

/** The methods that a start calls, whichever module they belong to. */
const hostModule = {
  setFireCallback() {},
  setNotifyHandler() {},
  sync: () => Promise.resolve('{"app":{}}'),
  location: () => Promise.resolve(''),
};

const roots = new Map<string, Parameters<Embedder['registerRoot']>[1]>();

const host: Partial<Embedder> = {
  os: location.search.includes('android') ? 'android' : 'ios',
  settings: { API_URL: `${location.origin}/api` },
  getModule: () => hostModule,
  registerRoot: (name, getRoot) => void roots.set(name, getRoot),
};

setEmbedder(host as Embedder);
start();
const First = roots.get('First')?.();
if (First) draw(First);

window.loadScreens = () => Object.entries(routes).map(([name, getScreen]) => [name, getScreen()]);
