import { settingOverrides } from '@/platform/native';
import { address, matching, readSetting, secureAddress, type SettingRule } from './readSetting';

// The bundler only fills in variables that are spelt out in full.
const environment = {
  API_URL: process.env.EXPO_PUBLIC_API_URL,
  MARKET_URL: process.env.EXPO_PUBLIC_MARKET_URL,
  MARKET_WEB_URL: process.env.EXPO_PUBLIC_MARKET_WEB_URL,
  MARKET_FAN_SEGMENT: process.env.EXPO_PUBLIC_MARKET_FAN_SEGMENT,
  WEB_URL: process.env.EXPO_PUBLIC_WEB_URL,
  CDN_URL: process.env.EXPO_PUBLIC_CDN_URL,
  UPLOAD_URL: process.env.EXPO_PUBLIC_UPLOAD_URL,
  SUGGEST_URL: process.env.EXPO_PUBLIC_SUGGEST_URL,
  PARCEL_TRACKER_URL: process.env.EXPO_PUBLIC_PARCEL_TRACKER_URL,
  PICTURE_LINK_URL: process.env.EXPO_PUBLIC_PICTURE_LINK_URL,
  VOTE_WEB_URL: process.env.EXPO_PUBLIC_VOTE_WEB_URL,
  CONTEST_RULES_URL: process.env.EXPO_PUBLIC_CONTEST_RULES_URL,
  SITE_URL: process.env.EXPO_PUBLIC_SITE_URL,
  CONTACT_EMAIL: process.env.EXPO_PUBLIC_CONTACT_EMAIL,
  MAKER_NOTICE: process.env.EXPO_PUBLIC_MAKER_NOTICE,
  TOKEN_FIRST_WORD: process.env.EXPO_PUBLIC_TOKEN_FIRST_WORD,
  TOKEN_SECOND_WORD: process.env.EXPO_PUBLIC_TOKEN_SECOND_WORD,
  TOKEN_THIRD_PARTY_WORD: process.env.EXPO_PUBLIC_TOKEN_THIRD_PARTY_WORD,
  VISIT_TOKEN_FIRST_WORD: process.env.EXPO_PUBLIC_VISIT_TOKEN_FIRST_WORD,
  VISIT_TOKEN_SECOND_WORD: process.env.EXPO_PUBLIC_VISIT_TOKEN_SECOND_WORD,
};

function read(name: keyof typeof environment, rule: SettingRule, fallback: string) {
  return readSetting(`EXPO_PUBLIC_${name}`, settingOverrides()[name] || environment[name] || fallback, rule);
}

const word = matching(/^[a-z]+$/, 'a word of lowercase letters');

/** Everything that differs between deployments. Addresses never end in a slash. */
export const settings = {
  apiUrl: read('API_URL', secureAddress, 'https://api.quorlin.example'),
  marketUrl: read('MARKET_URL', address, 'http://market.quorlin.example'),
  /** The equipment market's own H5 pages, to which its goods are shared. */
  marketWebUrl: read('MARKET_WEB_URL', address, 'https://mall.quorlin.example'),
  /** The path segment of their edition for users who are not tattooists. */
  marketFanSegment: read('MARKET_FAN_SEGMENT', word, 'fan'),
  /** The H5 pages: agreements, articles and the targets of shared links. */
  webUrl: read('WEB_URL', address, 'https://www.quorlin.example'),
  /** An article's page asks for the picture viewer by going to this address, which is never loaded. */
  pictureLinkUrl: read('PICTURE_LINK_URL', secureAddress, 'https://www.quorlin.example/pictures'),
  cdnUrl: read('CDN_URL', address, 'https://cdn.quorlin.example'),
  uploadUrl: read('UPLOAD_URL', address, 'https://upload.quorlin.example'),
  suggestUrl: read('SUGGEST_URL', address, 'https://suggest.quorlin.example'),
  /** The outside service whose page follows an order's parcel. */
  parcelTrackerUrl: read('PARCEL_TRACKER_URL', address, 'http://parcels.quorlin.example'),
  /** The contest's voting pages, to which entries are shared. */
  voteWebUrl: read('VOTE_WEB_URL', address, 'https://vote.quorlin.example'),
  /** The article on the contest's rules. */
  contestRulesUrl: read('CONTEST_RULES_URL', address, 'https://articles.quorlin.example/contest-rules'),
  /** The product's web site, which the about screen shows and users recommend. */
  siteUrl: read('SITE_URL', address, 'https://www.quorlin.example'),
  contactEmail: read('CONTACT_EMAIL', matching(/^\S+@\S+$/, 'an e-mail address'), 'hello@quorlin.example'),
  /** The line at the foot of the about screen. */
  makerNotice: read('MAKER_NOTICE', matching(/^.+$/, 'one line of text'), '© Quorlin 版权所有'),
  tokenFirstWord: read('TOKEN_FIRST_WORD', matching(/^[a-z]{4}$/, 'four lowercase letters'), 'demo'),
  tokenSecondWord: read('TOKEN_SECOND_WORD', matching(/^[a-z]{5}$/, 'five lowercase letters'), 'trial'),
  tokenThirdPartyWord: read('TOKEN_THIRD_PARTY_WORD', word, 'guest'),
  visitTokenFirstWord: read('VISIT_TOKEN_FIRST_WORD', word, 'seen'),
  visitTokenSecondWord: read('VISIT_TOKEN_SECOND_WORD', word, 'posts'),
};
