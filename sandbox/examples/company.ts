/*
 * Describes how the sandbox opens the shop screens, mostly for one seeded shop seen by its owner,
 * a tattooist or a fan. Three constants build up that shop's parameters step by step, so that
 * screens about the same shop agree on its id and address. Parameters that hold a picture's
 * address wait for the origin.
 */
import type { companyRoutes } from '@/features/company/routes';
import { ids } from '../seed/ids';
import { places } from '../seed/places';
import type { Examples } from './example';

/**
 * The base of the shop parameters: a change of id here reaches street and address as well as the
 * entries that spread or pass shop.
 */
const shop = { companyId: ids.companies.own };
const street = { ...shop, address: '文三路218号2楼' };
/**
 * Holds the shop's id, its street line and the region codes of Hangzhou, as the two address forms
 * take them. The codes are spread last, so they would win over a key of the same name.
 */
const address = { ...street, ...places.hangzhou.codes };

/**
 * Mind the nesting when copying an entry: most screens take shop as their parameters,
 * ShopEvaluateCreate takes it under company, and ShopCheckState takes its result as JSON text
 * under checkInfo.
 */
export const companyExamples: Examples<typeof companyRoutes> = {
  AddressStatus: { title: '店铺地址审核中', user: 'owner' },
  BaiduMap: { title: '店铺位置确定', user: 'owner', hostOnly: true },
  BaiduMapChange: { title: '店铺位置修改', user: 'owner', hostOnly: true },
  BaiduMapShow: { title: '店铺地址', user: 'fan', hostOnly: true },
  ChangeAddress: { title: '修改店铺地址', user: 'owner', params: address },
  CompanyManager: { title: '店铺管理', user: 'owner', params: shop },
  CompanyMessage: { title: '店铺私信联系人', user: 'owner', params: shop },
  // The home page opens it only when the host's state asks for that.
  ConfirmAddress: { title: '确认店铺地址', user: 'owner', hostOnly: true, params: address },
  createShop: { title: '创建店铺', user: 'tattooist' },
  CreateShopSuccess: { title: '店铺创建成功', user: 'tattooist', hostOnly: true },
  EditCompanyDes: {
    title: '店铺简介',
    user: 'owner',
    params: { faith: '开在西湖边的第十二年。专注东方传统与水墨，一人一图，针具全部当面拆封。' },
  },
  EditCompanyPhone: { title: '店铺客服电话', user: 'owner', params: { phoneNumber: '13900002001' } },
  EditWx: { title: '店铺客服微信', user: 'owner', params: { wx: 'quorlin_shop2001' } },
  ManageTeam: { title: '团队管理', user: 'owner' },
  RNAllTattoo: { title: '旗下纹身师', user: 'tattooist', params: shop },
  RNShop: { title: '店铺主页', user: 'fan', params: shop },
  RNShopEnv: { title: '店内环境', user: 'owner', params: { ...shop, canEdit: true } },
  ServeSafeguard: { title: '店铺认证服务', user: 'fan', params: { state: 1 } },
  ShopAllComments: { title: '店铺全部评价', user: 'fan', params: shop },
  ShopCheckState: {
    title: '创建店铺审核结果',
    user: 'tattooist',
    params: {
      checkInfo: JSON.stringify({ applicationStatus: 2, remark: '店铺 logo 不清晰，详细地址缺少门牌号。' }),
    },
  },
  ShopCommentChoicePeople: { title: '评价时选择纹身师', user: 'fan', params: shop },
  ShopCommentDetail: { title: '店铺评价详情', user: 'fan', params: { _id: 'shop-review-2001-1' } },
  ShopEvaluateCreate: { title: '评价店铺', user: 'fan', hostOnly: true, params: { company: shop } },
  ShopReport: {
    title: '举报店铺',
    user: 'fan',
    // The report shows the shop as text, so it adds the region's names to street where the address
    // forms use codes. It starts from street, not address, which keeps the codes out.
    params: (origin) => ({
      data: {
        company: { ...street, ...places.hangzhou.names, name: '墨斋刺青', logo: `${origin}/cdn/logo-1` },
      },
    }),
  },
  ShopSpecialTattoos: { title: '店铺特价纹身', user: 'tattooist', params: shop },
  ShopWorks: { title: '店铺作品', user: 'owner', params: { ...shop, canEdit: true } },
  ShopWorksIssue: { title: '店铺作品发布', user: 'owner', hostOnly: true },
  UploadLogo: { title: '店铺logo', user: 'owner', params: (origin) => ({ logo: `${origin}/cdn/logo-1` }) },
};
