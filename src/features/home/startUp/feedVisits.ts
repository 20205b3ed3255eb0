import { globals } from '@/app/globals';
import { postFeedIds } from '../api';
import { readHostApp } from './hostApp';

function disposeListToMap(ids: string[]) {
  const counts = new Map<string, number>();
  for (const id of ids) counts.set(id, (counts.get(id) ?? 0) + 1);
  return Object.fromEntries(counts);
}

/** Uploads the posts seen since the last upload. Statistics only: a failed upload is not repeated. */
export async function getAndPostFeedIds() {
  const { setting, userInfo } = await readHostApp();
  if (setting?.visitFeedListStatistics !== 1) return;
  const ids = globals.feedIds.splice(0);
  if (ids.length > 0) await postFeedIds(userInfo?.userId ?? '', disposeListToMap(ids));
}
