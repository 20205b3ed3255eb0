import { settingOverrides } from '@/platform/native';
import { chooseSetting, type SettingName } from './settingRules';

// The bundler only fills in variables that are spelt out in full.
const environment: Record<SettingName, string | undefined> = {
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

const read = (name: SettingName) => chooseSetting(name, settingOverrides()[name], environment[name]);

/** Everything that differs between deployments. Addresses never end in a slash. */
export const settings = {
  apiUrl: read('API_URL'),
  marketUrl: read('MARKET_URL'),
  /** The equipment market's own H5 pages, to which its goods are shared. */
  marketWebUrl: read('MARKET_WEB_URL'),
  /** The path segment of their edition for users who are not tattooists. */
  marketFanSegment: read('MARKET_FAN_SEGMENT'),
  /** The H5 pages: agreements, articles and the targets of shared links. */
  webUrl: read('WEB_URL'),
  /** An article's page asks for the picture viewer by going to this address, which is never loaded. */
  pictureLinkUrl: read('PICTURE_LINK_URL'),
  cdnUrl: read('CDN_URL'),
  uploadUrl: read('UPLOAD_URL'),
  suggestUrl: read('SUGGEST_URL'),
  /** The outside service whose page follows an order's parcel. */
  parcelTrackerUrl: read('PARCEL_TRACKER_URL'),
  /** The contest's voting pages, to which entries are shared. */
  voteWebUrl: read('VOTE_WEB_URL'),
  /** The article on the contest's rules. */
  contestRulesUrl: read('CONTEST_RULES_URL'),
  /** The product's web site, which the about screen shows and users recommend. */
  siteUrl: read('SITE_URL'),
  contactEmail: read('CONTACT_EMAIL'),
  /** The line at the foot of the about screen. */
  makerNotice: read('MAKER_NOTICE'),
  tokenFirstWord: read('TOKEN_FIRST_WORD'),
  tokenSecondWord: read('TOKEN_SECOND_WORD'),
  tokenThirdPartyWord: read('TOKEN_THIRD_PARTY_WORD'),
  visitTokenFirstWord: read('VISIT_TOKEN_FIRST_WORD'),
  visitTokenSecondWord: read('VISIT_TOKEN_SECOND_WORD'),
};
