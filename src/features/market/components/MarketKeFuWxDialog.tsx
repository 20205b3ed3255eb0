import { useState } from 'react';
import { useAppState } from '@/app/store/useAppState';
import { KeFuDialog } from '@/components/uiKit';

interface Props {
  visible: boolean;
  zIndex?: number;
  onCancel: () => unknown;
}

/** The WeChat id of the equipment market's customer service. */
export function MarketKeFuWxDialog(props: Props) {
  const [wxNum] = useState(useAppState((app) => app.setting?.rivuvKefuWx));
  return <KeFuDialog title="添加客服微信号咨询" keFuNum={wxNum} {...props} />;
}
