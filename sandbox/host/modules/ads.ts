import { REWARD_PLACE } from '@/app/host/AdNavigator';
import type { AdNavigatorModule } from '@/app/host/modules/ads';
import type { HostCore } from '../HostCore';
import { choose } from '../sheets/prompts';
import { ignore } from './answers';

export function createAdNavigator(core: HostCore): AdNavigatorModule {
  async function playRewardVideo(place: number) {
    const watched = await choose(core, { title: '激励视频', choices: [{ label: '看完视频', value: true }] });
    if (!watched) return;
    core.emitter.emit(
      place === REWARD_PLACE.freeManuscript
        ? 'MSDetailRewardVideoWatchValid'
        : 'DismissAdCardRewardVideoWatchValidBack',
    );
  }

  return {
    toTTAd: ignore,
    toGDTAd: ignore,
    toTTBannerAd: ignore,
    toTTBannerAdWithSize: ignore,
    loadRewardVideoAd: ignore,
    playRewardVideoAd: (_id, _adType, place) => void playRewardVideo(place),
    setWithoutThirdAd: ignore,
  };
}
