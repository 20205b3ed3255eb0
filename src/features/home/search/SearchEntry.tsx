import type { ReactNode } from 'react';
import type { EntryState } from '@/components/search/entryState';
import { SearchHistoryWords } from '@/components/search/SearchHistoryWords';
import { SearchHotWords } from '@/components/search/SearchHotWords';
import { Body } from '@/components/uiKit';

interface Props {
  state: EntryState;
  onSubmit: (word: string) => unknown;
  onClearHistory: () => unknown;
  children?: ReactNode;
}

/** The page before a search: hot words, recent searches, and whatever else the screen offers. */
export function SearchEntry({ state, onSubmit, onClearHistory, children }: Props) {
  return (
    <Body>
      <SearchHotWords hotWordList={state.hotWordList} onPress={onSubmit} />
      <SearchHistoryWords
        wordList={state.historyList}
        onPress={onSubmit}
        deleteHistoryList={onClearHistory}
      />
      {children}
    </Body>
  );
}
