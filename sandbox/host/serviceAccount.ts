import { oneAtATime } from '@/app/oneAtATime';
import type { HostCore } from './HostCore';

const SAVES = ['ImageDownloadModule.url', 'PhotoLibrary.save'];

const follow = oneAtATime(
  async (core: HostCore) => {
    // The user never left the app, so no return to it would make the gate look again.
    if (await core.notifyServer('/weChat/follow', {})) core.busCallback.call('bingWXSuccess', undefined);
  },
  (core) => core,
);

/** Stands for WeChat: whoever saves the QR code on the guide has scanned it and follows the service account. */
export function followOnSave(core: HostCore, call: string) {
  if (SAVES.includes(call) && core.screens.stack.get().at(-1)?.name === 'AttentionServe') void follow(core);
}
