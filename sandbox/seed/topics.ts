/*
 * Builds the circles and then the classes that group them. The circles come first, because a class
 * is filled by picking from the finished table by id. A circle's figures are derived from its
 * member count, and its picture from its motif and position.
 */
import type { Topic, TopicClassify } from '@/app/records/topic';
import { ids } from './ids';
import { questionStub, type Question } from './interLocutions';
import { art, type Cdn, type Motif } from './pictures';
import { Table, type Filled } from './Table';

export type Circle = Filled<Topic, 'follower_count' | 'feedNum'>;

const announcement = {
  announcementContent: '发帖前请先读一读圈子公约',
  announcementFeedId: ids.feeds.announcement,
};

// prettier-ignore
const circles: [id: string, title: string, Motif, members: number, desc: string, Partial<Topic>?][] = [
  [ids.topics.joined, '小清新纹身', 'butterfly', 48213, '小小一枚，刚刚好。分享细线条和小图案。', { ...announcement, hot: 1, unreadCount: 12 }],
  ['302', '东方传统', 'koi', 35670, '龙、鲤、牡丹与浪，老图案里有讲不完的规矩和故事。', { hot: 1, unreadCount: 3 }],
  ['303', '水墨丹青', 'mountain', 21094, '浓淡干湿，皮肤上的写意。'],
  ['304', '黑灰写实', 'moth', 18432, '只用黑与灰，画出光。'],
  [ids.topics.notJoined, '复古美式', 'swallow', 9865, '粗线条和饱和色的爱好者集合。', { hot: 1 }],
  ['306', '第一次纹身', 'moon', 52781, '新手的问题在这里都不算傻问题。', { hot: 1, unreadCount: 128 }],
  ['307', '恢复与护理', 'lotus', 14306, '三分靠扎，七分靠养。'],
  ['308', '晒晒我的纹身', 'rose', 67120, '别藏着了，让大家看看。'],
  [ids.topics.tattooistsOnly, '纹身师茶水间', 'dagger', 7642, '聊机器、聊色料、聊今天遇到的客人。', { privilege: '1' }],
  ['310', '每日手稿', 'snake', 12958, '一天一张，手不能生。'],
  ['311', '几何与点刺', 'mandala', 8317, '秩序本身就很好看。'],
  ['312', '女孩的纹身', 'peony', 30544, '我的身体，我的花园。', { privilege: '4' }],
];

/**
 * Ids are written out here while three circles take theirs from ids.topics, so those must be 301,
 * 305 and 309 for the classes to find them. A circle may be in more than one class, as 301 is.
 */
const classes: [name: string, topicIds: string[]][] = [
  ['风格流派', ['301', '302', '303', '304', '305', '311']],
  ['新手入门', ['306', '307']],
  ['生活分享', ['308', '312', '301']],
  ['同行交流', ['309', '310']],
];

export function seedTopics(cdn: Cdn, interLocutions: Table<Question>) {
  // Posts are a seventh of the members, rounded: 48213 gives 6888. Questions go to indexes 0, 5
  // and 10 only. The optional extras are spread last, so they win over the values set here.
  const items = circles.map(([topicId, title, motif, members, desc, more], index): Circle => ({
    topicId,
    title,
    originalTitle: title,
    desc,
    imgUrlList: [cdn(art(motif, index, 'square'))],
    thumbUrlList: [cdn(art(motif, index, 'square'))],
    follower_count: members,
    joinNum: members,
    feedNum: Math.round(members / 7),
    public: 1,
    topicTabs: [
      { title: '热门', param: 1 },
      { title: '最新', param: 0 },
    ],
    interLocutionList: index % 5 === 0 ? interLocutions.pick(['401', '402']).map(questionStub) : undefined,
    ...more,
  }));
  return new Table('圈子', 'topicId', items);
}

export function seedTopicClasses(topics: Table<Circle>): Required<TopicClassify>[] {
  return classes.map(([name, topicIds], index) => ({
    _id: `class-${index + 1}`,
    name,
    topicList: topics.pick(topicIds),
  }));
}
