/*
 * Joins the shared countries and a further list into one action sheet, and hands the tapped code
 * to the form that shows it.
 */
import { Modal } from 'react-native';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { COUNTRIES, type Country } from '../countryCodes';

interface Props {
  visible: boolean;
  onPick: (code: number) => unknown;
  onClose: () => unknown;
}

/**
 * Listed after `COUNTRIES`, in this order.
 */
const ABROAD: Country[] = [
  { code: 1, name: '美国/加拿大' },
  { code: 44, name: '英国' },
  { code: 60, name: '马来西亚' },
  { code: 61, name: '澳大利亚' },
  { code: 65, name: '新加坡' },
  { code: 66, name: '泰国' },
  { code: 81, name: '日本' },
  { code: 82, name: '韩国' },
];

/** A sheet of calling codes. It covers the window wherever in a form it is drawn. */
export function CallingCodePicker({ visible, onPick, onClose }: Props) {
  // The parent owns the visibility. `onClose` merely asks for a change, so the parent must answer
  // it by passing false.
  if (!visible) return null;
  const actions = [...COUNTRIES, ...ABROAD].map(({ code, name }) => ({
    text: `${name} +${code}`,
    onPress() {
      // The code is handed over before the sheet is closed.
      onPick(code);
      onClose();
    },
  }));
  return (
    <Modal transparent onRequestClose={onClose}>
      <ActionSheet
        visible
        title="选择国家或地区"
        actions={actions}
        style={{ maxHeight: '65%' }}
        onCancel={onClose}
      />
    </Modal>
  );
}
