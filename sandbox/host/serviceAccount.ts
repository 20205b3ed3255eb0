import type { HostCore } from './HostCore';

const SAVES = ['ImageDownloadModule.url', 'PhotoLibrary.save'];

/** Stands for WeChat: whoever saves the QR code on the guide has scanned it and follows the service account. */
export function followOnSave(core: HostCore, call: string) {
  if (!SAVES.includes(call) || core.screens.stack.get().at(-1)?.name !== 'AttentionServe') return;
  void fetch(`${core.origin}/api/weChat/follow`, { method: 'POST' }).then(
    // The user never left the app, so no return to it would make the gate look again.
    () => core.busCallback.call('bingWXSuccess', undefined),
    () => {},
  );
}
