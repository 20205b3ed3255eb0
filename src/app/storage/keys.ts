import { getOwnerInfo } from '../store/store';

// Installed apps hold entries under these texts, so each stays as it is, misspellings included.

/** The signed-in user's own entry under `key`. */
export const userKey = (key: string) => `${key}${getOwnerInfo().userId ?? ''}`;

// Search histories, one of each for the device.
export const SEARCH_HISTORY_KEY = 'SEARCHHISTORYKEY';
export const MARKET_SEARCH_HISTORY_KEY = 'MARKETSEARCHHISTORYKEY';
export const MANUSCRIPT_SEARCH_HISTORY_KEY = 'MANUSCRIPTSEARCHHISTORYKEY';
export const PICTYRE_SEARCH_HISTORY_KEY = 'PICTYRESEARCHHISTORYKEY';
export const GALLERY_SEARCH_HISTORY_KEY = 'GALLERYSEARCHHISTORYKEY';

// Seen marks, one of each for the device.
export const CHANGE_BG_KEY = 'isChangeBgDialog:';
export const PICTURES_CREATE_KEY = 'picturesCreateKey';
export const FIRST_ALERT_WORK_VOTE = 'FIRSTALERTWORKVOTE';
export const FIRST_SHOW_DISMISS_AD_RED_DOT_IN_FAN_MINE_KEY = 'FIRSTSHOWDISMISSADREDDOTINFANMINEKEY';
export const MINE_VERIFICATION_GUIDE = 'MINEVERIFICATIONGUIDE';
export const SHOW_JOIN_COMPANY_TIP = 'showJoinCompanyTip';
export const TRAINING_READING_KEY = 'TRAININGREADING';
export const APPRENTICE_READING_KEY = 'APPRENTICEREADING';
export const SHOP_ATTENTION_GUIDE = 'SHOPATTENTIONGUIDE';
export const STORE_COUPON_HINT_KEY = 'notShowStoreCouponHint';
export const Message_GUIDE = 'MESSAGEGUIDE';

// Seen marks of one user: pass them through `userKey`.
export const SCHEDULE_BIND_WX_KEY = 'isShowScheduleDialog:';
export const FIRST_HOTPACKET_KEY = 'getFirstHotPacket:';
export const FIRST_ISSUE_MANUSCRIPT_KEY = 'FIRSTISSUEMANUSCRIPTKEY';
export const FIRST_FREE_ISSUE_MANUSCRIPT_KEY = 'FIRSTFREEISSUEMANUSCRIPTKEY';
/** The text of `FIRST_ALERT_WORK_VOTE`; the user's id keeps the two entries apart. */
export const FIRST_ALERT_SPECIAL_TATTOO = 'FIRSTALERTWORKVOTE';
export const FIRST_ALERT_SPECIAL_TATTOO_GROUPON = 'FIRSTALERTSPECIALTATTOOGROUPON';
export const FIRST_ALERT_SPECIAL_TATTOO_ONCE = 'FIRSTALERTSPECIALTATTOOONCE';
export const FIRST_ALERT_SPECIAL_TATTOO_KILL = 'FIRSTALERTSPECIALTATTOOKILL';
export const FIRST_ALERT_TATTOO_CLASS_NAME_APPROVE_KEY = 'FIRSTTATTOOCLASSNAMEAPPROVEKEY';
export const FIRST_ALERT_DISLODGE_AD_IN_MSLIST_KEY = 'FIRSTALERTDISLODGEADINMSLISTKEY';
export const FIRST_ALERT_DISLODGE_AD_IN_TATTOO_CLASS_HOME_KEY = 'FIRSTALERTDISLODGEADINTATTOOCLASSHOMEKEY';
/** @public */
export const RANK_SHOW_SHOP_TIP = 'RANKSHOWSHOPTIPQIANYUE';

/** A seen mark of one circle: the circle's id follows. */
export const CIRCLE_CONTENT_TIP = 'CIRCLECONTENTTIP';

// The city last chosen on the rankings, as JSON text; kept in `memory`, for each user.
/** @public */
export const RANK_SYNC_SAME_CITY = 'RANKSYNCSAMECITY';
export const RANK_SYNC_SAME_CITY_NEW = 'RANKSYNCSAMECITYNew';

/** The names of the tattoo elements, joined by "#". */
export const ELEMENT_LIST_LOCAL = 'ELEMENTLISTLOCAL';

/** The onboarding guide's answers as JSON text; kept straight in the platform's storage, for each user. */
export const GUIDE_INFO = 'GUIDEINF';

// The personalisation switches of signed-in users and of tourists, one of each for the device.
export const FEATURESETTINGOPEN = 'FEATURESETTINGOPEN';
export const TOURISTFEATURESETTINGOPEN = 'TOURISTFEATURESETTINGOPEN';

export const IS_FIRST_PUBLISH_FEED = 'ISFIRSTPUBLISHFEED';
