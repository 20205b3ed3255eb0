/*
 * Seeds the Q&A topics, and cuts them down to the stub that other records carry. Each row of the
 * constant table becomes a full record with the official account as its author, so the users must
 * be seeded first.
 */
import type { InterLocution } from '@/app/records/interLocution';
import { ids } from './ids';
import type { Cdn } from './pictures';
import { Table, type Filled } from './Table';
import type { User } from './users';

export type Question = Filled<InterLocution, 'reply' | 'follower_count'> & { interLocutionId: string };

/** What posts and circles carry of a Q&A topic. */
export const questionStub = ({ interLocutionId, title, imgUrlList }: Question) => ({
  interLocutionId,
  title,
  imgUrlList,
});

// prettier-ignore
const questions: [id: string, title: string, desc: string, hot: number][] = [
  [ids.interLocutions.hot, '你的第一个纹身，背后有什么故事？', '可能是一个人、一段路，也可能只是那天天气很好。聊聊你身上第一个图案的来历吧。', 23860],
  ['402', '纹身到底有多疼？哪个部位最难熬？', '有人睡着了，有人哭着纹完。给还在犹豫的朋友一个真实的参考。', 15420],
  ['403', '家里人发现你的纹身以后，说了什么？', '藏了多久？是怎么被发现的？后来呢？', 9312],
  ['404', '怎样判断一家纹身店靠不靠谱？', '除了看作品，卫生、沟通和售后同样重要。说说你的挑店心得。', 6754],
  ['405', '纹身师最怕听到顾客说哪句话？', '纹身师们请进，这里可以放心吐槽。', 4108],
  ['406', '夏天纹身，恢复期要怎么护理？', '出汗、日晒、想游泳，夏天的恢复期该注意些什么？', 2675],
  ['407', '有纹身，对你的工作有过影响吗？', '不同行业的朋友都来说说自己的经历。', 1530],
  [ids.interLocutions.unanswered, '如果只能再纹一个图案，你会选什么？', '最后一块空位，你想留给谁？', 86],
];

export function seedInterLocutions(cdn: Cdn, users: Table<User>) {
  // The followers are derived from the heat: 23860 / 19 rounds to 1256, and 86 / 19 to 5. The
  // covers run from `cover-41` to `cover-48`, one for each row.
  const items = questions.map(([interLocutionId, title, desc, hot], index): Question => ({
    interLocutionId,
    title,
    desc,
    content: desc,
    hot,
    imgUrlList: [cdn(`cover-${index + 41}`)],
    userInfo: users.get(ids.users.official),
    reply: 0,
    follower_count: Math.round(hot / 19),
  }));
  // The items keep the order of the rows, which fall in `hot` from 23860 to 86.
  return new Table('话题', 'interLocutionId', items);
}
