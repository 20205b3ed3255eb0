export interface Country {
  code: number;
  name: string;
}

export const DEFAULT_COUNTRY_CODE = 86;
const DEFAULT_MAX_LENGTH = 11;

/** Where the app can be used from, with the lengths that a number may have there. */
export const COUNTRIES = [
  { code: 86, name: '中国大陆', lengths: [11] },
  { code: 852, name: '中国香港', lengths: [6] },
  { code: 853, name: '中国澳门', lengths: [6] },
  { code: 886, name: '中国台湾', lengths: [9, 10] },
];

export const lengthsOf = (countryCode: number) =>
  COUNTRIES.find(({ code }) => code === countryCode)?.lengths ?? [];

export const maxLengthOf = (countryCode: number) => lengthsOf(countryCode).at(-1) ?? DEFAULT_MAX_LENGTH;

export const isValidPhoneNum = (countryCode: number, phoneNum: string) =>
  lengthsOf(countryCode).includes(phoneNum.length);
