import type { Id } from '@/app/records/common';

/** Who follows, likes or collects what. Ids are unique across kinds, so one relation serves them all. */
export class Relation {
  private readonly users = new Map<string, Map<string, number>>();
  private clock = 0;

  has(userId: Id | undefined, targetId: Id | undefined) {
    return this.users.get(String(targetId))?.has(String(userId)) ?? false;
  }

  /** Answers what a count must change by: 1, -1, or 0 when it already was so. */
  set(userId: Id, targetId: Id, on = true) {
    if (this.has(userId, targetId) === on) return 0;
    const users = this.users.get(String(targetId)) ?? new Map<string, number>();
    this.users.set(String(targetId), users);
    if (on) users.set(String(userId), ++this.clock);
    else users.delete(String(userId));
    return on ? 1 : -1;
  }

  /** Latest first. */
  usersOf(targetId: Id) {
    return [...(this.users.get(String(targetId))?.keys() ?? [])].reverse();
  }

  /** Latest first. */
  targetsOf(userId: Id) {
    return [...this.users]
      .map(([targetId, users]) => ({ targetId, since: users.get(String(userId)) ?? 0 }))
      .filter(({ since }) => since > 0)
      .sort((a, b) => b.since - a.since)
      .map(({ targetId }) => targetId);
  }
}
