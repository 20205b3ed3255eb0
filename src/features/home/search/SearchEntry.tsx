import type { ReactNode } from 'react';
import { Body } from '@/components/uiKit';
import type { EntryState } from './entryState';
import { SearchHistoryWords } from './SearchHistoryWords';
import { SearchHotWords } from './SearchHotWords';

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
