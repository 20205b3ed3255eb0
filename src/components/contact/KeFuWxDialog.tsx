import { useState } from 'react';
import { store } from '@/app/store/store';
import type { DialogProps } from '../dialogs/Dialog';
import { KeFuDialog } from './KeFuDialog';

interface Props extends DialogProps {
  /** The WeChat id. Without one it is that of the contests' customer service. */
  value?: string;
}

export function KeFuWxDialog({ value, ...dialog }: Props) {
  const [defaultId] = useState(() => store.state.app.setting?.workVoteWxNum);
  return <KeFuDialog keFuNum={value || defaultId} {...dialog} />;
}
