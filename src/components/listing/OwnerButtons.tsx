import ArrowDownFromLine from 'lucide-react-native/icons/arrow-down-from-line';
import ArrowUpFromLine from 'lucide-react-native/icons/arrow-up-from-line';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { FooterBar } from '../bars/FooterBar';
import { windowWidth } from '../metrics';
import { BarIconButton, BarMainButton } from './barButtons';
import type { ShelfQuestion } from './ShelfQuestionDialog';
import { ownerChoices, type ShelfState } from './shelfRules';

interface Props {
  state: ShelfState;
  onAsk: (question: ShelfQuestion) => unknown;
  onEdit: () => unknown;
}

/** The footer of whoever published a manuscript or a special price. */
export function OwnerButtons({ state, onAsk, onEdit }: Props) {
  const { canTakeOff, canPutOn, canDelete, canEdit } = ownerChoices(state);
  const editWidth = canTakeOff || canPutOn || canDelete ? windowWidth / 2 : windowWidth - 30;
  return (
    <FooterBar>
      {canTakeOff && <BarIconButton icon={ArrowDownFromLine} title="下架" onPress={() => onAsk('takeOff')} />}
      {canPutOn && <BarIconButton icon={ArrowUpFromLine} title="上架" onPress={() => onAsk('putOn')} />}
      {canDelete && <BarIconButton icon={Trash2} title="删除" onPress={() => onAsk('remove')} />}
      {canEdit && <BarMainButton title="编辑（需重新审核）" confirmBtnWidth={editWidth} onPress={onEdit} />}
    </FooterBar>
  );
}
