/*
 * Builds the full table of native modules that the layer can call, with each entry under the exact
 * name the layer looks up. Nearly all entries close over the same core, which is how a call to one
 * module can show in the screens, overlays or state that another one uses. The agreement and
 * analytics entries need no core and are shared constants.
 */
import type { HostModules } from '@/app/host/hostModule';
import type { HostCore } from '../HostCore';
import { createLogout, createOneKeyLogin, userAgreement } from './account';
import { createAdNavigator } from './ads';
import { analytics } from './analytics';
import { createNavigator, createState } from './core';
import { createModelUtils, createNativeUtils } from './device';
import { createSales, createSelectCity } from './location';
import { createImagePreview, createSelectImages, createUpdateVideo, createVideoPlayer } from './media';
import { createHXUtils } from './messaging';
import { createJSActivity, createNativeDialog, createReVoravaduz, createSameCityDialog } from './pages';
import { createPay } from './pay';
import { createSocial } from './social';

/** A stand-in for every module. What one platform lacks is listed in `bridge.ts`. */
export function createModules(core: HostCore): HostModules {
  // Each factory runs once per table, so closure state such as the cache size or the location
  // permission starts afresh with a new table. The image preview is created three times, which
  // does no harm because it holds nothing of its own; both download names lead to the same toast.
  // A renamed key would break the lookup even where the value still fits.
  return {
    navigator: createNavigator(core),
    state: createState(core),
    EventBusModule: { setFireCallback: core.busCallback.arm },
    Toast: { show: (text, succeeded) => core.overlays.showToast(text, succeeded) },
    AdNavigator: createAdNavigator(core),
    AdVideoPlayerDetail: createVideoPlayer(core, 'AdVideoPlayerDetail'),
    AdVideoPlayerView: createVideoPlayer(core, 'AdVideoPlayerView'),
    Find: { find: () => core.overlays.showToast('已前往应用商店') },
    HXUtils: createHXUtils(core),
    ImageDownloadModule: {
      urlToPictures: createImagePreview(core).downLoadImage,
      url: createImagePreview(core).downLoadImage,
    },
    ImagePreview: createImagePreview(core),
    JSActivity: createJSActivity(core),
    Logout: createLogout(core),
    ModelUtils: createModelUtils(core),
    NativeDialog: createNativeDialog(core),
    NativeSameCityDialog: createSameCityDialog(core),
    NativeUserAgreemen: userAgreement,
    NativeUtils: createNativeUtils(core),
    Pay: createPay(core),
    ReVoravaduz: createReVoravaduz(core),
    sales: createSales(core),
    SelectCity: createSelectCity(core),
    SelectImages: createSelectImages(core),
    UMAnalytics: analytics,
    UMOneKeyLogin: createOneKeyLogin(core),
    UMSocial: createSocial(core),
    UpdateVideo: createUpdateVideo(core),
  };
}
