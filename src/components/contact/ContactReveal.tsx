import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import type { ContactQuota } from '@/app/records/common';
import { getOwnerInfo } from '@/app/store/store';
import { toastError } from '@/app/toast';
import { CloseTipDialog, TipDialog, WxInputTipDialog } from '../dialogs/TipDialog';
import { colors } from '../styles';
import { Input } from '../widgets/Input';
import { Text } from '../widgets/Text';
import { copyThenOpenWeixin } from './weixinCopy';

/** What a reference holds. Its owner has already sent tourists to log in. */
export interface ContactReveal {
  weChat(): void;
  phone(): void;
  /** Goes straight to the question for the viewer's own WeChat id. */
  askOwnWeChat(): void;
}

interface Props {
  /** Whose details these are, as the dialogs say it. */
  subject: '纹身师' | '店铺';
  wxNum?: string;
  phone?: string;
  quota: ContactQuota;
  /** The toasts for a detail that was never given. */
  noWeChatText: string;
  noPhoneText: string;
  /** Somebody who looks at their own details is not told how many views are left. */
  isOwn?: boolean;
  /** Reports an attempt, also one that can show nothing. `ownWxNum` is the viewer's id. */
  onAttempt: (action: 'clickWx' | 'clickPhone', ownWxNum?: string) => unknown;
  /** The viewer has closed the question for their own WeChat id. */
  onDecline?: () => unknown;
  ref?: Ref<ContactReveal>;
}

type Step = 'askOwn' | 'weChat' | 'copied' | 'phone';

const isUsedUp = (remaining?: number, isLimited?: number) => remaining === 0 && isLimited === 1;

function ViewsLeft({ count, noun }: { count: number | string; noun: string }) {
  return (
    <Text style={styles.viewsLeft}>
      今天还可查看 <Text style={styles.count}>{count}</Text> {noun}
    </Text>
  );
}

/** The dialogs that show a tattooist's or a shop's WeChat id and phone number, within the viewer's daily limits. */
export function ContactReveal({ ref, subject, wxNum, phone, quota, isOwn, onAttempt, ...props }: Props) {
  const [step, setStep] = useState<Step>();
  const [editWx, setEditWx] = useState(() => getOwnerInfo().wxNum);
  const close = () => setStep(undefined);

  useImperativeHandle(ref, () => ({
    weChat() {
      onAttempt('clickWx', editWx);
      if (wxNum) setStep(quota.needChangeWx ? 'askOwn' : 'weChat');
      else toastError(props.noWeChatText);
    },
    phone() {
      onAttempt('clickPhone');
      if (phone) setStep('phone');
      else toastError(props.noPhoneText);
    },
    askOwnWeChat: () => setStep('askOwn'),
  }));

  function offerOwnWeChat() {
    if (!editWx) return toastError('请输入微信号');
    onAttempt('clickWx', editWx);
    setStep('weChat');
  }

  function decline() {
    props.onDecline?.();
    close();
  }

  function call() {
    close();
    ReVoravaduz.call(String(phone));
  }

  const weChatsLeft = Number(quota.remainGetWx ?? 0);
  const usedUp = (detail: string) => ({
    title: `今天查看${subject}${detail}次数已用完`,
    content: '请明天再次尝试',
    oneButton: true,
    onCancel: close,
  });

  if (!step) return null;

  if (step === 'askOwn') {
    return (
      <WxInputTipDialog
        visible
        title={`输入你的微信号，获取${subject}微信，\n微信沟通更方便。`}
        wxInput={
          <Input
            multiline
            autoFocus
            placeholder="请输入你的微信号"
            value={editWx ?? ''}
            style={styles.input}
            onChangeText={setEditWx}
          />
        }
        // The view that is about to be spent still counts.
        contentText={!isOwn && <ViewsLeft count={weChatsLeft + 1} noun={`个${subject}微信`} />}
        rightTitle={`获取${subject}微信`}
        onConfirm={offerOwnWeChat}
        onCancel={decline}
      />
    );
  }

  if (step === 'phone') {
    if (isUsedUp(quota.remainGetPhone, quota.limitPhone)) return <TipDialog visible {...usedUp('手机号')} />;
    return (
      <TipDialog
        visible
        title="即将拨打电话"
        content={phone}
        contentText={!isOwn && <ViewsLeft count={quota.remainGetPhone ?? 0} noun={`个${subject}手机号`} />}
        rightTitle="拨打电话"
        onConfirm={call}
        onCancel={close}
      />
    );
  }

  if (isUsedUp(quota.remainGetWx, quota.limitWx)) return <CloseTipDialog visible {...usedUp('微信')} />;
  const isCopy = step === 'copied';
  return (
    <CloseTipDialog
      visible
      title={`${subject}微信号`}
      content={wxNum}
      contentText={(isCopy || !isOwn) && <ViewsLeft count={`${weChatsLeft}个`} noun={`${subject}微信`} />}
      rightTitle={isCopy ? '已复制，打开微信 >' : '复制微信'}
      onConfirm={() =>
        copyThenOpenWeixin({ wxNum, isCopy, onCopied: () => setStep('copied'), onOpen: close })
      }
      onCancel={close}
    />
  );
}

const styles = StyleSheet.create({
  viewsLeft: { fontSize: 12, color: colors.muted, textAlign: 'center' },
  count: { fontWeight: 'bold', color: colors.accent },
  input: {
    width: 222,
    height: 42,
    marginTop: 6,
    padding: 11,
    borderRadius: 6,
    lineHeight: 20,
    textAlign: 'center',
    backgroundColor: colors.ground,
  },
});
