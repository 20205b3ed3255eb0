/*
 * Registers the chat routes on the backend's api, along with those of chatMoney and notices.
 * Conversations live in the shared world.chats store: sending and enquiries add to it, deleting
 * and cleaning remove from it, and the room list is worked out from it afresh on every request.
 * Reading a talk also changes state, since it sets the isRead flags that the room list later
 * counts. The remaining routes feed the cards a user can put into a chat, and they read products,
 * offers, follows and companies without changing them.
 */
import dayjs from 'dayjs';
import { parseRecord } from '@/app/json';
import type { ChatRoom, UserCards } from '@/features/chat/cardApi';
import { GREETING, type StoredMessage } from '../../seed/Chats';
import { offersOfShop } from '../../seed/offers';
import type { User } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { refuse } from '../refuse';
import { chatMoney } from './chatMoney';
import { notices } from './notices';

const SHOP_CARD = 2;

/**
 * Narrows a user to four fields, so that chat replies do not carry the rest of the stored record.
 */
const brief = ({ userId, nickname, avatar, companyId }: User) => ({ userId, nickname, avatar, companyId });

/**
 * Leaves out the receiver and isRead; the sender is cut down by brief.
 */
const sent = ({ _id, from, timestamp, payload }: StoredMessage) => ({
  _id,
  from: brief(from),
  timestamp,
  payload,
});

/** The app's own chat, and the cards that the host's chat can send. */
export function chat(backend: Backend) {
  const { api, world } = backend;
  const { chats, users } = world;
  chatMoney(backend);
  notices(backend);

  /** The partner is always `fromUser`, as the list of past contacts expects. */
  function rooms({ user, fields }: Call) {
    // Keyed by the partner's user object, so a partner has one room however many messages were
    // exchanged. A Map keeps insertion order, so rooms come in the order in which their partners
    // first turn up.
    const held = new Map<User, ChatRoom & { unReadNumber: number }>();
    for (const { from, to, timestamp, payload, isRead } of chats.of(user.userId)) {
      const partner = from === user ? to : from;
      // The first message met for a partner fixes bodies and updated; later ones can only raise
      // the unread number.
      const room = held.get(partner) ?? {
        from: partner.userId,
        fromUser: brief(partner),
        toUser: brief(user),
        bodies: payload?.bodies,
        updated: dayjs(timestamp).format('YYYY-MM-DD HH:mm:ss'),
        unReadNumber: 0,
      };
      // A user's own messages are never counted, whatever their isRead says.
      if (to === user && !isRead) room.unReadNumber += 1;
      held.set(partner, room);
    }
    return { list: page([...held.values()], fields) };
  }
  api.get('/new/chat/room/list', rooms);
  api.get('/new/hx/users/chartRoom/list', rooms);

  api.get('/new/chat/data/list', ({ user, fields }) => {
    const talk = chats.between(user.userId, fields.receiverId);
    // Marks the whole talk as read, not just the page sent back, so the room's unread number falls
    // to 0.
    for (const message of talk) if (message.to === user) message.isRead = true;
    // The timestamp is the cursor for older messages. Without one, Infinity lets the whole talk
    // through; with 500, a message stamped exactly 500 is left out, as the client has it already.
    const before = Number(fields.timestamp ?? Infinity);
    const older = talk.filter(({ timestamp }) => timestamp < before);
    return { list: page(older, fields).map(sent) };
  });

  api.put('/new/chat/data/send', ({ user, fields: { targetId, message_type, content, ext } }) => {
    // Must come before the message is added, or a blocked sender's text would still reach the
    // talk.
    if (world.blocks.has(targetId, user.userId)) refuse(403, '对方拒收了你的消息');
    const draft = { kind: Number(message_type), content, ext: parseRecord(ext) };
    return { list: [sent(chats.add(user, users.get(targetId), draft))] };
  });

  api.delete('/new/chat/single/data', ({ user, fields }) => {
    // Searches the caller's own conversations, so the id of somebody else's message ends in the
    // 404.
    const message = chats.of(user.userId).find(({ _id }) => _id === fields._id);
    chats.remove([message ?? refuse(404, '消息不存在')]);
  });

  api.delete('/new/chat/data/clean', ({ user, fields }) =>
    chats.remove(chats.between(user.userId, fields.targetId)),
  );

  /** An enquiry is answered by the tattooist's question card. */
  function greet({ user }: Call, tattooistId: string | number | undefined) {
    // An unknown or absent id adds no message and still counts as success.
    const tattooist = users.find(tattooistId);
    if (tattooist) chats.add(tattooist, user, GREETING);
  }
  api.post('/new/hxMsg/users/send/enquiry', (call) => {
    // The id may belong to a post or a product; posts are tried first.
    const subject = world.feeds.find(call.fields._id) ?? world.products.find(call.fields._id);
    greet(call, subject?.userInfo.userId);
  });
  api.post('/new/hxMsg/users/send/enquiry/select', (call) => greet(call, call.fields.userId));

  api.get('/new/hxMsg/send/product/list', ({ fields }) => {
    const works = world.products.all.filter(({ userInfo }) => userInfo.userId === fields.userId);
    return { list: page(works, fields).map(({ _id, images, title }) => ({ _id, images, title })) };
  });

  api.get('/new/hxMsg/send/message/specialtattoo/list', ({ fields }) => ({
    list: page(offersOfShop(world, fields.companyId), fields).map((offer) => ({
      ...offer,
      remainNum: offer.stock,
    })),
  }));

  api.get('/new/hxMsg/send/message/user/card', ({ user, fields }): UserCards => {
    const follow = page(users.pick(world.follows.targetsOf(user.userId)), fields).map(brief);
    // A request with an index is after more of the follow list, so the other cards are left out.
    if (fields.index) return { follow };
    const shop = world.companies.find(user.companyId);
    // For a user without a shop this would match everyone else without one; the shop test on
    // companyClerk keeps that list out of the reply.
    const colleagues = users.all.filter((other) => other !== user && other.companyId === user.companyId);
    return {
      user: brief(user),
      company: shop && { ...shop, type: SHOP_CARD },
      companyClerk: shop && colleagues.map(brief),
      follow,
    };
  });
}
