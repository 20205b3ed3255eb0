/*
 * Builds thirty further tattooists and four shops from fixed lists and adds them, with works and
 * passwords, to the tables that the world already holds. The shops go in first; then an artist is
 * derived from its index, joined to a shop and given works, and the finished batch of users is
 * appended at the end. Shops and artists are passed on as the same objects, so joining changes a
 * shop that is already listed. The index alone decides shop, approval, medals and styles, so
 * reordering the names moves these between people.
 */
import { CompanyRole } from '@/app/records/company';
import { Gender } from '@/app/records/user';
import type { Shop } from './companies';
import type { World } from './createWorld';
import { hygieneProgress } from './hygieneCourse';
import { ids } from './ids';
import { cycle, scatter, times } from './lists';
import { PASSWORD, phoneOf } from './personas';
import { art, genreTagsOf, tagOf } from './pictures';
import { places, type Place } from './places';
import { TATTOO_STYLES } from './tattooStyles';
import { daysAgo } from './time';
import { join, type User } from './users';

// prettier-ignore
const NAMES = [
  '青禾', '老猫', '阿九', '石头', '沈鹿', '大川', '桃夭', '墨鱼', '小满月', '铁生', '南枝', '阿布', '初七', '江屿', '林深',
  '老白', '米粒', '拾光', '苏木', '阿远', '知夏', '黑羽', '安安', '胡同老纪', '京墨', '北野', '云朵', '山鬼', '叶子', '子夜',
];

/** The first fill more than a page in the located city; the rest work where a ranking starts without a position. */
const IN_HANGZHOU = 22;

const SHOPS: [name: string, Place, area: number, isCertified: boolean][] = [
  ['拾光刺青', 'hangzhou', 330102, true],
  ['运河边纹身工作室', 'hangzhou', 330105, false],
  ['胡同刺青', 'beijing', 110101, true],
  ['北野堂', 'beijing', 110105, false],
];

const MEDALS = [{ handicraft_g: 1 }, { handicraft_s: 1 }, { handicraft_c: 1 }];

function addShops({ companies, cdn }: World) {
  const shops = SHOPS.map(([name, place, area, isCertified], index): Shop => ({
    ...places[place].codes,
    cityName: places[place].names.cityName,
    companyId: String(2901 + index),
    name,
    area,
    address: `文创园${index + 3}号楼`,
    logo: isCertified ? cdn(`logo-${index + 7}`) : undefined,
    v: Number(isCertified),
    certification_status: isCertified ? 5 : 0,
    hot: 5200 - index * 830,
    clerkIdList: [],
    clerkNum: 0,
  }));
  companies.all = [...companies.all, ...shops];
  return shops;
}

function addWorks({ products, cdn }: World, artist: User, index: number) {
  // Gives one to five works: index 0 gets four, index 1 gets five and index 2 gets one.
  const works = times(1 + ((index + 3) % 5), (round) => {
    // Starts from the artist's first style and moves five places a round, so the first two works
    // match the two styles in tattooStyle. Five shares no factor with the twelve styles, so an
    // artist has no style twice.
    const [, motif, description] = cycle(TATTOO_STYLES, index + round * 5);
    return {
      _id: `product-${artist.userId}-${round + 1}`,
      description,
      images: [cdn(art(motif, 3000 + index * 10 + round))],
      tag: tagOf(motif),
      genreTagStr: genreTagsOf(motif),
      userInfo: artist,
      created: daysAgo(120 + index + round * 30),
    };
  });
  products.all = [...products.all, ...works];
  // The works hold this same artist object, so the count shows in their userInfo too.
  artist.productNum = works.length;
}

/** Enough further tattooists and shops for the rankings and the staff's lists to filter and page. They come last, and have no posts. */
export function seedRankedArtists(world: World) {
  const model = world.users.get(ids.users.freelancer);
  const shops = addShops(world);
  const artists = NAMES.map((nickname, index) => {
    const userId = String(19001 + index);
    // Within a pair of shops, an index divisible by three takes the second: 0 goes to shop 1, 1
    // and 2 to shop 0, 22 to shop 2 and 24 to shop 3.
    const shop = cycle(shops, (index < IN_HANGZHOU ? 0 : 2) + (index % 3 ? 0 : 1));
    const isFemale = index % 2 === 0;
    const isApproved = index % 9 !== 8;
    // The freelancer supplies the fields that are not set below. A false condition spreads
    // nothing, so the model's value stays. Index 17 fits the medal pattern but is unapproved, so
    // it gets no medal.
    const artist: User = {
      ...model,
      ...(isApproved && index % 4 === 1 && { handicraft_v: 1, ...cycle(MEDALS, index) }),
      ...(index % 5 < 3 && { inTProgram: 1, TProgramMaintainer: '运营阿哲' }),
      userId,
      nickname,
      faith: '认真对待每一张图。',
      phonenum: phoneOf(userId),
      workPhone: phoneOf(userId),
      wxNum: `quorlin_${userId}`,
      gender: isFemale ? Gender.female : Gender.male,
      avatar: world.cdn(`avatar-${isFemale ? 'woman' : 'man'}-${40 + index}`),
      province: shop.province,
      city: shop.city,
      area: shop.area,
      v: Number(isApproved),
      bao: isApproved && index % 7 === 2,
      tattooStyle: [index, index + 5].map((place) => cycle(TATTOO_STYLES, place)[0]).join('#'),
      follower_count: 120 + scatter(index, 14_000),
      following_count: 0,
      feedNum: 0,
      feed_count: 0,
      hot: 300 + scatter(index + 50, 4000),
      healthExamination: hygieneProgress(isApproved ? 'passed' : 'barred'),
      exam: Number(isApproved),
      companyId: shop.companyId,
      companyRole: shop.clerkNum === 0 ? CompanyRole.owner : CompanyRole.tattooist,
    };
    // Has to come after the artist is built: a clerkNum of 0 makes the shop's first artist its
    // owner, and joining raises the count, so later ones become tattooists.
    join(artist, shop);
    addWorks(world, artist, index);
    world.passwords.set(userId, PASSWORD);
    return artist;
  });
  world.users.all = [...world.users.all, ...artists];
}
