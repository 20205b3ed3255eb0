import Trash2 from 'lucide-react-native/icons/trash-2';
import { colors } from '../styles';
import { Chip } from '../widgets/Chip';
import { IconButton } from '../widgets/IconButton';
import { WordBlock } from './wordChips';

interface Props {
  title?: string;
  wordList?: string[];
  onPress?: (word: string) => unknown;
  deleteHistoryList?: () => unknown;
}

/** Draws nothing without words. */
export function SearchHistoryWords({ title = '最近搜索', wordList, onPress, deleteHistoryList }: Props) {
  if (!wordList?.length) return null;
  const clear = (
    <IconButton
      icon={Trash2}
      label="清空搜索历史"
      size={14}
      color={colors.muted}
      hitSlop={15}
      onPress={deleteHistoryList}
    />
  );
  return (
    <WordBlock title={title} action={clear}>
      {wordList.map((word, index) => (
        <Chip key={index} text={word} onPress={() => onPress?.(word)} />
      ))}
    </WordBlock>
  );
}
