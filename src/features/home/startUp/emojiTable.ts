import { globals } from '@/app/globals';
import { storage } from '@/app/storage/storage';
import { EMOTIONS_DATA_VERSION } from '@/components/emoji/emojiTables';
import { getEmotionDataList } from '@/features/feed/api';
import { readHostApp } from './hostApp';

const KEY = 'emotionDataInfo';

interface StoredTable {
  version?: string;
  dataMap?: Record<string, string>;
}

// An empty table would replace the packaged one, and every emoji would vanish.
function adopt(table: StoredTable['dataMap']) {
  globals.emotionDataMap = table && Object.keys(table).length > 0 ? table : undefined;
}

/** Brings the emoji table to the iteration that the host names, downloading each iteration once. */
export async function updateEmojiTable() {
  const app = await readHostApp();
  const version = app.emojiIteration || app.setting?.emojiIteration;
  if (version === EMOTIONS_DATA_VERSION) return;

  const stored = await storage.find<StoredTable | null>(KEY);
  if (stored && stored.version === version) return adopt(stored.dataMap);

  const res = await getEmotionDataList();
  if (!res.isOk) return;
  adopt(res.data.data);
  await storage.save({ key: KEY, data: { version, dataMap: res.data.data } });
}
