import type { SearchHotWord } from '@/app/api/search';
import { JSActivity } from '@/app/host/JSActivity';
import { passesLogin } from '@/app/loginGate';
import { WordBlock, WordChip } from './wordChips';

interface Props {
  title?: string;
  hotWordList?: SearchHotWord[];
  /** Called for search words only; links open by themselves. */
  onPress?: (word: string) => unknown;
}

const SEARCH_WORD = 1;

function readExtras(params?: string): object | undefined {
  try {
    const extras: unknown = params && JSON.parse(params);
    return extras && typeof extras === 'object' ? extras : undefined;
  } catch {
    return undefined;
  }
}

function openLink({ type = '', url = '', params, needLogin }: SearchHotWord) {
  if (needLogin !== 1 || passesLogin()) JSActivity.go(type, url, readExtras(params));
}

/** Draws nothing without words. */
export function SearchHotWords({ title = '搜索热榜', hotWordList, onPress }: Props) {
  if (!hotWordList?.length) return null;
  return (
    <WordBlock title={title}>
      {hotWordList.map((item, index) => (
        <WordChip
          key={index}
          word={item.title}
          highlighted={item.recommend === 1}
          onPress={() => (item.keyType === SEARCH_WORD ? onPress?.(item.title ?? '') : openLink(item))}
        />
      ))}
    </WordBlock>
  );
}
