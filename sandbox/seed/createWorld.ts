import type { AdBanner } from '@/app/records/adBanner';
import { seedActivity } from './activity';
import { seedArticles } from './articles';
import { seedApprovals } from './approvals';
import { Bills } from './Bills';
import { seedChats } from './Chats';
import { seedCompanies } from './companies';
import { seedContest } from './contest/contest';
import { seedTraining } from './cultivations';
import { seedEmployments } from './employments';
import { seedExhibitions } from './exhibitions';
import { seedPosts, seedWorkPosts } from './feeds';
import { seedAttempts } from './hygieneCourse';
import { ids } from './ids';
import { seedInterLocutions } from './interLocutions';
import { seedBuyers } from './mall/buyers';
import { seedMall } from './mall/mall';
import { seedManuscriptOrders, seedManuscripts } from './manuscripts';
import { seedOfferOrders } from './offerOrders';
import { seedOffers } from './offers';
import { PASSWORD } from './personas';
import type { Cdn } from './pictures';
import { seedPictureSets } from './pictureSets';
import { seedProducts } from './products';
import { seedRankedArtists } from './rankedArtists';
import { Relation } from './Relation';
import { ReviewDesk } from './ReviewDesk';
import { seedSecondHand } from './secondHand';
import { seedShopRecords } from './shopRecords';
import { seedStoreCoupons } from './storeCoupons';
import { seedStaffRecords } from './staffRecords';
import { Table } from './Table';
import { seedTopicClasses, seedTopics } from './topics';
import { seedUsers } from './users';
import { Wallets } from './wallets';
import { WeChatLinks } from './WeChatLinks';

const WEB_PAGE = 2;
const BANNER_TITLES = ['第一次纹身前，先读这一篇', '本周精选：东方传统', '夏日恢复期护理指南'];
const PRICE_SHEET =
  '硬币大小 500 元起，手掌大小 1500 元起。\n大图按小时计费，定金可抵尾款。\n一年内免费补色一次。';

/**
 * Kept apart from `createWorld` so that `World` can be inferred from what it returns. A table
 * added to the returned object joins the type by itself.
 */
function createRecords(origin: string) {
  // Full web addresses, paths that begin with a slash and empty keys pass through unchanged; other
  // keys are put under `/cdn/` of the origin. A key that has already been turned into an address
  // can therefore be passed in again without harm.
  const cdn: Cdn = (key) => (/^(https?:|\/|$)/.test(key) ? key : `${origin}/cdn/${key}`);
  const companies = seedCompanies(cdn);
  // Needs the shops to exist already, because users are added to their shops as they are made.
  const users = seedUsers(cdn, companies);
  const interLocutions = seedInterLocutions(cdn, users);
  const topics = seedTopics(cdn, interLocutions);
  const products = seedProducts(cdn, users);
  const manuscripts = seedManuscripts(cdn, users);
  const posts = seedPosts({ cdn, users, topics, interLocutions });
  // A new array, so that the sort below leaves `posts` in draft order for the offers and picture
  // sets. The posts in it are still the same objects.
  const feeds = [...posts, ...seedWorkPosts(products), ...manuscripts.all.slice(0, 3)];
  feeds.push(...seedSecondHand(cdn, users));
  // Newest first, by comparing the `created` strings, which must therefore sort as text in order
  // of time. Equal times give 0 and keep their order.
  feeds.sort((a, b) => Number(a.created < b.created) - Number(a.created > b.created));
  const offers = seedOffers(cdn, companies, users, posts);
  const { tattooist, owner, master } = ids.users;
  // Belongs to this world alone. `newId` raises it before use, so the first new id is "90001";
  // seeded ids must stay clear of that range.
  let lastId = 90000;

  // The shop and staff seeders return several records at once, spread straight into the world, so
  // their keys must not clash with the names here. The price sheets cover three users; looking up
  // anyone else gives undefined.
  return {
    origin,
    cdn,
    newId: () => String(++lastId),
    users,
    companies,
    ...seedShopRecords(cdn, companies, users),
    topics,
    topicClasses: seedTopicClasses(topics),
    interLocutions,
    feeds: new Table('动态', '_id', feeds),
    articles: seedArticles(origin, cdn, users),
    employments: seedEmployments(cdn, users),
    contest: seedContest(cdn, users),
    exhibitions: seedExhibitions(origin, cdn, users),
    training: seedTraining(users),
    products,
    manuscripts,
    manuscriptOrders: seedManuscriptOrders(manuscripts, users),
    offers,
    offerOrders: seedOfferOrders(offers, users),
    mall: seedMall(cdn, users.all),
    buyers: seedBuyers(cdn),
    approvals: seedApprovals(cdn),
    storeCoupons: seedStoreCoupons(cdn),
    pictureSets: seedPictureSets(users, posts, products.all),
    /** Of users, shops, circles, Q&A topics and picture sets. */
    follows: new Relation(),
    /** Of posts, comments, replies, picture sets and their pictures. */
    likes: new Relation(),
    /** Of posts, works, manuscripts and offers. */
    favorites: new Relation(),
    blocks: new Relation(),
    examAttempts: seedAttempts(cdn),
    ...seedStaffRecords(users),
    readNotices: new Relation(),
    chats: seedChats(cdn, users),
    bills: new Bills(),
    reviewDesk: new ReviewDesk(),
    wallets: new Wallets(users),
    weChatLinks: new WeChatLinks(),
    /** By user id. */
    passwords: new Map(users.all.map(({ userId }) => [userId, PASSWORD])),
    /** By user id. */
    priceSheets: new Map<string, { content?: string; image_urls?: string[] }>(
      [tattooist, owner, master].map((id) => [
        id,
        { content: PRICE_SHEET, image_urls: [cdn('prices_W_750X1000')] },
      ]),
    ),
    banners: BANNER_TITLES.map((title, index): AdBanner => ({
      title,
      img: cdn(`banner-${index + 1}_W_750X300`),
      type: WEB_PAGE,
      url: `${origin}/web/article/${index + 1}`,
    })),
  };
}

/** Everything that the stand-in servers know. Handlers change it in place. */
export type World = ReturnType<typeof createRecords>;

/** The same on every call, except that its times count back from now. */
export function createWorld(origin: string): World {
  // The records must be complete first, since both seeders below take the whole world and change
  // it in place.
  const world = createRecords(origin);
  seedActivity(world);
  seedRankedArtists(world);
  return world;
}
