import { FeedMoreMenu } from './FeedMoreMenu';

/** Moderation entries only. The screen decides who gets it. */
export class FeedAdminMenu extends FeedMoreMenu {
  protected override entries() {
    return this.staffEntries(['remove', 'selection', 'pinSelection', 'barAuthor', 'pushHot', 'pool'], {
      barAuthor: '加入热门黑名单',
    });
  }
}
