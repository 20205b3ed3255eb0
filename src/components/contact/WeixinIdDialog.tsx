import { CloseTipDialog } from '../dialogs/TipDialog';
import { useWeixinCopy } from './weixinCopy';

interface Props {
  visible?: boolean;
  wxNum?: string;
  /** Once copied, it stays so from one opening to the next. */
  remembersCopy?: boolean;
  /** Called by the close icon, and when WeChat is about to open. */
  onClose: () => unknown;
}

/** Shows a WeChat id. Its button copies it and, pressed again, opens WeChat. */
export function WeixinIdDialog(props: Props) {
  return props.visible || props.remembersCopy ? <CopyDialog {...props} /> : null;
}

function CopyDialog({ visible, wxNum, onClose }: Props) {
  const weixin = useWeixinCopy(wxNum, onClose);
  return (
    <CloseTipDialog
      visible={visible}
      title="微信号"
      content={wxNum}
      rightTitle={weixin.isCopy ? '已复制，打开微信 >' : '复制微信'}
      onCancel={onClose}
      onConfirm={weixin.press}
    />
  );
}
