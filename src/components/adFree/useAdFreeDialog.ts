import { useImperativeHandle, useState, type Ref } from 'react';
import { navigation } from '@/app/navigation/navigation';

export interface AdFreeDialogHandle {
  show(): void;
}

export interface AdFreeDialogProps {
  title: string;
  /** May hold line breaks. */
  content: string;
  ref?: Ref<AdFreeDialogHandle>;
}

/** For a dialog that its holder shows, and that hides itself when closed or when it leads on to `destination`. */
export function useAdFreeDialog(ref: AdFreeDialogProps['ref'], destination: 'NameApprove' | 'DismissAdCard') {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }), []);

  const close = () => setVisible(false);
  const proceed = () => {
    close();
    navigation.push(destination);
  };
  return { frame: { visible, dim: 0.7, onClose: close }, proceed };
}
