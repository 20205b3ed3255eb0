/*
 * Builds the table of video classes with their lessons, categories and teachers. Each class starts
 * as a title, a motif and optional overrides; the remaining values follow from its position in the
 * list, so moving a row changes its id, teacher and numbers.
 */
import type { TattooClass } from '@/features/exam/types';
import { ids } from './ids';
import { cycle, scatter } from './lists';
import { art, type Cdn, type Motif } from './pictures';
import { Table } from './Table';

export const CATEGORIES = [
  { _id: 'course-basics', name: '入门基础' },
  { _id: 'course-skills', name: '技法进阶' },
  { _id: 'course-styles', name: '风格专题' },
];

// prettier-ignore
export const TEACHERS = [
  { userId: ids.users.master, faith: '东方传统，从业十五年', content: '青鸾堂主理人，多届纹身艺术大赛评委。习惯把每一步拆开讲：为什么这样画，为什么这样下针。' },
  { userId: ids.users.owner, faith: '把基本功讲明白', content: '墨斋刺青主理人，带出过二十多位驻店纹身师。相信好作品来自稳定的基本功，课上的每个练习都在店里教过许多遍。' },
  { userId: ids.users.tattooist, faith: '专注细线条与水墨', content: '画了十年国画后转做纹身，擅长用针表现墨色的浓淡。课程以完整的实操记录为主，失误和补救也一并保留。' },
];

/**
 * The last entry overrides fields of the finished class, and its `free` also applies to the
 * lessons.
 */
const CLASSES: [title: string, Motif, Partial<TattooClass>?][] = [
  ['从零开始：认识机器、针型与色料', 'dagger', { free: 1 }],
  ['割线的秘密：一笔到位的深度与速度', 'snake', { vip: 1 }],
  ['东方传统的构图与规矩', 'koi'],
  ['转印与定位：让图贴着身体走', 'compass', { free: 1 }],
  ['黑灰打雾：做出干净的过渡', 'moth'],
  ['水墨纹身里的浓淡干湿', 'mountain', { vip: 1 }],
  ['消毒流程与工作台布置', 'lotus', { free: 1 }],
  ['遮盖旧纹身的三种思路', 'peony'],
];

// prettier-ignore
const LESSONS = [
  '导学：这门课怎么学', '工具与材料准备', '原理讲解', '在练习皮上分步演示', '实操全程（上）', '实操全程（下）',
  '不同部位的处理', '常见失误与补救', '恢复后的效果对比', '学员作业点评', '答疑', '总结与练习计划',
];

export function seedClasses(cdn: Cdn) {
  const classes = CLASSES.map(([title, motif, more], index) => {
    const _id = `tattoo-class-${index + 1}`;
    // The base for other figures: `learn` is a third of it, and the lessons take falling shares.
    const visit = 800 + scatter(index, 40_000);
    // Classes have 12 down to 8 lessons, cut from the end of the list: index 4 gets 12 - 4 = 8,
    // and index 5 starts again at 12. With 1200 visits, the first lesson gets 1200 / 2 = 600 and
    // the second 1200 / 3 = 400. Unless the class sets `free`, only its first lesson is free.
    const courseList = LESSONS.slice(0, 12 - (index % 5)).map((lesson, place) => ({
      _id: `${_id}-lesson-${place + 1}`,
      title: lesson,
      indexNum: place + 1,
      indexNumStr: `第${place + 1}节`,
      durationStr: `${10 + scatter(index + place, 25)}:${10 + scatter(place, 50)}`,
      visit: Math.round(visit / (place + 2)),
      free: more?.free ?? Number(place === 0),
    }));
    // `more` is spread last so that it wins over the defaults. Categories and teachers both cycle
    // by three, one step apart, so a category keeps its teacher: basics go to the owner, skills to
    // the tattooist and styles to the master.
    return {
      _id,
      title,
      visit,
      courseList,
      categoryId: cycle(CATEGORIES, index)._id,
      teacherId: cycle(TEACHERS, index + 1).userId,
      cover: cdn(art(motif, index)),
      background: cdn(`cover-${index + 21}`),
      totalNumStr: `共${courseList.length}节`,
      learn: Math.round(visit / 3),
      introduction: `《${title}》从原理讲到实操，每一节都配有近景演示和课后练习。\n建议先在练习皮上跟做，手感稳定后再用到作品上。`,
      ...more,
    };
  });
  return new Table('课程', '_id', classes);
}
