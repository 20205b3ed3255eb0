import { storage } from './storage';

/** Whether the tip, guide or dialog behind `key` has been seen. */
export async function hasSeen(key: string): Promise<boolean> {
  return (await storage.find(key)) !== undefined;
}

export function markSeen(key: string) {
  void storage.saveValue(key, true);
}

/** For something that counts as seen the moment it shows: answers true the first time only. */
export async function isFirstSight(key: string): Promise<boolean> {
  if (await hasSeen(key)) return false;
  markSeen(key);
  return true;
}
