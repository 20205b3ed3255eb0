import type { OwnInfo } from '@/app/api/profile';
import type { VideoPlayerName } from '@/app/host/modules/media';
import { sameId } from '@/app/records/common';
import { REFRESH_USERINFO } from '@/app/store/actions';
import type { AppState } from '@/app/store/appState';
import { Watched } from '@/app/Watched';
import { Conversation } from './Conversation';
import { Delayed } from './Delayed';
import { Emitter } from './Emitter';
import { HostState } from './HostState';
import { OneShot } from './OneShot';
import { Overlays } from './Overlays';
import { Screens } from './Screens';

/** How long the host takes to open what the layer asks for. */
const OPENING_MS = 200;

type PlayerOrder = 'play' | 'pause' | 'reset';

export interface HostOptions {
  os: 'ios' | 'android';
  /** Where the stand-in servers are, such as `http://127.0.0.1:3000`. */
  origin: string;
  /** The first state under `app`. */
  app: AppState;
  /** Drops the session cookie from wherever the caller keeps cookies. */
  clearSession?(): void;
}

/** The parts that the stand-in modules and the host's views work on. */
export class HostCore {
  readonly os: HostOptions['os'];
  readonly origin: string;
  readonly state: HostState;
  /** The screens and sheets that the layer has asked for, and that are not drawn yet. */
  readonly openings = new Delayed(OPENING_MS);
  readonly screens = new Screens(this.openings, () => this.state.app.get().userInfo);
  readonly overlays = new Overlays(this.openings, () => this.followNavigation);
  readonly conversation = new Conversation();
  readonly emitter = new Emitter();
  readonly busCallback = new OneShot<[name: string, payload?: unknown]>();
  /** The last order of each player module, for the views that it drives. */
  readonly playerOrders: Record<VideoPlayerName, Watched<PlayerOrder>> = {
    AdVideoPlayerDetail: new Watched<PlayerOrder>('play'),
    AdVideoPlayerView: new Watched<PlayerOrder>('play'),
  };
  followNavigation = true;

  constructor(private readonly options: HostOptions) {
    this.os = options.os;
    this.origin = options.origin;
    this.state = new HostState(options.app);
  }

  /** Runs a change of screens that the layer asked for, unless such calls are only being recorded. */
  navigate(change: (screens: Screens) => void) {
    if (this.followNavigation) change(this.screens);
  }

  /** Opens a screen at the layer's request. */
  show(name: string, params?: unknown) {
    this.navigate((screens) => screens.pushLate(name, params));
  }

  /** Tells the app's server something, as a payment provider or an ad network would. Answers whether it was accepted. */
  async notifyServer(path: string, fields: Record<string, string>) {
    const address = `${this.origin}/api${path}?${new URLSearchParams(fields)}`;
    const reply = await fetch(address, { method: 'POST' }).catch(() => undefined);
    return !!reply?.ok;
  }

  /** What the app's server answers, or nothing. */
  async askServer<Payload>(path: string): Promise<Payload | undefined> {
    const reply: { data?: Payload } | undefined = await fetch(`${this.origin}/api${path}`)
      .then((response) => response.json())
      .catch(() => undefined);
    return reply?.data;
  }

  /** Fetches the user's record anew. */
  async refreshUser() {
    const heldId = () => this.state.app.get().userInfo?.userId;
    if (!heldId()) return;
    const info = await this.askServer<OwnInfo>('/new/user/info?healthExamination=1&pictureSet=1');
    const userInfo = info?.userInfo;
    if (userInfo && sameId(userInfo.userId, heldId())) this.state.apply({ type: REFRESH_USERINFO, userInfo });
  }

  /** Forgets the user and starts afresh on `screen`. */
  signOut(screen: 'Cover' | 'MainFans') {
    this.navigate((screens) => {
      this.options.clearSession?.();
      screens.clear();
      this.state.apply({ type: 'LOGOUT' });
      screens.reset(screen);
    });
  }
}
