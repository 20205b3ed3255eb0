/*
 * Answers the layer's requests for reward videos and for a pause from ads. A reward video is a
 * sheet with one choice, and its outcome goes to the server first and to the event emitter after
 * that. A pause rewrites the ad switches in the app state and sets a timer that checks again when
 * the time runs out.
 */
import type { AdOnOff } from '@/app/ads/adSlots';
import { REWARD_PLACE } from '@/app/host/AdNavigator';
import type { AdNavigatorModule } from '@/app/host/modules/ads';
import type { FreeAdInfo } from '@/features/wallet/adFree/types';
import type { HostCore } from '../HostCore';
import { choose } from '../sheets/prompts';
import { ignore } from './answers';

export function createAdNavigator(core: HostCore): AdNavigatorModule {
  async function playRewardVideo(_id: string, place: number) {
    const watched = await choose(core, { title: '激励视频', choices: [{ label: '看完视频', value: true }] });
    if (!watched) return;
    const [path, event] =
      place === REWARD_PLACE.freeManuscript
        ? ['/ads/manuscript/watched', 'MSDetailRewardVideoWatchValid']
        : ['/ads/card/watched', 'DismissAdCardRewardVideoWatchValidBack'];
    // Waits for the server before the event goes out, so a listener that reloads finds the reward
    // already handled.
    await core.notifyServer(path, { _id });
    core.emitter.emit(event);
  }

  let switches: AdOnOff | undefined;

  /** Switches all ads off until the cards that the user has spent run out. */
  async function pauseAds() {
    const info = await core.askServer<FreeAdInfo>('/new/users/freeAd/info');
    const secondsLeft = info?.countdown ?? 0;
    const app = core.state.app.get();
    // Keeps the first copy only. A second pause would otherwise save switches that are already
    // off, and nothing could turn them on again.
    switches ??= app.adOnOff ?? {};
    const isOver = secondsLeft <= 0;
    const off = Object.entries(switches).map(([slot, ad]) => [slot, { ...ad, open: 0 }]);
    core.state.replace({ ...app, adOnOff: isOver ? switches : Object.fromEntries(off) });
    // With 90 seconds left the next check runs after 90,000 ms; at 0 the saved switches are back
    // in place and the copy is dropped.
    if (isOver) switches = undefined;
    // Further cards may have been spent by then.
    else setTimeout(() => void pauseAds(), secondsLeft * 1000);
  }

  return {
    toTTAd: ignore,
    toGDTAd: ignore,
    toTTBannerAd: ignore,
    toTTBannerAdWithSize: ignore,
    loadRewardVideoAd: ignore,
    playRewardVideoAd: (_id, _adType, place) => void playRewardVideo(_id, place),
    setWithoutThirdAd: () => void pauseAds(),
  };
}
