/*
 * Seeds the portfolios of the approved tattooists. seedProducts deals works out in rounds, one per
 * artist per round, so that neighbouring works come from different artists while several still
 * have works left. The position in that sequence then sets each work's id, age and pictures.
 */
import type { Product } from '@/app/records/product';
import { ids } from './ids';
import { cycle, times } from './lists';
import { art, genreTagsOf, tagOf, type Cdn, type Motif } from './pictures';
import { Table, type Filled } from './Table';
import { hoursAgo } from './time';
import { isTattooist, type User } from './users';

export type Work = Filled<Product, 'images' | 'created'> & { userInfo: User };

const subjects: [Motif, title: string, part: string, story: string][] = [
  ['wave', '逆流', '手臂', '客人考了三年才上岸，说想纹一道不肯回头的浪。'],
  ['rose', '三十岁的玫瑰', '肩部', '没有勾黑线，全靠颜色的深浅把花瓣托出来。'],
  ['mountain', '远山如黛', '背部', '照着客人老家窗外的山画的。'],
  ['moth', '趋光', '胸部', '翅膀上的绒毛用单针一根根带出来，两次完成。'],
  ['peony', '国色', '腿部', '传统的构图，配色压暗了一些，更耐看。'],
  ['swallow', '归燕', '手部', '在外十年，今年终于回家了。'],
  ['mandala', '万象', '背部', '以脊柱为轴，十二等分，全部点刺。'],
  ['koi', '听涛', '手臂', '鱼身顺着肌肉的走向，抬手的时候会游。'],
  ['butterfly', '庄周', '颈部', '硬币大小，藏在头发下面。'],
  ['snake', '缠', '腿部', '直接在皮肤上起稿，绕了两圈半。'],
  ['lotus', '一池清梦', '腰部', '三种灰，一点朱红。'],
  ['compass', '向北', '手臂', '刻度里藏着一个只有他自己知道的日期。'],
  ['moon', '盈亏', '脚部', '有圆有缺，都是月亮。'],
  ['dagger', '锋芒', '腿部', '粗线、实色、大留白，老规矩。'],
  ['feather', '轻', '腹部', '盖住了一道旧疤，羽轴就是疤的走向。'],
  ['sprig', '春日来信', '肩部', '从客人带来的干花里挑了一枝。'],
  ['koi', '年年有余', '腿部', '一红一黑，是送给一对双胞胎的。'],
];

/** Long enough to page; every other approved tattooist has three works. */
const portfolioSizes = new Map<string, number>([
  [ids.users.tattooist, 14],
  [ids.users.master, 8],
  [ids.users.owner, 6],
]);

export function seedProducts(cdn: Cdn, users: Table<User>) {
  // Official accounts are left out even when they count as approved tattooists.
  const approved = users.all.filter((user) => isTattooist(user) && user.v === 1 && !user.officialAccount);
  // The artists with a set portfolio size come first, and the Set drops their second appearance
  // from the approved list.
  const artists = [...new Set([...users.pick([...portfolioSizes.keys()]), ...approved])];
  // The largest size, 14, sets the number of rounds, so it must not fall below the default of 3.
  // An artist who has run out returns an empty array, which flatMap removes.
  const turns = times(Math.max(...portfolioSizes.values()), (round) =>
    artists.flatMap((artist, place) =>
      round < (portfolioSizes.get(artist.userId) ?? 3) ? { artist, round, place } : [],
    ),
  );

  const items = turns.flat().map(({ artist, round, place }, index): Work => {
    // Steps of two through 17 subjects do not repeat for one artist within 17 rounds, enough for
    // the longest portfolio. With an even number of subjects they would repeat after half the
    // list.
    const [motif, title, part, description] = cycle(subjects, place + round * 2);
    // Variants start at 1000 to stay clear of the low ones that offers.ts draws with the same art
    // keys. Each work is 31 hours older than the one before, and an artist's first-round work is
    // the one marked top.
    return {
      _id: `product-${index + 1}`,
      title,
      description,
      images: times(3 - (index % 3), (n) => cdn(art(motif, 1000 + index * 10 + n))),
      tag: `${part}#${tagOf(motif)}`,
      genreTagStr: `partTags:${part}##${genreTagsOf(motif)}`,
      top: round === 0 ? 1 : 0,
      userInfo: artist,
      created: hoursAgo(5 + index * 31),
    };
  });
  return new Table('作品', '_id', items);
}
