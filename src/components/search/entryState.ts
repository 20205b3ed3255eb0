import { getSearchTagAPI, type SearchHotWord } from '@/app/api/search';
import { addSearchWord, clearSearchHistory, loadSearchHistory } from '@/app/storage/searchHistory';

/** What every search screen keeps in its state. */
export interface EntryState {
  /** The word submitted last. */
  word: string;
  hotWordList?: SearchHotWord[];
  historyList?: string[];
}

/** Each search screen has hot words of its own. */
export const HotWordsFrom = { home: 1, gallery: 2, manuscripts: 3, pictureSets: 4 } as const;

/** None when the request fails. */
export async function loadHotWords(from: number) {
  const res = await getSearchTagAPI(from);
  return (res.isOk && res.data.data?.list) || [];
}

/** The history stored under `key`. Each step hands the resulting words to `show`. */
export const searchHistory = (key: string, show: (historyList: string[]) => void) => ({
  load: () => void loadSearchHistory(key).then(show),
  add: (word: string) => void addSearchWord(key, word).then(show),
  clear: () => void clearSearchHistory(key).then(show),
});
