/*
 * Draws the form that signs in with a phone number and a password, and lets its number be filled
 * in from elsewhere too. A parent does so through the ref, and the password reset screen through a
 * callback handle that it is given when it opens. Both go through the refs in one `FormFields`
 * object, which is also where a submit reads the values from, so no field text is held in this
 * component's own state.
 */
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { createHandle } from '@/app/navigation/callbackHandle';
import { navigation } from '@/app/navigation/navigation';
import { useNav } from '@/app/navigation/ScreenNav';
import { useLifetime, useSendAndLeave } from '@/components/hooks';
import { AccountPage } from '../components/AccountPage';
import { SubmitButton } from '../components/buttons';
import { loadLastPhoneNum, ownHome } from '../enterApp';
import { attempt } from '../fields/checks';
import { FormFields } from '../fields/FormFields';
import { PasswordInput } from '../fields/PasswordInput';
import { PhoneInput } from '../fields/PhoneInput';
import { loginByPassword } from '../passwordLogin';
import { ThirdLoginBar } from '../third/ThirdLoginBar';
import { CornerLink, FORM_WIDTH } from './CaptchaForm';

/** What a reference to the tab holds. */
export interface LoginTab {
  /** Takes over a number that turned out to be registered. */
  registerToLogin(countryCode: number, phone: string): void;
}

interface Props {
  shown: boolean;
  ref: Ref<LoginTab>;
}

export function LoginTab({ shown, ref }: Props) {
  const nav = useNav();
  const lifetime = useLifetime();
  // The lazy initializer builds the fields once per mount; a new object on each render would lose
  // the inputs that the earlier refs point to.
  const [fields] = useState(() => new FormFields());
  const { phoneField, passwordField } = fields;
  const fill = (phone: string, countryCode: number) => phoneField.current?.fill(phone, countryCode);

  useImperativeHandle(ref, () => ({
    registerToLogin(countryCode, phone) {
      fill(phone, countryCode);
      passwordField.current?.focus();
    },
  }));

  useEffect(() => {
    void loadLastPhoneNum().then((last) => {
      // The stored number arrives late, so it is dropped when the field has been filled by then.
      if (last && !fields.readNumber().phone) fields.phoneField.current?.fill(last);
    });
  }, [fields]);

  const submit = useSendAndLeave(async () => {
    const { phone, countryCode } = fields.readNumber();
    await loginByPassword(nav, { account: phone, password: fields.readPassword(), countryCode }, ownHome);
  });

  // The handle is called with the phone first and the country code second, the order that `fill`
  // takes them in.
  const forgetPassword = () =>
    navigation.push('ForgetPassword', { isFromLogin: true, onSuccess: createHandle(lifetime, fill) });

  return (
    <AccountPage width={FORM_WIDTH} style={tabStyles.form} bottom={<ThirdLoginBar />}>
      <PhoneInput ref={phoneField} usesPicker />
      <PasswordInput ref={passwordField} shown={shown} />
      <SubmitButton text="登录" onPress={() => attempt(submit)} />
      <CornerLink text="忘记密码？" onPress={forgetPassword} />
    </AccountPage>
  );
}

export const tabStyles = StyleSheet.create({
  form: { paddingTop: 56 },
});
