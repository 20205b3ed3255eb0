import { REWARD_PLACE } from '@/app/host/AdNavigator';
import type { AdNavigatorModule } from '@/app/host/modules/ads';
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
    await core.notifyServer(path, { _id });
    core.emitter.emit(event);
  }

  return {
    toTTAd: ignore,
    toGDTAd: ignore,
    toTTBannerAd: ignore,
    toTTBannerAdWithSize: ignore,
    loadRewardVideoAd: ignore,
    playRewardVideoAd: (_id, _adType, place) => void playRewardVideo(_id, place),
    setWithoutThirdAd: ignore,
  };
}
