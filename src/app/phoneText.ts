const HIDDEN_DIGITS = 4;
const SHORT_NUMBER_LENGTH = 6;

export const replaceNonNumeric = (value: unknown) =>
  typeof value === 'string' ? value.replace(/\D/g, '') : '';

/**
 * The digits of a number as it may be copied: "+86 138-0013-8000". Without the plus only a whole one loses its calling
 * code.
 */
export function phoneDigits(text: string, callingCode = 86, lengths = [11]) {
  const digits = replaceNonNumeric(text);
  const national = digits.replace(new RegExp(`^(?:00)?${callingCode}`), '');
  return text.includes('+') || lengths.includes(national.length) ? national : digits;
}

export const isNull = (text?: string | null) => !text;

/** Cuts a number around the four digits that the app never shows. */
export function splitPhoneNum(phoneNum: string | number = '') {
  const text = String(phoneNum);
  const kept = text.length === SHORT_NUMBER_LENGTH ? 1 : 3;
  return {
    startNumStr: text.slice(0, kept),
    midNumStr: text.slice(kept, kept + HIDDEN_DIGITS),
    endNumStr: text.slice(kept + HIDDEN_DIGITS),
  };
}

/** The number as it may be shown: "138****0001". */
export function disposePhoneNum(phoneNum?: string | number) {
  const { startNumStr, endNumStr } = splitPhoneNum(phoneNum);
  return `${startNumStr}****${endNumStr}`;
}

/** The same with always three digits in front; a text too short to hide any stays as it is. */
export function maskPhone(phonenum: string | undefined) {
  const digits = String(phonenum ?? '');
  return digits.length > 3 ? `${digits.slice(0, 3)}****${digits.slice(7)}` : digits;
}
