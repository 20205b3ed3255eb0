import type { AdBanner } from '@/app/records/adBanner';
import { seedActivity } from './activity';
import { seedCompanies } from './companies';
import { seedPosts, seedWorkPosts } from './feeds';
import { ids } from './ids';
import { seedInterLocutions } from './interLocutions';
import { seedManuscripts } from './manuscripts';
import { PASSWORD } from './personas';
import { sketch, type Cdn } from './pictures';
import { seedPictureSets } from './pictureSets';
import { seedProducts } from './products';
import { Relation } from './Relation';
import { Table } from './Table';
import { seedTopicClasses, seedTopics } from './topics';
import { seedUsers } from './users';

const WEB_PAGE = 2;
const BANNER_TITLES = ['第一次纹身前，先读这一篇', '本周精选：东方传统', '夏日恢复期护理指南'];
const PRICE_SHEET =
  '硬币大小 500 元起，手掌大小 1500 元起。\n大图按小时计费，定金可抵尾款。\n一年内免费补色一次。';

function createRecords(origin: string) {
  const cdn: Cdn = (key) => (/^(https?:|\/|$)/.test(key) ? key : `${origin}/cdn/${key}`);
  const companies = seedCompanies(cdn);
  const users = seedUsers(cdn, companies);
  const interLocutions = seedInterLocutions(cdn, users);
  const topics = seedTopics(cdn, interLocutions);
  const products = seedProducts(cdn, users);
  const manuscripts = seedManuscripts(cdn, users);
  const posts = seedPosts({ cdn, users, topics, interLocutions });
  const feeds = [...posts, ...seedWorkPosts(products), ...manuscripts.all.slice(0, 3)];
  feeds.sort((a, b) => Number(a.created < b.created) - Number(a.created > b.created));
  const { tattooist, owner, master } = ids.users;
  let lastId = 90000;

  return {
    origin,
    cdn,
    newId: () => String(++lastId),
    users,
    companies,
    topics,
    topicClasses: seedTopicClasses(topics),
    interLocutions,
    feeds: new Table('动态', '_id', feeds),
    products,
    manuscripts,
    pictureSets: seedPictureSets(users, posts, products.all),
    /** Of users, shops, circles, Q&A topics and picture sets. */
    follows: new Relation(),
    /** Of posts, comments, replies, picture sets and their pictures. */
    likes: new Relation(),
    /** Of posts, works and manuscripts. */
    favorites: new Relation(),
    blocks: new Relation(),
    /** By user id. */
    passwords: new Map(users.all.map(({ userId }) => [userId, PASSWORD])),
    /** By user id. */
    priceSheets: new Map<string, { content?: string; image_urls?: string[] }>(
      [tattooist, owner, master].map((id) => [
        id,
        { content: PRICE_SHEET, image_urls: [cdn(sketch('lotus', 1))] },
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
  const world = createRecords(origin);
  seedActivity(world);
  return world;
}
