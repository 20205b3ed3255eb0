import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WeChatLink } from '@/app/api/noticeSettings';
import { bindWXAccountAPI } from '@/app/api/session';
import { EventBus } from '@/app/eventBus';
import { UMSocial, type ThirdAuthData } from '@/app/host/UMSocial';
import { LatestRequest } from '@/app/LatestRequest';
import { navigation } from '@/app/navigation/navigation';
import { renewOwnRecord } from '@/app/ownRecord';
import { toastError } from '@/app/toast';
import { useBusEvent, useForeground, useLifetime, useOneAtATime } from '../hooks';
import { colors, commonStyles } from '../styles';
import { Divider } from '../widgets/Divider';
import { Text } from '../widgets/Text';
import { BindStepButton } from './BindStepButton';
import { DialogFrame } from './DialogFrame';

interface Props extends WeChatLink {
  visible?: boolean;
  buttonText?: string;
  /** Called by a tap beside the card. */
  onCancel: () => unknown;
  /** Called by the wide button, once both steps are done. */
  enter: () => unknown;
  /** The owner should read the two flags again: a bind was answered, or the user is back from another app. Also while hidden. */
  onRecheck: () => unknown;
}

const WECHAT_ACCOUNT = 1;

async function bindWeChat({ uid = '', openId = '' }: ThirdAuthData) {
  const res = await bindWXAccountAPI(uid, openId, WECHAT_ACCOUNT);
  if (res.isOk) void renewOwnRecord();
  // Also after a refusal: what the owner then reads is the truth.
  EventBus.fire('bingWXSuccess');
}

/** The two steps that reminders by WeChat need: binding the account, and following the service account. */
export function ScheduleBindWxDialog(props: Props) {
  const { visible, isBindWX, isBindFuWuHao, buttonText, onCancel, enter, onRecheck } = props;
  const lifetime = useLifetime();
  const [attempts] = useState(() => new LatestRequest(lifetime));
  const bind = useOneAtATime(bindWeChat);

  // No lock lies over the question, which WeChat may never answer.
  async function _binging() {
    const isCurrent = attempts.begin();
    const auth = await UMSocial.weixinAuth();
    // By now another user may have signed in, to whom the account would be bound.
    if (!isCurrent()) return;
    if (auth.isOk) await bind(auth.data);
    else toastError(auth.msg);
  }

  const _attention = () => (isBindWX ? navigation.push('AttentionServe') : toastError('请您先绑定微信'));
  const isUnlocked = Boolean(isBindWX && isBindFuWuHao);

  useBusEvent('bingWXSuccess', onRecheck);
  useForeground(onRecheck);

  return (
    <DialogFrame visible={visible} style={styles.card} onBackdropPress={onCancel}>
      <Text style={styles.title}>两步解锁</Text>
      <Text style={styles.tip}>温馨提示：绑定微信，并关注Quorlin服务号，即可开启推送提醒。</Text>
      <Divider />
      <Step title="1.绑定微信" isDone={!!isBindWX} text={isBindWX ? '已绑定' : '去绑定'} onPress={_binging} />
      <Step
        title="2.关注Quorlin服务号"
        isDone={!!isBindFuWuHao}
        text={isBindFuWuHao ? '已关注' : '去关注'}
        onPress={_attention}
      />
      <BindStepButton
        text={buttonText ?? '进入纹身日历'}
        disable={!isUnlocked}
        style={[styles.enter, isUnlocked && styles.unlocked]}
        onPress={enter}
      />
    </DialogFrame>
  );
}

interface StepProps {
  title: string;
  isDone: boolean;
  text: string;
  onPress: () => unknown;
}

function Step({ title, isDone, text, onPress }: StepProps) {
  return (
    <View style={[commonStyles.row, styles.step]}>
      {isDone ? (
        <CircleCheck size={18} color={colors.green} />
      ) : (
        <CircleAlert size={18} color={colors.accent} />
      )}
      <Text style={styles.stepTitle}>{title}</Text>
      <BindStepButton
        text={text}
        disable={isDone}
        style={[styles.stepButton, isDone && styles.done]}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, marginTop: -100, padding: 20, gap: 14, backgroundColor: 'rgba(255,255,255,0.97)' },
  title: { fontSize: 17, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  tip: { fontSize: 12, lineHeight: 19, color: colors.accent },
  step: { gap: 8 },
  stepTitle: { flex: 1, fontSize: 14 },
  stepButton: {
    width: 64,
    height: 28,
    paddingHorizontal: 0,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: colors.accent,
    fontSize: 12,
    color: colors.accent,
  },
  done: { borderColor: colors.faint, color: colors.muted },
  enter: {
    width: 260,
    height: 35,
    marginTop: 6,
    borderRadius: 18,
    backgroundColor: colors.faint,
    fontSize: 14,
    color: colors.white,
  },
  unlocked: { backgroundColor: colors.ink },
});
