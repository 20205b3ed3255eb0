import { memory, storage } from './storage/storage';

interface Globals {
  /** The feeds that came into view, in order, until the home page reports them. */
  feedIds: string[];
  /** The server's emoji table. While it is set it replaces the packaged one. */
  emotionDataMap?: Record<string, string>;
  /** The default of personalised recommendations. The user's own choice is a stored entry. */
  featuresettingOpen: boolean;
}

/** Values that several features share for the life of the process. */
export const globals: Globals = { feedIds: [], featuresettingOpen: true };

/** Puts the process-wide values into their starting state. */
export function appGlobals() {
  storage.clearCache();
  memory.clearCache();
  globals.feedIds = [];
  globals.emotionDataMap = undefined;
  globals.featuresettingOpen = true;
}

export const appName = () => 'qrln';
