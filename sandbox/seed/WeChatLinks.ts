import type { WeChatLink } from '@/app/api/noticeSettings';
import { ids } from './ids';

/** Who can be reminded through WeChat. Only the owner has taken both steps; the others find the gate shut. */
export class WeChatLinks {
  readonly bound = new Set<string>([ids.users.owner]);
  readonly following = new Set<string>([ids.users.owner]);

  of(userId: string): WeChatLink {
    return { isBindWX: this.bound.has(userId), isBindFuWuHao: this.following.has(userId) };
  }
}
