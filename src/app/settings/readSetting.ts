export interface SettingRule {
  expected: string;
  accepts(value: string): boolean;
}

const ADDRESS = /^https?:\/\/[^\s/?#]+(\/[^\s?#]*)?$/;
const LOOPBACK = /^http:\/\/(localhost|127(\.\d{1,3}){3}|\[::1\])(:\d+)?(\/|$)/;

export const address: SettingRule = {
  expected: 'an http or https address without a query',
  accepts: (value) => ADDRESS.test(value),
};

export const secureAddress: SettingRule = {
  expected: 'an https address (plain http is for loopback only)',
  accepts: (value) => ADDRESS.test(value) && (value.startsWith('https://') || LOOPBACK.test(value)),
};

export function matching(pattern: RegExp, expected: string): SettingRule {
  return { expected, accepts: (value) => pattern.test(value) };
}

/** The value, without trailing slashes. The error leaves the value out: some settings are secrets. */
export function readSetting(name: string, value: string, rule: SettingRule): string {
  if (!rule.accepts(value)) throw new Error(`The setting ${name} must be ${rule.expected}.`);
  return value.replace(/\/+$/, '');
}
