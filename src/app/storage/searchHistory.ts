import { storage } from './storage';

const MAX_WORDS = 10;

// Changes run one after another, so that two quick searches cannot overwrite each other.
let lastChange: Promise<unknown> = Promise.resolve();

function change(key: string, edit: (words: string[]) => string[]): Promise<string[]> {
  const changed = lastChange.then(async () => {
    const words = edit(await loadSearchHistory(key));
    void storage.saveValue(key, words);
    return words;
  });
  lastChange = changed;
  return changed;
}

/** The words searched for, newest first. */
export async function loadSearchHistory(key: string): Promise<string[]> {
  const words = await storage.findValue<string[]>(key);
  return Array.isArray(words) ? words : [];
}

/** Moves `word` to the front and answers the new history. It starts from the stored one, which screens share. */
export function addSearchWord(key: string, word: string): Promise<string[]> {
  return change(key, (words) => [word, ...words.filter((held) => held !== word)].slice(0, MAX_WORDS));
}

/** Answers the emptied history. */
export function clearSearchHistory(key: string): Promise<string[]> {
  return change(key, () => []);
}
