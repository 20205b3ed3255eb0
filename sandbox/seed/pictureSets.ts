/*
 * Fills picture sets with pictures already present in the seeded posts and works, so each saved
 * picture can name its source. seedPictureSets first gathers a pool from both, then gives every
 * album the pool pictures that show its motifs. Posts, works and users must exist before it runs.
 */
import { FeedChannel } from '@/app/records/feed';
import type { PictureSet, PictureSetPic } from '@/app/records/pictureSet';
import type { Post } from './feeds';
import { ids } from './ids';
import { scatter } from './lists';
import type { Motif } from './pictures';
import type { Work } from './products';
import { Table, type Filled } from './Table';
import type { User } from './users';

export type Album = Filled<PictureSet, 'picsList' | 'pictureCount' | 'like_count' | 'follower_count'> & {
  ownerId: string;
  ownerInfo: User;
};

const { fan, tattooist, owner, staff, master, otherFan } = ids.users;

const albums: [ownerId: string, title: string, Motif[], Partial<Album>?][] = [
  [fan, '想纹的小图', ['sprig', 'moon']],
  [fan, '只给自己看', ['snake'], { isPublic: 0 }],
  [staff, '东方传统精选', ['koi', 'wave', 'peony'], { select: 1, followUpdateTip: 1 }],
  [tattooist, '水墨参考', ['mountain', 'lotus'], { select: 1 }],
  [fan, '明年的计划', []],
  [master, '花与蝶', ['rose', 'butterfly'], { select: 1 }],
  ['10021', '点刺的耐心', ['mandala'], { select: 1 }],
  ['10022', '水手的皮肤', ['swallow', 'dagger']],
  [otherFan, '月亮收集册', ['moon']],
  [owner, '牡丹百态', ['peony'], { select: 1 }],
  ['10024', '把海带在身上', ['wave']],
  ['10020', '暗夜生物', ['moth', 'snake']],
  ['10029', '在路上', ['compass', 'mountain']],
  ['10026', '轻一点，再轻一点', ['feather', 'butterfly']],
];

/** Sets whose pictures were saved from the seed's posts and works. */
export function seedPictureSets(users: Table<User>, posts: Post[], works: Work[]) {
  // Takes at most two pictures from each source and stores the source under feed or product,
  // according to kind. A source without pictures adds nothing.
  const savedFrom = (
    kind: 'feed' | 'product',
    { _id, userInfo, created }: Post | Work,
    urls: string[] = [],
  ) =>
    urls
      .slice(0, 2)
      .map((image_url) => ({ image_url, updated: created, [kind]: { _id, userInfo, updated: created } }));
  const pool = [
    ...posts.flatMap((post) => savedFrom('feed', post, post.image_urls)),
    ...works.flatMap((work) => savedFrom('product', work, work.images)),
  ];

  const items = albums.map(([ownerId, title, motifs, more], index): Album => {
    const _id = `set-${index + 1}`;
    // The motif is recognised by its name between dashes in the address, as in work-koi-5, so cdn
    // must leave the key readable. An album without motifs matches nothing. The spread gives each
    // set its own picture objects, though the nested source is shared.
    const picsList = pool
      .filter(({ image_url }) => motifs.some((motif) => image_url.includes(`-${motif}-`)))
      .map((picture, n): PictureSetPic => ({
        ...picture,
        _id: `${_id}-pic-${n + 1}`,
        like_count: 0,
        feedChannel: more?.select ? [FeedChannel.gallery] : [],
      }));
    // The counts derive from the pictures found, so the empty album has zero visits and shares and
    // an empty cover. A row that overrode picsList would not update them.
    return {
      _id,
      title,
      ownerId,
      ownerInfo: users.get(ownerId),
      isPublic: 1,
      cover: picsList[0]?.image_url ?? '',
      picsList,
      pictureCount: picsList.length,
      visitCount: picsList.length * (40 + scatter(index, 400)),
      shareCount: picsList.length * 2,
      like_count: 0,
      follower_count: 0,
      ...more,
    };
  });
  return new Table('图集', '_id', items);
}
