import type { VideoPlayerName } from '@/app/host/modules/media';
import { sameId } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { REFRESH_USERINFO } from '@/app/store/actions';
import type { AppState } from '@/app/store/appState';
import { Conversation } from './Conversation';
import { Emitter } from './Emitter';
import { HostState } from './HostState';
import { OneShot } from './OneShot';
import { Overlays } from './Overlays';
import { Screens } from './Screens';
import { isMainScreen } from './screens/mainTabTable';
import { Watched } from './Watched';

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
  readonly screens = new Screens(() => this.state.app.get().userInfo);
  readonly overlays = new Overlays(() => this.followNavigation);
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
    this.navigate((screens) => screens.push(name, params));
  }

  /** Tells the app's server something, as a payment provider or an ad network would. Answers whether it was accepted. */
  async notifyServer(path: string, fields: Record<string, string>) {
    const address = `${this.origin}/api${path}?${new URLSearchParams(fields)}`;
    const reply = await fetch(address, { method: 'POST' }).catch(() => undefined);
    return !!reply?.ok;
  }

  /** Fetches the user's record anew. Only the whole app does, not a route that was opened by itself. */
  async refreshUser() {
    const heldId = () => this.state.app.get().userInfo?.userId;
    if (!heldId() || !isMainScreen(this.screens.stack.get()[0]?.name ?? '')) return;
    const reply: { data?: { userInfo?: UserInfo } } | undefined = await fetch(
      `${this.origin}/api/new/user/info`,
    )
      .then((response) => response.json())
      .catch(() => undefined);
    const userInfo = reply?.data?.userInfo;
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
