/*
 * Shows the service's WeChat id and lets the user copy it, then open WeChat with the same button.
 */
import { useState } from 'react';
import { useAppState } from '@/app/store/useAppState';
import { useWeixinCopy } from '@/components/contact/weixinCopy';
import { Dialog } from '@/components/uiKit';

interface Props {
  visible: boolean;
  onCancel: () => unknown;
}

/** The WeChat id of the sticker shop's customer service, while it is on duty. */
export function FanShopKefuDialog({ visible, onCancel }: Props) {
  // `useState` keeps the value of the first render, so a later change of the setting does not
  // alter the id shown.
  const [wxNum = ''] = useState(useAppState((app) => app.setting?.fanShopKefuWX));
  const weixin = useWeixinCopy(wxNum, close);

  // The dialog stays mounted while hidden, so without the reset it would open again with the label
  // 已复制，打开微信. As a hoisted function it can be handed to the hook above its declaration, and it
  // reads `weixin` only when called.
  function close() {
    weixin.reset();
    onCancel();
  }

  return (
    <Dialog
      visible={visible}
      title="客服微信号"
      content={`微信：${wxNum}`}
      confirmText={weixin.isCopy ? '已复制，打开微信' : '复制微信'}
      onCancel={close}
      onConfirm={weixin.press}
    />
  );
}
