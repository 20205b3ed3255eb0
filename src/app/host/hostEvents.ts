import { addNativeListener } from '@/platform/native';

/** What the host sends on its emitters, with each payload. A feature adds its own in its `routes.ts`. */
export interface HostEvents {
  /** The input's text, "##" and its height. */
  ChatInputContentChange: string;
}

export type HostEmitter = 'NativeModuleNotice' | 'NativeModule';

/** Answers the function that ends the subscription. Screens use `listenToHost`, components `useHostEvent`. */
export function addHostListener<Name extends keyof HostEvents>(
  name: Name,
  listener: (payload: HostEvents[Name]) => unknown,
  emitter: HostEmitter = 'NativeModuleNotice',
): () => void {
  return addNativeListener(emitter, name, (payload) => listener(payload as HostEvents[Name]));
}
