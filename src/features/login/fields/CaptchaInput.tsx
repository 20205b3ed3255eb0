/*
 * Holds the typed captcha and runs the button that asks for a new one. A tap reads the number from
 * another field through `getPhoneDataSource`, passes it to `getCaptcha`, and starts the countdown
 * only when that answers true. The form reads the captcha through the ref, where the check may
 * throw.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import type { CountryCode } from '@/app/api/session';
import { useOneAtATime } from '@/components/hooks';
import { colors } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { useCountdown } from '@/components/useCountdown';
import { RESEND_SECONDS } from '../types';
import { attempt, CAPTCHA_INPUT, checked } from './checks';
import { FieldInput, FieldRow } from './parts';

/** What a reference to the field holds. */
export interface CaptchaInput {
  /** Throws when the captcha is missing or too short. */
  getValue(): string;
}

interface Props {
  placeholder?: string;
  /** Answers the field that holds the number. */
  getPhoneDataSource: () => { getValue(): string; getCountryCode(): CountryCode } | null;
  /** Answers true when a captcha was sent. */
  getCaptcha: (countryCode: CountryCode, phone: string) => Promise<boolean>;
  ref?: Ref<CaptchaInput>;
}

/** A captcha field with the button that asks for one. */
export function CaptchaInput({ placeholder = '验证码', getPhoneDataSource, getCaptcha, ref }: Props) {
  const [value, setValue] = useState('');
  // Stays true after the first captcha sent, so that the button then offers to send it again.
  const [had, setHad] = useState(false);
  const { secondsLeft: waitTime, start } = useCountdown();
  const isWaiting = waitTime > 0;
  const offer = had ? '重新获取' : '获取验证码';

  // Without a dependency list the handle is made anew on each render, so `getValue` checks the
  // latest text.
  useImperativeHandle(ref, () => ({ getValue: () => checked('captcha', value) }));

  const request = useOneAtATime(
    async (countryCode: CountryCode, phone: string) => {
      // A refusal starts no countdown, so the user can ask again at once.
      if (!(await getCaptcha(countryCode, phone))) return;
      setHad(true);
      start(RESEND_SECONDS);
    },
    (countryCode, phone) => `${countryCode} ${phone}`,
  );

  const onPress = async () => {
    const phone = getPhoneDataSource();
    // A tap during the countdown, or without a number field, does nothing. Whatever `getValue`
    // throws is shown by `attempt`.
    if (!isWaiting && phone) await request(phone.getCountryCode(), phone.getValue());
  };

  return (
    <FieldRow>
      <FieldInput {...CAPTCHA_INPUT} placeholder={placeholder} value={value} onChangeText={setValue} />
      <Touchable style={styles.button} onPress={() => attempt(onPress)}>
        <Text style={[styles.label, isWaiting && styles.waiting]}>
          {isWaiting ? `等待${waitTime}秒` : offer}
        </Text>
      </Touchable>
    </FieldRow>
  );
}

/**
 * The spread comes last, so a placeholder from the caller wins over this one.
 */
export function CaptchaInput2(props: Props) {
  return <CaptchaInput placeholder="输入验证码" {...props} />;
}

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', justifyContent: 'center', paddingLeft: 12 },
  label: { fontSize: 14, color: colors.blue },
  waiting: { color: colors.muted },
});
