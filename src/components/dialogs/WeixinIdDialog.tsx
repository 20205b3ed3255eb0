import { useWeixinCopy } from '../weixinCopy';
import { CloseTipDialog } from './TipDialog';

interface Props {
  visible?: boolean;
  wxNum?: string;
  /** Called by the close icon, and when WeChat is about to open. */
  onClose: () => unknown;
}

/** Shows a WeChat id. Its button copies it and, pressed again, opens WeChat; each opening starts afresh. */
export function WeixinIdDialog(props: Props) {
  return props.visible ? <Shown {...props} /> : null;
}

function Shown({ wxNum, onClose }: Props) {
  const weixin = useWeixinCopy(wxNum, onClose);
  return (
    <CloseTipDialog
      visible
      title="微信号"
      content={wxNum}
      rightTitle={weixin.isCopy ? '已复制，打开微信 >' : '复制微信'}
      onCancel={onClose}
      onConfirm={weixin.press}
    />
  );
}
