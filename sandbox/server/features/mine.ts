/*
 * Registers the routes of the mine page and its neighbours on the shared world. Price sheets are
 * kept per user id, and the settings are written straight onto the user object, so other routes
 * that read the same user see the change. The help centre is derived from the help pages on each
 * request.
 */
import { Sector } from '@/app/roles';
import { helpAnswers } from '../../pages/helpAnswers';
import { isTattooist } from '../../seed/users';
import type { Backend } from '../Endpoints';
import { listOf } from '../fields';

/** The mine page, the price sheet, the settings and the help centre. */
export function mine({ api, world }: Backend) {
  api.get('/new/app/visitor/mine/info', () => ({ mineBanner: world.banners.slice(0, 1), mineBannerSec: [] }));

  api.get('/new/users/tattoo/tattooQuotation', ({ fields }) => world.priceSheets.get(fields.userId ?? ''));
  api.post('/new/users/tattoo/tattooQuotation', ({ user, fields: { content, image_urls } }) => {
    // A save replaces the whole sheet. When image_urls is not sent, the images of the former sheet
    // are dropped.
    world.priceSheets.set(user.userId, {
      content,
      image_urls: image_urls ? listOf(image_urls).map(world.cdn) : undefined,
    });
  });

  api.get('/new/users/recommend/content/setting', ({ user }) => ({
    recommendContentAuth: user.recommendContentAuth,
  }));
  api.post('/new/users/recommend/content/setting', ({ user, fields }) => {
    // Form values arrive as text, so anything but the exact word true turns the setting off.
    user.recommendContentAuth = fields.recommendContentAuth === 'true';
  });

  api.post('/new/users/sector/change', ({ user }) => {
    // The request names no target sector: each call flips the user to the other side.
    user.sector = isTattooist(user) ? Sector.fan : Sector.tattooist;
  });

  // These four accept the request and change nothing.
  api.put('/new/users/account/effective', () => undefined);
  api.post('/new/users/advertise/statistics', () => undefined);
  api.post('/new/users/applyLogout/apply', () => undefined);
  api.post('/new/users/userMakeComplaints/submit', () => undefined);

  api.get('/new/app/common/problem', () => {
    // The names depend on the order of helpAnswers, and the index also forms the page address.
    // Reordering the answers would put the wrong title in each group below.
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
