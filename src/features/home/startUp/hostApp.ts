import { NativeUtils } from '@/app/host/NativeUtils';
import type { AppState } from '@/app/store/appState';

/** The host's own state: at start-up the store may not have read it yet. */
export const readHostApp = async (): Promise<AppState> => (await NativeUtils.getState()).app ?? {};
