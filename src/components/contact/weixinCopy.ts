import { useState } from 'react';
import { copyText } from '@/app/clipboard';
import { NativeUtils } from '@/app/host/NativeUtils';
import { log } from '@/app/log';

interface Step {
  wxNum: string | undefined;
  isCopy: boolean;
  /** The id is on the clipboard: set `isCopy`, which relabels the button. */
  onCopied: () => unknown;
  /** WeChat is about to open: hide the dialog. */
  onOpen?: () => unknown;
}

export function openWeixin() {
  NativeUtils.openWeixin().catch((error: unknown) => log('openWeixin failed', error));
}

/** One press of a button that first copies a WeChat id and, pressed again, opens WeChat. */
export function copyThenOpenWeixin({ wxNum, isCopy, onCopied, onOpen }: Step) {
  if (isCopy) {
    onOpen?.();
    openWeixin();
  } else {
    copyText(wxNum);
    onCopied();
  }
}

/** `copyThenOpenWeixin` for a function component, with the state kept. */
export function useWeixinCopy(wxNum: string | undefined, onOpen?: () => unknown) {
  const [isCopy, setIsCopy] = useState(false);
  return {
    isCopy,
    press: () => copyThenOpenWeixin({ wxNum, isCopy, onCopied: () => setIsCopy(true), onOpen }),
    reset: () => setIsCopy(false),
  };
}
