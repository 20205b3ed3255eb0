import { parseList } from '@/app/json';
import { Sector } from '@/app/roles';

/** The wizard's pages, by the numbers under which `AdditionalInfo` opens them. */
export const Step = {
  sector: 0,
  nickname: 1,
  city: 2,
  gender: 3,
  wxNum: 4,
  faith: 5,
  avatar: 6,
  haveTattoo: 7,
  year: 8,
  styles: 9,
  elements: 10,
  price: 11,
  circles: 12,
} as const;

const HEADINGS: Record<number, { title: string; hint?: string }> = {
  [Step.sector]: { title: '请选择您的身份', hint: '身份选择后只有一次修改机会，请谨慎选择' },
  [Step.nickname]: { title: '请填写您的昵称', hint: '取个好听的昵称，会吸引更多朋友哦' },
  [Step.city]: { title: '请选择您所在城市', hint: '同城交友，认识更多纹身师解答相关问题' },
  [Step.gender]: { title: '请选择您的性别', hint: '选择性别，会交到更多的异性朋友哦' },
  [Step.wxNum]: { title: '请填写您的微信号码', hint: '让纹身爱好者联系到你，方便接单' },
  [Step.faith]: { title: '请简单介绍下自己', hint: '介绍自己，更容易交到朋友哦' },
  [Step.avatar]: { title: '请上传头像', hint: '上传真实头像，结交更多朋友' },
  [Step.haveTattoo]: { title: '您是否有过纹身', hint: '让我们了解，给您推送不同保养纹身的建议' },
  [Step.year]: { title: '您是哪一年从事纹身行业的' },
  [Step.styles]: { title: '您擅长哪些风格' },
  [Step.elements]: { title: '您擅长哪些元素' },
  [Step.price]: { title: '请填写您的收费标准' },
  [Step.circles]: { title: '选择兴趣圈', hint: '加入感兴趣的3个圈子，帮助你更好的融入大家' },
};

export const headingOf = (step: number) => HEADINGS[step] ?? { title: '' };

export const isAmong = (step: number, ...steps: number[]) => steps.includes(step);

/** The pages about a tattooist's trade, which are only ever edited. */
export const isTradeStep = (step: number) => isAmong(step, Step.year, Step.styles, Step.elements, Step.price);

/** The page after (1) or before (-1) this one in a registration. */
export function neighbourStep(step: number, sector: number, direction: 1 | -1): number | undefined {
  const { gender, nickname, city, wxNum, haveTattoo, circles, faith, avatar } = Step;
  const own = sector === Sector.tattooist ? wxNum : haveTattoo;
  const order: number[] = [Step.sector, gender, nickname, city, own, circles, faith, avatar];
  return order.includes(step) ? order[order.indexOf(step) + direction] : undefined;
}

/** The host names the pages of `AddInfo` by their fields, and two by numbers of its own. */
const HOST_STEPS = new Map<unknown, number>([
  ['gender', Step.gender],
  ['nickname', Step.nickname],
  ['province', Step.city],
  ['wxNum', Step.wxNum],
  [5, Step.circles],
  [6, Step.faith],
  ['avatar', Step.avatar],
  ['haveTattoo', Step.haveTattoo],
]);

/** Names without a page are left out. */
export function readHostSteps(text: string): number[] {
  return parseList(text).flatMap((name) => HOST_STEPS.get(name) ?? []);
}
