/*
 * Offers the fixed list of banks in a picker and reports the chosen bank's code, not its name.
 */
import { ChoiceListDialog } from '@/components/dialogs/ChoiceListDialog';
import { BANKS } from './banks';

interface Props {
  visible?: boolean;
  onChoose: (code: string) => unknown;
  onCancel: () => unknown;
}

/**
 * Built once, as the list is constant. The code travels as `id` and comes back as the second
 * argument of `onPress`.
 */
const ITEMS = BANKS.map(({ code, name }) => ({ text: name, id: code, type: 'bank' }));

export function BankListDialog({ visible, onChoose, onCancel }: Props) {
  return (
    <ChoiceListDialog
      visible={visible}
      title="选择银行"
      itemArray={ITEMS}
      listHeight={200}
      onPress={(_name, code) => onChoose(code)}
      onCancel={onCancel}
    />
  );
}
