import { Sector } from '@/app/roles';
import { helpAnswers } from '../../pages/helpAnswers';
import { now } from '../../seed/time';
import { isTattooist } from '../../seed/users';
import type { Backend } from '../Endpoints';
import { listOf } from '../fields';
import { refuse } from '../refuse';

/** The mine page, the price sheet, the settings and the help centre. */
export function mine({ api, world }: Backend) {
  const usedCoupons = new Set<string>();

  api.get('/new/app/visitor/mine/info', () => ({ mineBanner: world.banners.slice(0, 1), mineBannerSec: [] }));

  // Any code of eight digits is a coupon, once.
  api.post('/new/companyActivity/writeOffDiscount', ({ fields: { number = '' } }) => {
    if (!/^\d{8}$/.test(number)) refuse(200, '优惠券不存在', 1);
    if (usedCoupons.has(number)) refuse(200, '该优惠券已被核销', 2);
    usedCoupons.add(number);
    return { number, type: 1, discountContent: { consumption: 500, reduction: 50 }, writeOffTime: now() };
  });

  api.get('/new/users/tattoo/tattooQuotation', ({ fields }) => world.priceSheets.get(fields.userId ?? ''));
  api.post('/new/users/tattoo/tattooQuotation', ({ user, fields: { content, image_urls } }) => {
    world.priceSheets.set(user.userId, {
      content,
      image_urls: image_urls ? listOf(image_urls).map(world.cdn) : undefined,
    });
  });

  api.get('/new/users/recommend/content/setting', ({ user }) => ({
    recommendContentAuth: user.recommendContentAuth,
  }));
  api.post('/new/users/recommend/content/setting', ({ user, fields }) => {
    user.recommendContentAuth = fields.recommendContentAuth === 'true';
  });

  api.post('/new/users/sector/change', ({ user }) => {
    user.sector = isTattooist(user) ? Sector.fan : Sector.tattooist;
  });

  api.put('/new/users/account/effective', () => undefined);
  api.post('/new/users/advertise/statistics', () => undefined);
  api.post('/new/users/applyLogout/apply', () => undefined);
  api.post('/new/users/userMakeComplaints/submit', () => undefined);

  api.get('/new/app/common/problem', () => {
    const [deletion, approval, publishing, phone] = helpAnswers.map(({ title }, index) => ({
      name: title,
      url: `${world.origin}/web/help/${index}`,
    }));
    return [
      { title: '热门问题', list: [approval, publishing, phone] },
      {
        title: '问题分类',
        list: [
          { name: '账号与安全', subList: [phone, deletion] },
          { name: '纹身师入驻', subList: [{ name: '认证', subList: [approval] }, publishing] },
        ],
      },
    ];
  });
}
