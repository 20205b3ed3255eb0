/*
 * Serves special-price tattoo offers: their detail view, publishing, editing, sale state,
 * favourites and quotas, all kept in the shared `world` tables. `sales` registers the list and
 * order routes first, then its own. Routes that take a form pass it through `contentOf`, and
 * routes that change an existing offer fetch it through `ownOffer`, so a refusal comes before the
 * stored offer is touched. A published or edited offer then goes to `world.reviewDesk`, whose
 * result supplies the id in the answer.
 */
import { SpecialType, type SpecialTattooDetail, type SpecialTattooQuota } from '@/app/records/specialTattoo';
import { ids } from '../../seed/ids';
import { offerBy, offersBy, offersOfShop, offersOnShelf } from '../../seed/offers';
import { personas } from '../../seed/personas';
import { daysAgo, now } from '../../seed/time';
import type { User } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { listOf, type Fields } from '../fields';
import { page } from '../paging';
import { refuse } from '../refuse';
import { metresTo, salesLists } from './salesLists';
import { salesOrders } from './salesOrders';

const OFFER_PATH = '/new/feed/specialtattoo';
const LIMITS = { weekly: 5, total: 20, onShelf: 12 };
const COLLECTED = ['offer-3', 'offer-4', 'offer-2'];
const INTERESTED = [ids.users.otherFan, '10024', '10026', '10027'];

/**
 * Keeps an absent field undefined, where Number alone would turn it into NaN.
 */
const numberOf = (text?: string) => (text ? Number(text) : undefined);

/** What a form sends. */
function contentOf(fields: Fields) {
  const { title, content, color, size, price, cost, stock } = fields;
  // The negated comparison also catches NaN, so a missing or non-numeric price is refused along
  // with zero and negative ones.
  if (!(Number(price) > 0)) refuse(400, '请填写正确的价格');
  if (stock !== undefined && !(Number(stock) >= 1)) refuse(400, '秒杀名额至少为1个');
  return {
    title,
    content,
    color,
    size,
    price,
    cost,
    specialType: Number(fields.specialType),
    image_urls: listOf(fields.image_urls),
    video_urls: listOf(fields.video_urls),
    colorType: numberOf(fields.colorType),
    sizeType: numberOf(fields.sizeType),
    priceType: numberOf(fields.priceType),
    stock: numberOf(stock),
  };
}

export function sales(backend: Backend) {
  const { api, world } = backend;
  salesLists(backend);
  salesOrders(backend);

  for (const { userId } of Object.values(personas))
    for (const id of COLLECTED) world.favorites.set(userId, id);

  // Counts the stored offers afresh on each call, so publishing and deleting have no counter to
  // maintain. `publicLimit` is 0 when publishing is allowed, 1 when the week is used up and 2 when
  // the total is reached. With 20 offers, 3 of them from this week, 2 remain for the week and the
  // code is 2; with 5 from this week it is 1 whatever the total.
  function quotaOf(user: User): SpecialTattooQuota {
    const own = offersBy(world, user.userId);
    const weeklyPublicRemain = LIMITS.weekly - own.filter(({ created }) => created > daysAgo(7)).length;
    const totalLimit = own.length >= LIMITS.total ? 2 : 0;
    return {
      weeklyPublicRemain,
      weeklyPublicLimit: LIMITS.weekly,
      publicLimit: weeklyPublicRemain > 0 ? totalLimit : 1,
      onSaleLimit: Number(
        offersOnShelf(world).filter((offer) => own.includes(offer)).length >= LIMITS.onShelf,
      ),
    };
  }

  // Ownership is tested on the user object itself, not on an id, so the offers table must hold the
  // same object that the call carries.
  function ownOffer({ user, fields }: Call) {
    const offer = world.offers.get(fields._id);
    return offer.userInfo === user ? offer : refuse(403, '只能管理自己发布的特价');
  }

  api.get(`${OFFER_PATH}/detail`, ({ fields, viewer }): SpecialTattooDetail => {
    const offer = world.offers.get(fields._id);
    const { _id, companyInfo: shop, userInfo: seller } = offer;
    const order = world.offerOrders.all.find((held) => held.commodityId === _id && held.buyerInfo === viewer);
    // Offers with visits also show some preset users; the Set drops those who are already among
    // the likes.
    const seeded = offer.visitCount ? INTERESTED : [];
    const like_users = world.users.pick([...new Set([...world.likes.usersOf(_id), ...seeded])]);
    return {
      ...offer,
      companyInfo: shop && { ...shop, distance: metresTo(world, shop) },
      like_users,
      like_count: like_users.length,
      isFavorite: world.favorites.has(viewer?.userId, _id),
      isPayed: offer.specialType === SpecialType.flashSale && !!order,
      orderId: order?._id,
      phoneNum: seller?.phonenum,
      wxNum: seller?.wxNum,
      hxShowTitle: '我对这个特价纹身感兴趣',
      specialTattooList: offersOfShop(world, offer.companyId).filter((other) => other !== offer),
      service: viewer && quotaOf(viewer),
    };
  });

  api.get('/new/users/specialtattoo/service', ({ user }) => quotaOf(user));
  api.get('/new/users/feed/specialtattoo/mine/list', ({ user, fields }) => ({
    list: page(offersBy(world, user.userId), fields),
  }));

  api.post(OFFER_PATH, ({ user, fields }) => {
    // Either non-zero code refuses. `contentOf` can still refuse while the new offer is being
    // built, before `add` runs, so a bad form stores nothing.
    if (quotaOf(user).publicLimit) refuse(400, '发布数量已达到上限');
    const offer = world.offers.add({
      _id: world.newId(),
      created: now(),
      ...offerBy(user),
      ...contentOf(fields),
    });
    return { _id: world.reviewDesk.submitListing(offer)._id };
  });
  api.put(OFFER_PATH, (call) => {
    // Every content key is assigned, so an optional field left out of the form clears its old
    // value.
    const offer = Object.assign(ownOffer(call), contentOf(call.fields));
    return { _id: world.reviewDesk.submitListing(offer)._id };
  });
  api.delete(OFFER_PATH, (call) => {
    const { _id } = ownOffer(call);
    world.offers.remove(_id);
    // A feed can carry the same id as the offer, and then it has to go too.
    if (world.feeds.find(_id)) world.feeds.remove(_id);
  });

  api.put('/new/feeds/specialtattoo/sale', (call) => {
    if (quotaOf(call.user).onSaleLimit) refuse(400, '上架数量已达到上限');
    ownOffer(call).sale = 1;
  });
  // `void` keeps the assigned 0 from becoming the answer.
  api.delete('/new/feeds/specialtattoo/sale', (call) => void (ownOffer(call).sale = 0));

  api.toggle('/new/feeds/specialtattoo/favorites', ({ user, fields }, on) => {
    world.favorites.set(user.userId, world.offers.get(fields._id)._id, on);
  });
  api.get('/new/specialtattoo/favorites', ({ user }) =>
    world.offers.pick(world.favorites.targetsOf(user.userId)),
  );

  api.put(`${OFFER_PATH}/analytics`, ({ user, fields }) => {
    // The like set here is what the detail route reads back into `like_users`; other actions
    // change nothing.
    if (fields.action === 'clickHx') world.likes.set(user.userId, world.offers.get(fields._id)._id);
  });
}
