import type { Id } from './records/common';
import { settings } from './settings/settings';

const webPage = (path: string) => `${settings.webUrl}${path}`;

/** The user agreement. */
export const REGISTER_PROTOCOL = webPage('/agreement/userAgreement/');
/** The privacy policy. */
export const SECRET_POLICY = webPage('/agreement/secretAgreement/');
export const RECRUIT_PROTOCOL = webPage('/agreement/employmentProtocol');
/** The list of the personal information that is collected. */
export const MATION_GATHERING_PROTOCOL = webPage('/agreement/mationGatheringAgreement');
/** The list of the information that is shared with third parties. */
export const THIRD_SHARE_PROTOCOL = webPage('/agreement/thirdShareAgreement');
export const SHOPAPPROVEPROTOCOL = webPage('/agreement/companyAuthenticationProtocol/');
/** The agreement of the real-name certification. */
export const APPROVE_PROTOCOL = webPage('/agreement/realNameAuthenticationProtocol/');

/** The article that introduces promotion. */
export const GENERALIZEINTRODUCE = webPage('/article/?_id=5ce64ebe0ab26a7ff96eac1a');

/** The QR code of the WeChat service account. */
export const FUWUHAO_QRCODE = `${settings.cdnUrl}/qrcode_for_public_fuwu_account.jpg`;

/** Stands for the platform where it is the payee. */
export const PLATFORM_AVATAR = `${settings.cdnUrl}/logo_quorlin.png`;

/** How popularity is earned. */
export const POPULARITY_PAGE = webPage('/renqi/#!/home');

/** A post, for people without the app. */
export const feedLink = (_id: string) => webPage(`/feed_detail?_id=${_id}`);

/** A portfolio, and one of its works, for people without the app. */
export const portfolioLink = (userId: Id = '') => webPage(`/portfolio/#/${userId}`);
export const workLink = (userId: Id | undefined, workId: string) =>
  `${portfolioLink(userId)}/detail/${workId}`;

/** A manuscript, for people without the app. */
export const manuscriptLink = (_id = '') => webPage(`/ms/#!/detail/${_id}`);

/** A special-price offer, for people without the app. */
export const offerLink = (_id: string) => webPage(`/n/sale/#/detail/${_id}`);

/** A picture set, and one of its pictures, for people without the app. */
export const setShareLink = (_id: string) => webPage(`/n/pictures#/${_id}`);
export const pictureShareLink = (_id: string) => webPage(`/n/pictures#/detail/${_id}`);

/** A shop's page, and the invitation to join its team, for people without the app. */
export const shopLink = (companyId: Id) => webPage(`/n/shop/#/${companyId}`);

export const shopInviteLink = (companyId: Id = '') => webPage(`/invite_tattooer/?_id=${companyId}`);

/** The page on which a customer pays a request for money. */
export const collectMoneyLink = (orderId: string) => webPage(`/n/collectMoney#/${orderId}`);
