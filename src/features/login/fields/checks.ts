import { dropPinyinGaps } from '@/app/http/encoding';
import { toastError } from '@/app/toast';
import { isNull } from '@/app/phoneText';

export const CAPTCHA_LENGTH = 6;
/** Of every captcha field. With these names iOS and Android offer the code from the text message. */
export const CAPTCHA_INPUT = {
  keyboardType: 'numeric',
  maxLength: CAPTCHA_LENGTH,
  textContentType: 'oneTimeCode',
  autoComplete: 'sms-otp',
} as const;
export const MIN_PASSWORD_LENGTH = 6;
export const MAX_PASSWORD_LENGTH = 20;

const RULES = {
  phone: { minLength: 6, missing: '手机号不能为空！', short: '手机号长度不能小于6位' },
  captcha: { minLength: CAPTCHA_LENGTH, missing: '验证码不能为空！', short: '验证码长度不能小于6位' },
  password: { minLength: MIN_PASSWORD_LENGTH, missing: '密码不能为空！', short: '密码长度不能小于6位' },
};

/** Answers the value, or throws an error whose message is the text to show. */
export function checked(field: keyof typeof RULES, value: string) {
  const { minLength, missing, short } = RULES[field];
  if (isNull(value)) throw new Error(missing);
  if (dropPinyinGaps(value).length < minLength) throw new Error(short);
  return value;
}

/** Runs a step that may throw, as the fields' checks do. An error's message is shown, and nothing answered. */
export async function attempt<Result>(step: () => Promise<Result>) {
  try {
    return await step();
  } catch (error) {
    toastError(error instanceof Error ? error.message : String(error));
    return undefined;
  }
}
