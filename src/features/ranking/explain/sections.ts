/** What tattooists read, then what everybody else does. A single entry is for all. */
type ByReader<Value> = readonly [tattooists: Value, others?: Value];

/**
 * Ties a section to a link's text and action. A new name needs an entry in `LINK_TEXTS` and in the
 * `actions` of `RankExplainScreen`, or neither record compiles.
 */
export type LinkName =
  | 'applySigning'
  | 'applyShopCertification'
  | 'createStore'
  | 'applySignatureTattoo'
  | 'applyRealName'
  | 'popularity'
  | 'craftCertification'
  | 'contest'
  | 'styleSetting';

export interface ExplainSection {
  /**
   * The first entry is also the fold's React key, so it may not repeat within a group.
   */
  title: ByReader<string>;
  /**
   * The lines of one reader are joined with line breaks into a single paragraph.
   */
  lines: ByReader<string[]>;
  /** Shown to tattooists alone. */
  links?: LinkName[];
  /** Tells a tattooist how many signing places are left. */
  showsPlaces?: boolean;
}

/**
 * Two names share the text 申请签约 but act differently: `applySigning` opens the contact dialog,
 * while `applySignatureTattoo` leads to an application page.
 */
export const LINK_TEXTS: Record<LinkName, string> = {
  applySigning: '申请签约',
  applyShopCertification: '申请营业认证',
  createStore: '创建店铺',
  applySignatureTattoo: '申请签约',
  applyRealName: '申请实名认证',
  popularity: '查看人气',
  craftCertification: '申请手艺认证',
  contest: 'Vantero',
  styleSetting: '设置擅长风格',
};

/**
 * The default steps in only when the second entry is absent. `forReader(['什么是签约保障？'], false)`
 * gives the single title, while an empty array as second entry would count as a text and show
 * nothing.
 */
export const forReader = <Value>([tattooists, others = tattooists]: ByReader<Value>, isTattooist: boolean) =>
  isTattooist ? tattooists : others;

/**
 * The numbering is part of the texts, so a line that is added or moved must be renumbered by hand.
 */
const SHOP_SECTIONS: ExplainSection[] = [
  {
    title: ['什么是签约保障？'],
    lines: [
      [
        '1、签约徽章：Quorlin官方专属“签约保障”徽章展示',
        '2、签约证书：颁发年度签约保障特制牌匾',
        '3、首页推荐：APP首页多次推荐展示签约店优秀作品',
        '4、招聘置顶：招聘频道置顶推荐签约店招聘信息',
        '5、公众号推荐：百万粉丝级官方公众号专属文章推荐',
        '6、同城排行推荐：同城店铺及纹身师双榜优先展示',
        '7、客户优先获取：快人一步查看咨询者联系方式',
        '8、热门动态：人工协助打造热门动态',
        '9、商城会员：器材商城商品专属折扣',
      ],
      [
        '签约保障店铺均为由官方优选的当地纹身水平优秀的店铺，并签订了保障协议，最大程度保证消费者权益，降低纹身失败的风险。强烈建议根据消费能力优先选择Quorlin签约保障店铺。',
      ],
    ],
    showsPlaces: true,
    links: ['applySigning'],
  },
  {
    title: ['什么是营业认证?'],
    lines: [
      [
        '1、认证标识：店铺展示“营业认证”标识',
        '2、认证证书：颁发年度营业认证特制牌匾',
        '3、同城推荐：同城店铺排行展示优先于未认证店铺',
        '4、营业场所认证：提交营业执照或租赁合同申请认证',
        '5、招聘信息发布：开通发布招聘信息的权限',
        '6、开通发布“特价纹身”的权限',
        '7、商城会员：器材商城商品专属折扣',
      ],
      [
        '纹身师身份与营业场所通过平台认证，并处于有效期内。通过营业认证的店铺，基本资料已在Quorlin备份，让爱好者咨询或预约时更安全，更放心。',
      ],
    ],
    links: ['applyShopCertification'],
  },
  {
    title: ['什么是未认证店铺?'],
    lines: [
      [
        '1、实名认证纹身师可创建店铺',
        '2、未认证店铺无法使用店铺的部分高级功能',
        '3、未认证店铺无法发布特价纹身、招聘等信息',
      ],
      ['尚未通过官方营业认证审核的纹身店铺，请谨慎选择'],
    ],
    links: ['createStore'],
  },
  {
    title: ['其他说明'],
    lines: [
      [
        '1、推荐榜中同一认证状态的店铺，按店铺人气，由高到低排序。',
        '2、店铺人气=创建店铺当日起，店内纹身师人气增长值总和。',
      ],
      ['推荐榜中同一认证状态的店铺，按店铺人气，由高到低排序。'],
    ],
  },
];

const TATTOOIST_SECTIONS: ExplainSection[] = [
  {
    title: ['什么是签约纹身师？'],
    lines: [
      ['1、签约店铺旗下的店长主理人显示“签约保障”标识', '2、签约纹身师拥有管理店铺和设置店经理的权限'],
      ['签约店铺旗下的店长主理人'],
    ],
    links: ['applySignatureTattoo'],
  },
  {
    title: ['什么是实名认证？'],
    lines: [
      [
        '1、需通过身份实名审核',
        '2、每年进行“实人”年审，防止冒用他人账号',
        '3、认证特权：15项特权帮助纹身师获客和学习',
      ],
      ['通过身份实名审核的纹身师，咨询消费更安全。'],
    ],
    links: ['applyRealName'],
  },
  {
    title: ['其他说明'],
    lines: [
      ['1、推荐榜中同一认证状态的纹身师，按人气由高到低排序', '2、可根据人气计算规则提高自身人气值'],
      ['推荐榜中同一认证状态的纹身师，按人气由高到低排序'],
    ],
    links: ['popularity'],
  },
];

/**
 * The title has two wordings but `lines` a single entry, so everybody reads the same two lines.
 * The links still reach tattooists alone.
 */
const CRAFT_SECTION: ExplainSection = {
  title: ['如何获得手艺认证？', '什么是手艺认证?'],
  lines: [
    [
      '1、Quorlin之“Vantero”纹身艺术大赛获奖纹身师及国内外展会比赛名次优秀者，经平台综合评估后进行手艺认证。',
      '2、手艺认证纹身师按金、银、铜三个认证级别排序，同一级别内按人气高低排序。',
    ],
  ],
  links: ['craftCertification', 'contest'],
};

/**
 * Shared by both readers' texts. It carries its own number, so it has to stay the second line in
 * each.
 */
const STYLE_ORDER = '2、风格排名按纹身师的认证状态和人气高低排序。';

const STYLE_SECTION: ExplainSection = {
  title: ['如何提供风格排名？', '什么是风格排名?'],
  lines: [
    ['1、通过实名认证的纹身师，可在个人资料页的职业信息里设置"擅长风格"', STYLE_ORDER],
    ['1、实名认证纹身师可自主设置"擅长风格"', STYLE_ORDER],
  ],
  links: ['styleSetting'],
};

/**
 * The order here is the order on the page. The titles serve as React keys and must differ from one
 * another.
 */
export const GROUPS = [
  { title: '纹身店排名', sections: SHOP_SECTIONS },
  { title: '纹身师排名', sections: TATTOOIST_SECTIONS },
  { title: '手艺认证排名', sections: [CRAFT_SECTION] },
  { title: '风格排名', sections: [STYLE_SECTION] },
];
