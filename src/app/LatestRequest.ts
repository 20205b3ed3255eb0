import type { Lifetime } from './Lifetime';

/** Tells whether an answer still counts: no newer request has begun since, and its owner is still there. */
export class LatestRequest {
  /** How many have begun. */
  count = 0;

  constructor(private readonly owner: Lifetime) {}

  /** Overtakes whatever is on its way. Answers the test for the new request's answer. */
  begin(): () => boolean {
    this.count += 1;
    return this.watch();
  }

  /** The test for a request that only adds to the latest one, such as a further page. */
  watch(): () => boolean {
    const seen = this.count;
    return () => seen === this.count && !this.owner.isOver;
  }
}
