/*
 * Holds a short hygiene course as two constant tables, chapters and questions, and shapes them
 * into a user's progress, the chapters with pictures, the exam paper and a past attempt. Progress
 * and chapters are both mapped from CHAPTERS, so their titles and order agree. The attempt is
 * derived from the paper, so a changed question carries over to it. Ids are numbered by position,
 * so moving a row changes them.
 */
import type { HealthExamination } from '@/app/records/user';
import type { ExamChapter, ExamQuestion } from '@/features/exam/healthExamApi';
import { ids } from './ids';
import type { Cdn } from './pictures';
import { Table } from './Table';
import { daysAgo } from './time';

type Paragraph = [heading: string, text: string];

// prettier-ignore
const CHAPTERS: [title: string, ...Paragraph[]][] = [
  ['血源性疾病的预防',
    ['一、认识风险', '纹身会刺破皮肤，乙肝、丙肝和艾滋病毒都可能经血液传播。携带者往往没有任何症状，因此要把每一位顾客的血液和体液都当作有传染性来对待。'],
    ['二、保护自己', '从业前接种乙肝疫苗，每年体检。被用过的针刺伤后，立即用流动水和肥皂冲洗，消毒包扎并尽快就医。']],
  ['工作区域的清洁与消毒',
    ['一、分区管理', '操作区应与接待区、休息区分开，地面和台面选用不渗水、易擦洗的材料。操作区内不饮食、不吸烟，宠物不得进入。'],
    ['二、一客一消毒', '每位顾客离开后，先清除可见污物，再用消毒剂擦拭台面、座椅和灯把，并更换全部保护膜。']],
  ['器械灭菌与一次性耗材',
    ['一、一次性耗材', '针、色料杯、刮刀和手套只能使用一次。拆封前检查包装和有效期，并当着顾客的面打开。杯中剩余的色料不得倒回瓶内。'],
    ['二、可重复使用的器械', '金属手柄应先彻底清洗，封装后用压力蒸汽灭菌。酒精擦拭和紫外线照射都不能代替灭菌。']],
  ['操作中的无菌规范',
    ['一、手部卫生', '戴手套前和摘手套后都要洗手。手套破损，或碰过手机、门把手之后，应立即更换。'],
    ['二、皮肤准备', '确认皮肤完好，没有红肿和皮疹。清洁备皮后，由中心向外消毒，待自然干燥再转印。']],
  ['术后护理与废弃物处理',
    ['一、交代护理', '完成后清洁创面并覆盖敷料。提醒顾客恢复期内不泡澡、不游泳、不抓挠；出现持续红肿、流脓或发热应及时就医。'],
    ['二、分类丢弃', '用过的针立即放入锐器盒，装到四分之三就封口更换。沾有血液的纸巾和手套装入专用废物袋，不得混入生活垃圾。']],
];

// prettier-ignore
const QUESTIONS: [title: string, right: number, ...options: string[]][] = [
  ['下列哪种疾病可能通过纹身针传播？', 1, '高血压', '乙型肝炎', '糖尿病', '近视'],
  ['用过的纹身针应当如何处理？', 2, '酒精浸泡后再用', '扔进生活垃圾桶', '立即放入锐器盒', '交给顾客带走'],
  ['可重复使用的金属手柄，清洗后应当怎样灭菌？', 0, '压力蒸汽灭菌', '酒精擦拭', '紫外线照射', '开水冲烫'],
  ['操作中途接了电话，继续操作前应当：', 3, '直接继续', '用纸巾擦一擦手套', '在手套上喷清水', '洗手并更换手套'],
  ['色料杯里剩余的色料应当：', 1, '倒回瓶中', '连同色料杯一起丢弃', '留给下一位顾客', '冷藏保存'],
  ['操作台面应当多久消毒一次？', 0, '每位顾客之后', '每天一次', '每周一次', '看到污渍时'],
  ['顾客在恢复期内可以做的是：', 2, '游泳', '蒸桑拿', '短时间淋浴', '揭掉结痂'],
];

/** How far a tattooist has come: through everything, through some chapters, or not yet allowed in. */
export function hygieneProgress(stage: 'passed' | 'studying' | 'barred'): HealthExamination {
  // Chapters are read from the front: all five for 'passed', the first for 'studying', none for
  // 'barred'.
  const read = { passed: CHAPTERS.length, studying: 1, barred: 0 }[stage];
  // With `read` at 1, the statuses come out as 1, 0, 0, 0, 0.
  const chapter = CHAPTERS.map(([title], index) => ({ title, status: Number(index < read) }));
  // A level and an examination time exist just for 'passed'. The other two stages share status 0
  // and differ in `allow`, which is 1 for 'studying' and 0 for 'barred'.
  return stage === 'passed'
    ? { allow: 1, status: 2, level: 1, examinationTime: daysAgo(200), chapter }
    : { allow: Number(stage === 'studying'), status: 0, chapter };
}

/**
 * The picture goes under the first paragraph of a chapter, so chapter 2 shows `shop-2` once, below
 * its first heading.
 */
export const seedChapters = (cdn: Cdn) =>
  CHAPTERS.map(([title, ...paragraphs], index): ExamChapter => ({
    _id: `chapter-${index + 1}`,
    title,
    content: paragraphs.map(([heading, desc], place) => ({
      title: heading,
      content: [
        { type: 'text', desc },
        ...(place === 0 ? [{ type: 'img', img: cdn(`shop-${index + 1}`), width: 900, height: 600 }] : []),
      ],
    })),
  }));

/** The paper, with its right answers. */
export const seedQuestions = (cdn: Cdn): ExamQuestion[] =>
  [
    ...QUESTIONS.map(([title, right, ...options]) => ({
      title,
      right,
      optionType: 'text',
      option: options.map((desc) => ({ desc })),
    })),
    {
      title: '下列哪张图片是应当一客一消毒的工作区域？',
      right: 1,
      optionType: 'img',
      option: ['sketch-rose-1', 'shop-2', 'logo-3', 'sketch-koi-2'].map((key) => ({ img: cdn(key) })),
    },
  ].map((question, index) => ({ ...question, _id: `question-${index + 1}`, indexNum: index + 1 }));

/** An attempt with every second answer wrong. */
export const seedAttempt = (cdn: Cdn) =>
  seedQuestions(cdn).map((question, index) => ({
    ...question,
    select: (Number(question.right) + (index % 2)) % 4,
  }));

/**
 * Four of the eight answers are wrong. The fourth question has `right` 3, so its choice wraps
 * round to (3 + 1) % 4 = 0, which is still one of its four options. String() widens the literal
 * type that `as const` gives the id.
 */
export const seedAttempts = (cdn: Cdn) =>
  new Table('考试记录', '_id', [
    { _id: String(ids.examAttempts.halfWrong), userId: '', answered: seedAttempt(cdn) },
  ]);
