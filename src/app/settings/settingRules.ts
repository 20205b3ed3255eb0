import { address, matching, readSetting, secureAddress, type SettingRule } from './readSetting';

const word = matching(/^[a-z]+$/, 'a word of lowercase letters');

/** What each setting must be, and the placeholder that stands in for it. */
const rules = {
  API_URL: [secureAddress, 'https://api.quorlin.example'],
  MARKET_URL: [address, 'http://market.quorlin.example'],
  MARKET_WEB_URL: [address, 'https://mall.quorlin.example'],
  MARKET_FAN_SEGMENT: [word, 'fan'],
  WEB_URL: [address, 'https://www.quorlin.example'],
  PICTURE_LINK_URL: [secureAddress, 'https://www.quorlin.example/pictures'],
  CDN_URL: [address, 'https://cdn.quorlin.example'],
  UPLOAD_URL: [address, 'https://upload.quorlin.example'],
  SUGGEST_URL: [address, 'https://suggest.quorlin.example'],
  PARCEL_TRACKER_URL: [address, 'http://parcels.quorlin.example'],
  VOTE_WEB_URL: [address, 'https://vote.quorlin.example'],
  CONTEST_RULES_URL: [address, 'https://articles.quorlin.example/contest-rules'],
  SITE_URL: [address, 'https://www.quorlin.example'],
  CONTACT_EMAIL: [matching(/^\S+@\S+$/, 'an e-mail address'), 'hello@quorlin.example'],
  MAKER_NOTICE: [matching(/^.+$/, 'one line of text'), '© Quorlin 版权所有'],
  TOKEN_FIRST_WORD: [matching(/^[a-z]{4}$/, 'four lowercase letters'), 'demo'],
  TOKEN_SECOND_WORD: [matching(/^[a-z]{5}$/, 'five lowercase letters'), 'trial'],
  TOKEN_THIRD_PARTY_WORD: [word, 'guest'],
  VISIT_TOKEN_FIRST_WORD: [word, 'seen'],
  VISIT_TOKEN_SECOND_WORD: [word, 'posts'],
} satisfies Record<string, [SettingRule, string]>;

export type SettingName = keyof typeof rules;

/** The first of the values that is set, or the placeholder. */
export function chooseSetting(name: SettingName, ...values: (string | undefined)[]): string {
  const [rule, placeholder] = rules[name];
  return readSetting(`EXPO_PUBLIC_${name}`, values.find(Boolean) ?? placeholder, rule);
}

/**
 * Every setting by its variable, as the layer will take it. The bundler and the build read them here, so that a value on
 * which the layer would fail on the phone fails the build.
 *
 * @public
 */
export function readEnvironment(environment: Record<string, string | undefined>): Record<string, string> {
  const names = Object.keys(rules) as SettingName[];
  return Object.fromEntries(
    names.map((name) => [`EXPO_PUBLIC_${name}`, chooseSetting(name, environment[`EXPO_PUBLIC_${name}`])]),
  );
}
