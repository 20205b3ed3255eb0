import type { AppState } from '@/app/store/appState';
import type { Embedder } from '@/platform/embedder';
import { PICTURE_LINK_PATH } from '../pages/articleSignals';
import { asData } from './asData';
import { bridgeModules, type CallHandler } from './bridge';
import { HostCore, type HostOptions } from './HostCore';
import { createModules } from './modules/createModules';
import { createPhotoLibrary } from './photoLibrary';
import type { HostCall } from './readCalls';
import type { StackEntry } from './Screens';
import { followOnSave } from './serviceAccount';
import { standInViews } from './views/standInViews';

export interface StandInHost {
  /** The registered route names. */
  readonly routes: string[];
  /** The open screens, bottom first. */
  readonly stack: StackEntry[];
  calls: HostCall[];
  /** While false, calls that would open or close a screen or a host dialog are only recorded. */
  followNavigation: boolean;
  open(route: string, params?: unknown): void;
  /** Replaces the state under `app`. Resolves when the layer has read it. */
  setState(app: AppState): Promise<void>;
  /** From now on `Module.method` answers `value` at once and shows nothing. A function is called with the arguments. */
  answer(name: string, value: unknown): void;
  /** Fires an event into the layer's bus. */
  fire(name: string, payload?: unknown): void;
  /** Sends an event on the host's emitters. */
  emit(name: string, payload?: unknown): void;
  /** Resolves once the layer's first read of the state has been answered. */
  ready(): Promise<void>;
  /** Closes every screen, sheet and toast. */
  closeAll(): void;
  /** How many emitter listeners are still attached. */
  listenerCount(): number;
  readonly embedder: Embedder;
  /** For the host's own views. */
  readonly core: HostCore;
}

function serverSettings(origin: string) {
  return {
    API_URL: `${origin}/api`,
    MARKET_URL: `${origin}/market`,
    MARKET_WEB_URL: `${origin}/web/mall`,
    CDN_URL: `${origin}/cdn`,
    WEB_URL: `${origin}/web`,
    PICTURE_LINK_URL: `${origin}/web${PICTURE_LINK_PATH}`,
    UPLOAD_URL: `${origin}/cdn/upload`,
    SUGGEST_URL: `${origin}/api/suggest`,
    VOTE_WEB_URL: `${origin}/web`,
    CONTEST_RULES_URL: `${origin}/web/contest/rules`,
    PARCEL_TRACKER_URL: `${origin}/web/parcels`,
  };
}

export function createHost(options: HostOptions): StandInHost {
  const core = new HostCore(options);
  const answers = new Map<string, unknown>();
  const awaitingRead: (() => void)[] = [];
  const nextRead = () => new Promise<void>((resolve) => awaitingRead.push(resolve));

  let isReady = false;
  const ready = nextRead().then(() => void (isReady = true));

  const onCall: CallHandler = (module, method, args, standIn) => {
    const name = `${module}.${method}`;
    host.calls.push({ module, method, args: args.map(asData) });
    if (!answers.has(name)) followOnSave(core, name);
    let result: unknown;
    try {
      const given = answers.get(name);
      result = answers.has(name)
        ? Promise.resolve(typeof given === 'function' ? given(...args) : given)
        : standIn(...args);
      return result;
    } finally {
      // `allSettled` reports a turn after the layer, which awaits the answer itself, has stored it.
      if (name === 'state.sync')
        for (const resolve of awaitingRead.splice(0)) void Promise.allSettled([result]).then(resolve);
    }
  };
  const modules = bridgeModules(createModules(core), core.os, onCall);

  const host: StandInHost = {
    get routes() {
      return [...core.screens.roots.keys()];
    },
    get stack() {
      return core.screens.stack.get().map(({ name, params }) => ({ name, params }));
    },
    calls: [],
    get followNavigation() {
      return core.followNavigation;
    },
    set followNavigation(follow) {
      core.followNavigation = follow;
    },
    open(route, params) {
      if (isReady) core.screens.push(route, params);
      else void ready.then(() => core.screens.push(route, params));
    },
    setState(app) {
      const read = nextRead();
      core.state.replace(app);
      return read;
    },
    answer: (name, value) => void answers.set(name, value),
    fire: (name, payload) => core.busCallback.call(name, asData(payload)),
    emit: core.emitter.emit,
    ready: () => ready,
    closeAll() {
      core.openings.finish();
      core.screens.clear();
      core.overlays.clear();
    },
    listenerCount: () => core.emitter.listenerCount,
    core,
    embedder: {
      os: core.os,
      settings: serverSettings(core.origin),
      getModule: (name) => modules.get(name),
      getView(name) {
        const view = standInViews[name];
        if (!view) throw new Error(`The stand-in host has no view ${name}.`);
        return view;
      },
      addListener: core.emitter.addListener,
      photoLibrary: createPhotoLibrary(core.origin, onCall),
      showSystemToast: (text) => void onCall('Toast', 'show', [text], () => core.overlays.showToast(text)),
      registerRoot: (name, getRoot) => void core.screens.roots.set(name, getRoot),
    },
  };
  return host;
}
