/*
 * Holds the text and settings of the seeded posts as compact tuples, in the order they should
 * appear. Small helpers build the extras of the kinds that need several fields to agree:
 * consultations, offers and buyer shows. The rows are only drafts: authors, circles, questions and
 * mentions are given as ids, to be resolved by whatever turns a draft into a post. Other seed data
 * leans on them, since notices look posts up by the ids set here and offers.ts reads prices out of
 * the titles.
 */
import { FeedChannel, FeedType, ReviewState, type Feed } from '@/app/records/feed';
import { ids } from './ids';
import type { Motif, Shape } from './pictures';

/**
 * Any field of a feed can be set directly except userInfo, because the author is already the first
 * item of the tuple. The fields added here are the draft's own shorthand.
 */
interface Extras extends Partial<Omit<Feed, 'userInfo'>> {
  /**
   * A numeric id written as a string, such as '308'. A post may have both a circle and a mention,
   * as the first row does.
   */
  circle?: string;
  /**
   * Also an id as a string. Several rows share '401' or '402', which gives those questions more
   * than one answer.
   */
  question?: string;
  /**
   * A user id of the same kind as authorId: either a name from ids.users or a literal such as
   * '10022'.
   */
  mention?: string;
  /** The picture is the cover of a video. */
  video?: true;
}

/**
 * The text may be empty, and a post needs no pictures. Each row marked as video asks for exactly
 * one picture, as that one serves as the cover.
 */
export type PostDraft = [authorId: string, text: string, pictures?: [Motif, count: number, Shape?], Extras?];

/**
 * Accounts with a special role go by name in the rows, while the others appear as literal ids. The
 * fan, tattooist, owner and staff are also the accounts in personas, so their rows are what those
 * users find as their own posts.
 */
const {
  fan,
  tattooist,
  owner,
  staff,
  official,
  master,
  freelancer,
  unapproved,
  lapsed,
  foreign,
  otherFan,
  noPhone,
} = ids.users;
/**
 * A row that other code refers to takes its _id from here. The notices, for instance, look up
 * rich, video, onePicture, consultation and textOnly; if a row lost its _id, the notice would
 * point at a post that cannot be found.
 */
const { feeds } = ids;
/**
 * Fills the picture slot of a row that has extras but no pictures, since the extras must stay in
 * fourth place.
 */
const none = undefined;

/**
 * The three answers are used twice, once in the readable text and once as separate fields, so
 * building both here keeps them from drifting apart.
 */
function consultation(
  by: string,
  tattoo: string,
  position: string,
  intentionalTime: string,
  motif?: Motif,
  extras?: Extras,
): PostDraft {
  const text = `想纹：${tattoo}\n部位：${position}\n时间：${intentionalTime}`;
  // Without a motif the third item is undefined, so the post has no pictures; with one, such as
  // 'sprig', it asks for two. The extras are spread last and can add an _id or replace any field.
  return [
    by,
    text,
    motif && [motif, 2],
    { type: FeedType.consultation, tattoo, position, intentionalTime, ...extras },
  ];
}

/**
 * Only rows of type specialOffer also become entries in the offers table; plainOffer rows stay
 * ordinary posts. A specialOffer title must carry its price as digits, a space and 元, because
 * seedOffers has no other source for it. The lotus row at 599 is approved and so reaches the
 * shelf, while the mountain row at 799 is in review and does not.
 */
const offer = (type: number, title: string, application: number): Extras => ({
  type,
  title,
  application,
  sale: 1,
});

/**
 * Returns both fields together so that a buyer show always names someone. Rows that also want a
 * circle spread the result and add to it.
 */
const buyerShow = (mention: string): Extras => ({ mention, channel: [FeedChannel.buyerShow] });

/**
 * The line breaks are part of the text, so the lines must stay unindented or the spaces would show
 * up in the post. The closing /{xiaoku} is plain text, since a template only substitutes after a
 * dollar sign.
 */
const LONG_TEXT = `满背终于收工了，前后十一个月，九次，一共四十七个小时。
第一次见陈墨老师，我带了一手机的参考图。他一张都没看，只问我为什么想纹。我说爷爷是跑船的，小时候总听他讲浪有多高。
三周以后拿到手稿，浪里藏着一条很小的船。我在店里站了好久没说话。
给想做大图的朋友几点建议：
一、每次别超过五小时，后半程的皮肤和人都不在状态。
二、前一晚睡够，别喝酒，带点甜的。
三、两次之间至少隔三周，痒也千万别抓。
四、相信你的纹身师，但有疑问一定当场说。
上周回老家给爷爷看了，他说，浪画小了/{xiaoku}`;

/** Newest first. */
// prettier-ignore
export const postDrafts: PostDraft[] = [
  [otherFan, '花臂第一阶段完成！从手稿到上身改了四稿，每一片鳞都是阿澈老师现场调的/{xin}/{xin} 下个月继续上色', ['koi', 9], { _id: feeds.rich, mention: tattooist, circle: '308', topped: '1', channel: [FeedChannel.selection] }],
  [master, '今天的小臂玫瑰。客人说想要一朵永远不会谢的，送给三十岁的自己。', ['rose', 1], { _id: feeds.onePicture }],
  [tattooist, '远山用的是最淡的一档灰，恢复以后会更像宣纸上洇开的墨。', ['mountain', 3, 'wide'], { _id: feeds.byTattooist }],
  ['10020', '打雾过程，声音打开更解压。', ['moth', 1], { _id: feeds.video, video: true }],
  [fan, '脚踝上的小蝴蝶满一个月啦，线条比刚纹完还好看/{bixin}', ['butterfly', 2, 'square'], { _id: feeds.byFan, mention: master }],
  ['10025', LONG_TEXT, ['wave', 4, 'square'], { _id: feeds.longText, mention: owner }],
  ['10026', '收藏夹里存了八百张图，到店以后脑子一片空白，最后只约了个咨询就跑了/{han} 有人和我一样吗', none, { _id: feeds.textOnly }],
  ['10019', '一枝尤加利，沿着锁骨的走向长。', ['sprig', 3], { _id: feeds.circlePost, circle: '301' }],
  ['10028', '是妈妈名字里的那个“莲”。她走后第二年纹的，洗手的时候一低头就能看见。', ['lotus', 1, 'square'], { _id: feeds.answer, question: '401' }],
  consultation(fan, '一枝细线条的玉兰，不要上色', '小臂内侧', '想在1-2个月内纹好', 'sprig', { _id: feeds.consultation }),
  ['10022', '一对燕子。老水手的说法是，每航行五千海里才能纹一只。', ['swallow', 2], { circle: '305' }],
  ['10021', '六个小时，四万多个点。扎完眼睛里全是圈/{touyun}', ['mandala', 4], { circle: '311' }],
  [owner, '牡丹半甲，割线完成。老图案最考验的就是这一根线。', ['peony', 5, 'wide'], { circle: '302' }],
  [freelancer, '', ['snake', 1, 'wide'], { _id: feeds.noComments }],
  [tattooist, '本月留了三个名额，手掌大小，图可以微调。', ['lotus', 3, 'square'], { _id: feeds.specialOffer, ...offer(FeedType.specialOffer, '水墨莲花小图，限时 599 元', ReviewState.approved) }],
  ['10023', '从转印到收针，三小时压成十五秒。', ['compass', 1, 'wide'], { _id: feeds.wideVideo, video: true }],
  ['10024', '第一百次下潜的纪念。以后不在海里的时候，也带着一朵浪。', ['wave', 2], buyerShow('10023')],
  ['10017', '荷塘系列第三张，留白比落墨难。', ['lotus', 3], { circle: '303' }],
  ['10025', '肋骨。别问，问就是那天我把这辈子的错都认了一遍/{daku}', none, { question: '402' }],
  [unapproved, '练习皮扎到第两百张，今天师父终于说线条能看了。', none],
  [master, '盖住的是一道手术疤。她说现在终于敢穿吊带了。', ['peony', 6], { circle: '312' }],
  ['10018', '月相小图，五个月亮排排站/{yueliang}', ['moon', 1, 'square'], { circle: '301' }],
  [noPhone, '下周第一次纹身，有什么要提前准备的吗？有点紧张/{buan}', none, { circle: '306' }],
  ['10022', '匕首穿玫瑰，经典款，今天这位客人全程在聊晚饭吃什么。', ['dagger', 4, 'wide']],
  consultation('10026', '月亮和猫，想要点刺的感觉', '后颈', '随时可以，找到合适的图就纹', 'moon'),
  [foreign, '在上海的最后一周，谢谢每一位把皮肤交给我的人。', ['moth', 3]],
  ['10029', '骑完川藏线回来纹的，指针朝着家的方向。', ['compass', 1], { ...buyerShow('10023'), circle: '308' }],
  [owner, '一看针是不是当面拆，二看有没有恢复后的照片，三看他会不会拒绝你。什么都答应的店要小心。', none, { question: '404' }],
  [tattooist, '小腿锦鲤，恢复半年回店复查。颜色很稳，不用补。', ['koi', 4], { circle: '302' }],
  ['10030', '第五天，开始掉皮了，痒到怀疑人生。这样算正常吗？', ['feather', 1], { circle: '307' }],
  [freelancer, '武汉站结束，下个月在长沙。这条蛇绕了小臂整整两圈。', ['snake', 7]],
  ['10019', '闺蜜俩一人一半，手靠在一起就是一只完整的蝴蝶。', ['butterfly', 2], { circle: '301' }],
  ['10027', '我爸盯着看了半天，说这线还没他弹的墨线直。然后问我在哪家做的/{goutou}', ['mountain', 1, 'wide'], { question: '403' }],
  ['10020', '十年前的旧图，今天正式退休。遮盖不是涂黑，是重新设计。', ['moth', 2], { circle: '304' }],
  [official, '圈子公约\n1. 晒图请注明纹身师，转载请注明出处。\n2. 可以不喜欢，但请不要攻击别人的身体和选择。\n3. 不向未成年人提供或推荐纹身服务。', none, { _id: feeds.announcement, circle: '301' }],
  ['10021', '', ['mandala', 3, 'square']],
  consultation('10029', '旧图遮盖，原来是一串英文，大约十厘米', '大臂外侧', '现在就想纹，希望一周内纹好'),
  [otherFan, '耳后的小月亮，头发放下来就是秘密。', ['moon', 2], { ...buyerShow('10019'), circle: '301' }],
  [lapsed, '十八年，还是最爱扎浪。', ['wave', 3, 'wide'], { circle: '302' }],
  ['10022', '“就这么小一个，五十块行不行？”', none, { question: '405' }],
  [master, '给新娘子设计的肩花，婚纱的领口刚好露出一半。', ['rose', 1], { video: true, circle: '312' }],
  ['10023', '客人给了我一张他家乡的等高线地图。', ['mountain', 4, 'square'], { circle: '311' }],
  [fan, '大学毕业那天和室友一起去的。没什么深意，就是想记住二十二岁的胆子。', ['sprig', 1], { question: '401' }],
  ['10017', '夏天护理记住三件事：别泡水，别暴晒，修复膏薄薄一层就够了。出汗及时用清水冲掉、拍干。', none, { question: '406' }],
  [unapproved, '练习皮第两百张，师父终于说了句还行/{ye}', ['compass', 2, 'square'], { circle: '310' }],
  ['10018', '周末特价，两人同行再减一百。', ['feather', 2], offer(FeedType.plainOffer, '羽毛小图周末特价', ReviewState.approved)],
  [owner, '同行们最近割线都用什么针？新到的这批 7RL 出墨不太稳，想换一家试试。', none, { circle: '309' }],
  ['10024', '晒黑了两个度，燕子倒是更精神了/{taiyang}', ['swallow', 3], { mention: '10022', circle: '308' }],
  [tattooist, '睡前一张。这条鱼还没找到主人。', ['koi', 1], { circle: '310' }],
  consultation(noPhone, '简单的几何山峰，第一次纹', '小腿', '还没想好啥时纹，想先了解下', 'mountain'),
  ['10028', '在银行上班，纹在后腰，五年了没有一个同事知道。', none, { question: '407' }],
  ['10019', '把客人奶奶院子里的花，一样一样画了下来。', ['sprig', 8], { circle: '301' }],
  [staff, '本周最打动我的一组图，来自成都的青鸾堂。大家还想看什么主题的精选？', ['peony', 4]],
  ['10020', '胸口的鬼脸天蛾，翅膀会跟着呼吸动。', ['moth', 1, 'square'], { circle: '304' }],
  ['10030', '小臂外侧真的还好，像被猫一直挠。我中间还睡着了二十分钟/{kun}', none, { question: '402' }],
  [freelancer, '羽毛的边缘全用点过渡，远看是软的。', ['feather', 3]],
  [tattooist, '新画的一组山水，想做成特价款。', ['mountain', 2], offer(FeedType.specialOffer, '山水小品三选一，799 元', ReviewState.inReview)],
  ['10027', '纹了一枝自己种的橄榄，树还没结果，我先结了。', ['sprig', 1], { ...buyerShow('10017'), circle: '301' }],
  ['10022', '店庆十周年，墙上的图随便挑。谢谢这些年推门进来的每个人/{pengbei}', ['swallow', 6, 'square'], { circle: '305' }],
  consultation('10024', '海浪环绕一圈，可以带一点蓝色', '脚踝', '想在本年内纹好', 'wave'),
  [master, '今天只做了一朵莲，做完天都黑了。', ['lotus', 2]],
  ['10029', '十九岁在路边小店纹的，歪的。后来有机会盖掉，想想还是留着了，那也是我。', none, { question: '401' }],
  [owner, '蛇与牡丹，整腿，第六次。快了。', ['snake', 4], { circle: '302' }],
  [fan, '第一次去墨斋，进门先递了一杯热茶，所有东西都是当面拆的，安心。', ['lotus', 3], { ...buyerShow(tattooist), circle: '306' }],
  [tattooist, '加微信私聊有优惠。', ['wave', 1], offer(FeedType.plainOffer, '浪花臂环特价', ReviewState.rejected)],
  ['10021', '手背曼陀罗，对称是强迫症的快乐。', ['mandala', 1], { circle: '311' }],
  ['10025', '等上色的日子里，每天洗澡都要扭头看半天。', ['koi', 2], { mention: owner }],
  ['10017', '', ['butterfly', 1], { video: true }],
  ['10018', '把客人写给自己的信，折成了一只蝴蝶。', ['butterfly', 3, 'wide'], { circle: '301' }],
  [official, '欢迎来到 Quorlin。在这里找图、找纹身师，也找到和你一样的人/{woshou}', ['rose', 1, 'wide']],
];
