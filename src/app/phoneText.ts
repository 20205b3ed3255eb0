const HIDDEN_DIGITS = 4;
const SHORT_NUMBER_LENGTH = 6;

export const replaceNonNumeric = (value: unknown) =>
  typeof value === 'string' ? value.replace(/\D/g, '') : '';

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
