import type { TattooClass } from '@/features/exam/types';
import { ids } from '../../seed/ids';
import { scatter } from '../../seed/lists';
import { art, type Motif } from '../../seed/pictures';
import type { Backend } from '../Endpoints';
import { page } from '../paging';

const category = [
  { _id: 'course-basics', name: '入门基础' },
  { _id: 'course-skills', name: '技法进阶' },
  { _id: 'course-styles', name: '风格专题' },
];

const CLASSES: [categoryIndex: number, title: string, Motif, Partial<TattooClass>?][] = [
  [0, '从零开始：认识机器、针型与色料', 'dagger', { free: 1 }],
  [1, '割线的秘密：一笔到位的深度与速度', 'snake', { vip: 1 }],
  [2, '东方传统的构图与规矩', 'koi'],
  [0, '转印与定位：让图贴着身体走', 'compass', { free: 1 }],
  [1, '黑灰打雾：做出干净的过渡', 'moth'],
  [2, '水墨纹身里的浓淡干湿', 'mountain', { vip: 1 }],
  [0, '消毒流程与工作台布置', 'lotus', { free: 1 }],
  [1, '遮盖旧纹身的三种思路', 'peony'],
];

const TEACHERS = [
  [ids.users.master, '东方传统，从业十五年'],
  [ids.users.owner, '把基本功讲明白'],
  [ids.users.tattooist, '专注细线条与水墨'],
];

/** The tattoo classroom. */
export function exam({ api, world }: Backend) {
  const classes = CLASSES.map(([categoryIndex, title, motif, more], index) => ({
    _id: `tattoo-class-${index + 1}`,
    categoryId: category[categoryIndex]?._id,
    title,
    cover: world.cdn(art(motif, index)),
    totalNumStr: `共${6 + scatter(index, 12)}节`,
    visit: 800 + scatter(index, 40_000),
    ...more,
  }));

  api.get('/new/tattoo/class/home', () => ({
    category,
    banner: world.banners.slice(0, 2),
    teacherList: TEACHERS.map(([userId, faith]) => {
      const { nickname, avatar } = world.users.get(userId);
      return { userId, faith, name: nickname, cover: avatar };
    }),
    recommendList: [
      { name: '本周热门', data: classes.slice(0, 3) },
      { name: '新课上架', data: classes.slice(3, 6) },
    ],
  }));

  api.get('/new/tattoo/class/list', ({ fields }) => ({
    list: page(
      classes.filter(({ categoryId }) => categoryId === fields.categoryId),
      fields,
    ),
  }));
}
