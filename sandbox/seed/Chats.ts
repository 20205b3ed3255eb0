/*
 * Keeps the chat messages in one list for all users and fills it with prepared talks. `seedChats`
 * turns each line of a talk into a draft, and `add` gives it an id and a time and sorts it in.
 * `of` and `between` filter that list, so they inherit its newest-first order, on which `add`
 * itself relies when it looks up the latest message of a chat.
 */
import { MessageKind, type ChatMessage, type MessageExt } from '@/features/chat/types';
import type { Cdn } from './pictures';
import { ids } from './ids';
import { personas } from './personas';
import type { Table } from './Table';
import type { User } from './users';

/**
 * Sender and receiver are the user objects themselves, not ids, so lookups go through `userId`.
 */
export interface StoredMessage extends Pick<ChatMessage, 'payload'> {
  _id: string;
  from: User;
  to: User;
  timestamp: number;
  isRead: boolean;
}

interface Draft {
  /** One of `MessageKind`. */
  kind: number;
  content?: string;
  /**
   * For a picture, its `url` ends up in the message body as well.
   */
  ext?: MessageExt;
}

export const GREETING: Draft = {
  kind: MessageKind.questionCard,
  content: '[问题卡片]',
  ext: { title: '你好，很高兴认识你。想纹什么都可以和我聊聊。' },
};

/** The messages of the chat that the app's server keeps. */
export class Chats {
  /** Newest first. */
  all: StoredMessage[] = [];
  /**
   * Counts up only, so an id is not reused after a removal.
   */
  private lastId = 0;

  /**
   * Puts a message into the chat and returns the stored object, which the seed then marks as read.
   * If the latest message of the pair has time 1000 and `time` is 900, the new one gets 1001.
   */
  add(from: User, to: User, { kind, content = '', ext }: Draft, time = Date.now()) {
    const isPicture = kind === MessageKind.picture;
    const message: StoredMessage = {
      _id: `message-${++this.lastId}`,
      from,
      to,
      // The time is the paging cursor, so no two messages of a chat may share one.
      timestamp: Math.max(time, (this.between(from.userId, to.userId)[0]?.timestamp ?? 0) + 1),
      isRead: false,
      payload: {
        bodies: [isPicture ? { type: 'img', msg: '[图片]', url: ext?.url } : { type: 'txt', msg: content }],
        ext: { ...ext, message_type: kind },
      },
    };
    // Sorting is needed because a seeded message may be older than messages of other chats.
    this.all = [message, ...this.all].sort((a, b) => b.timestamp - a.timestamp);
    return message;
  }

  of(userId: string) {
    return this.all.filter(({ from, to }) => from.userId === userId || to.userId === userId);
  }

  /**
   * Compares the other side of each message with the partner, whichever of the two sent it. An
   * undefined partner matches nothing.
   */
  between(userId: string, partnerId: string | undefined) {
    return this.of(userId).filter(
      ({ from, to }) => (from.userId === userId ? to : from).userId === partnerId,
    );
  }

  /**
   * Matches by object identity, so pass messages taken from this list, not copies.
   */
  remove(gone: StoredMessage[]) {
    this.all = this.all.filter((message) => !gone.includes(message));
  }
}

/** The partner speaks, except in lines that begin with ">". "@" leads a picture's key, and "?" is the greeting card. */
// prettier-ignore
const TALKS: [partnerId: string, minutesAgo: number, unread: number, lines: string[]][] = [
  [ids.users.master, 12, 2, [
    '>你好，在图库看到你的水彩玫瑰，很喜欢。', '谢谢喜欢！是想纹在哪个位置呢？', '>小臂内侧，大概手掌那么长。',
    '这个位置很适合竖着的构图。', '>会不会很疼？', '小臂算是最不疼的部位之一，放心。', '>颜色以后会褪吗？',
    '做好防晒，五六年后补一次色就好。', '>可以加一只小蝴蝶吗？', '可以，停在花瓣上会很灵动。', '>大概要做多久？',
    '三到四个小时，一次就能完成。', '>那我需要准备什么？', '前一晚睡好，别喝酒，当天吃饱再来。', '>好的，记下了。',
    '我先画一版草图给你看。', '>不着急，慢慢画。', '这周三之前发你。', '>期待！', '久等啦，草图好了。',
    '>我想要的颜色像这样', '>@work-rose-3_W_800X800', '?', '@sketch-rose-2_W_750X1000', '看看这版，叶子我收小了一点。',
  ]],
  [ids.users.otherFan, 190, 1, ['>你那只燕子恢复得怎么样了？', '已经掉完痂啦，周末给你看！']],
  [ids.users.freelancer, 3000, 0, ['?', '>下个月会来杭州驻店吗？', '会的，中旬到，待两周。', '>好，到时候约。']],
  [ids.users.customerService, 16_000, 0, ['你好，这里是 Quorlin 客服，有问题随时留言。']],
];

/**
 * Expects the leading ">" to be gone already, as `seedChats` strips it first.
 */
function draftOf(line: string, cdn: Cdn): Draft {
  if (line === '?') return GREETING;
  if (!line.startsWith('@')) return { kind: MessageKind.text, content: line };
  return { kind: MessageKind.picture, ext: { url: cdn(line.slice(1)) } };
}

/** Every persona has had the same talks. */
export function seedChats(cdn: Cdn, users: Table<User>) {
  const chats = new Chats();
  for (const user of users.pick(Object.values(personas).map(({ userId }) => userId))) {
    for (const [partnerId, minutesAgo, unread, lines] of TALKS) {
      const partner = users.get(partnerId);
      // Lines must be added oldest first; otherwise `add` would push an older line past the newest
      // one.
      lines.forEach((line, index) => {
        const [from, to] = line.startsWith('>') ? [user, partner] : [partner, user];
        // Counts the lines that follow this one. They are three minutes apart and the last was
        // said `minutesAgo`: with 25 lines and 12 minutes, the first is 12 + 24 * 3 = 84 minutes
        // old. With `unread` at 2, the lines with 0 or 1 after them stay unread.
        const later = lines.length - 1 - index;
        const time = Date.now() - (minutesAgo + later * 3) * 60_000;
        chats.add(from, to, draftOf(line.replace(/^>/, ''), cdn), time).isRead = later >= unread;
      });
    }
  }
  return chats;
}
