/*
 * Words the shared dialog for a captcha given by phone call; visibility and both answers stay with
 * the caller.
 */
import { Dialog } from '@/components/uiKit';

interface Props {
  visible: boolean;
  content?: string;
  onConfirm: () => unknown;
  onCancel: () => unknown;
}

export function VoiceCaptchaDialog({ content = '验证码将以电话形式通知你\n请您注意接听', ...dialog }: Props) {
  return <Dialog {...dialog} title="语音验证码" content={content} />;
}
