import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { useCountdown } from '@/components/useCountdown';

interface Props {
  /** Starts a countdown from this many seconds when it rises above 0. */
  waitTime: number;
  getCaptcha: () => unknown;
  timeOver: () => unknown;
  /** The text outside a countdown. */
  idleText?: string;
}

const RESEND = '重新发送';

/** In its last second it no longer shows the count, but still ignores presses. */
export function ResendCaptchaButton({ waitTime, getCaptcha, timeOver, idleText = RESEND }: Props) {
  const { secondsLeft, start } = useCountdown();
  const onEnd = useEffectEvent(timeOver);
  useEffect(() => start(waitTime, () => onEnd()), [start, waitTime]);

  const showsCount = secondsLeft > 1;
  return (
    <Touchable style={styles.button} onPress={() => secondsLeft <= 0 && getCaptcha()}>
      <Text style={[styles.label, showsCount && styles.waiting]}>
        {showsCount ? `重新发送（${secondsLeft}）` : idleText}
      </Text>
    </Touchable>
  );
}

/** Offers a first captcha until it has been pressed. */
export function SendCaptchaButton({ getCaptcha, ...countdown }: Omit<Props, 'idleText'>) {
  const [had, setHad] = useState(false);
  const request = () => {
    setHad(true);
    getCaptcha();
  };
  return <ResendCaptchaButton {...countdown} getCaptcha={request} idleText={had ? RESEND : '获取验证码'} />;
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', justifyContent: 'center', height: 44 },
  label: { fontSize: 14, color: colors.accent, fontVariant: ['tabular-nums'] },
  waiting: { color: colors.muted },
});
