/*
 * Provides the phone, captcha and password form used for registering and for binding a number,
 * together with the corner link and the voice captcha dialog. The form holds no values: its parent
 * passes in the refs, reads the fields through them when onSubmit fires, and decides how a captcha
 * is requested.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import type { CaptchaRequest } from '@/app/api/captcha';
import { VoiceCaptchaDialog } from '../captcha/VoiceCaptchaDialog';
import { SubmitButton } from '../components/buttons';
import { TextLink } from '../components/TextLink';
import { CaptchaInput } from '../fields/CaptchaInput';
import type { FormFields } from '../fields/FormFields';
import { PasswordInput } from '../fields/PasswordInput';
import { PhoneInput } from '../fields/PhoneInput';

export const FORM_WIDTH = 235;

/**
 * Placeholders left out reach the fields as undefined.
 */
export interface FormWording {
  submit: string;
  phonePlaceholder?: string;
  captchaPlaceholder?: string;
  passwordPlaceholder?: string;
}

interface Props {
  /**
   * Owned by the parent, which must keep the same instance between renders: the refs inside are
   * filled when the fields mount and are what its submit step reads.
   */
  fields: FormFields;
  wording: FormWording;
  /** The number shown at first. */
  phone?: string;
  /** False while its tab is out of view. */
  shown?: boolean;
  /** Answers true when a captcha was sent. */
  getCaptcha: (request: CaptchaRequest) => Promise<boolean>;
  onSubmit: () => unknown;
  onNoCaptcha?: () => unknown;
}

/** A number, its captcha and a password. */
export function CaptchaForm({ fields, wording, phone, shown, getCaptcha, onSubmit, onNoCaptcha }: Props) {
  // The captcha field gets the phone field through a function, because the ref is still empty
  // during the first render.
  const { phoneField, captchaField, passwordField } = fields;
  return (
    <>
      <PhoneInput ref={phoneField} usesPicker value={phone} placeholder={wording.phonePlaceholder} />
      <CaptchaInput
        ref={captchaField}
        placeholder={wording.captchaPlaceholder}
        getPhoneDataSource={() => phoneField.current}
        getCaptcha={(countryCode, typed) => getCaptcha({ countryCode, phone: typed })}
      />
      <PasswordInput ref={passwordField} shown={shown} placeholder={wording.passwordPlaceholder} />
      <SubmitButton text={wording.submit} onPress={onSubmit} />
      <CornerLink text="收不到验证码？" onPress={onNoCaptcha} />
    </>
  );
}

/**
 * Accepts just the text and the handler, so a caller cannot replace the corner alignment.
 */
export function CornerLink(link: Pick<ComponentProps<typeof TextLink>, 'text' | 'onPress'>) {
  return <TextLink {...link} style={styles.corner} />;
}

interface VoiceProps {
  visible: boolean;
  onClose: () => unknown;
  onRequest: () => unknown;
}

/** Offers the captcha by a phone call. Either answer closes it at once. */
export function YuyingDialog({ visible, onClose, onRequest }: VoiceProps) {
  // Closing comes first and the request is not awaited, so the dialog never waits for the server.
  // Reporting the outcome is left to onRequest.
  const confirm = () => {
    onClose();
    onRequest();
  };
  return (
    <VoiceCaptchaDialog
      visible={visible}
      content="验证码将以电话形式通知你，请注意接听"
      onCancel={onClose}
      onConfirm={confirm}
    />
  );
}

const styles = StyleSheet.create({
  corner: { alignSelf: 'flex-end' },
});
