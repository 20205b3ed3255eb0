/*
 * Chooses the page for a tapped notice by its type. Branches that need an id or a region do
 * nothing when it is missing, and types without a case of their own fall through to `openPost`,
 * which reads `extra` as a post. The hot feeds are reached differently: screens are closed first,
 * then the host's tab is switched and an event picks the inner tab.
 */
import { EventBus } from '@/app/eventBus';
import { COMMUNITY_TAB, ReVoravaduz } from '@/app/host/ReVoravaduz';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import { SquareTab } from '@/app/navigation/squareTabs';
import { quietly } from '@/app/quietly';
import { FeedType, type Feed } from '@/app/records/feed';
import { getOwnerInfo } from '@/app/store/store';
import { openPlainFeed } from '@/features/feed/actions/open';
import { NoticeType, type FeedNotice, type NoticeSubject } from '../types';

const FAN_SHOW = -1;

function showHotFeeds(nav: ScreenNav) {
  // Both delays count from this callback, so nothing is switched before the closing reports back.
  // The community tab is selected at 50 ms and the inner tab is announced at 200 ms; the order
  // matters, as the event only names a tab inside the community page.
  nav.closeScreens(-1, true, () => {
    // Plain timers: the screen that starts them is closing.
    setTimeout(() => quietly(() => ReVoravaduz.selectTabController(COMMUNITY_TAB)), 50);
    setTimeout(() => EventBus.fire('circleChangeTab', { tabIndex: SquareTab.hot }), 200);
  });
}

function openPost(subject: NoticeSubject) {
  // Tested before the id, since this page needs none: a subject with `_id` `f` and `from` -1 opens
  // `fanShow`, not the post. `Number` also accepts the string `-1`.
  if (Number(subject.from) === FAN_SHOW) return navigation.push('fanShow');
  if (!subject._id) return;
  const post = subject as Feed;
  // The whole subject goes along as the route's params, not just its id.
  if (post.type === FeedType.consultation) navigation.push('QuestionDetail', post, true);
  else openPlainFeed(post);
}

/** Opens what a notice is about, unless the notice lacks what names it. */
export function openNotice({ type, extra = {}, ownerId }: FeedNotice, nav: ScreenNav) {
  // The id comes either as a plain string or wrapped as `{ $id }`; both `'s'` and `{ $id: 's' }`
  // give `'s'` here.
  const _id = typeof extra._id === 'object' ? extra._id.$id : extra._id;
  // Stays false for a plain string, so the picture and set branches open only for a wrapped id:
  // `'a'` opens nothing there, `{ $id: 'a' }` does.
  const wrappedId = typeof extra._id === 'object' && _id;

  switch (type) {
    case NoticeType.followed:
      // The followers listed are those of the signed-in user, not of the notice's sender.
      return navigation.push('FollowerList', { userId: String(getOwnerInfo().userId ?? '') });
    case NoticeType.tattooistsRecommended:
      // Regions may arrive as numbers, while the route gets a string: 330100 becomes `'330100'`.
      return extra.region && navigation.push('listRecommendTattooer', { region: String(extra.region) });
    case NoticeType.inNewGallery:
      return navigation.push('RNGallery', { tabIndex: 1 });
    case NoticeType.inHotGallery:
      return navigation.push('RNGallery', { tabIndex: 2 });
    case NoticeType.featured:
      return navigation.push('feedChosen');
    case NoticeType.picture:
      return wrappedId && navigation.push('ImageDetail', { _id: wrappedId });
    case NoticeType.inHotFeeds:
      return void quietly(() => showHotFeeds(nav));
    case NoticeType.setLiked:
    case NoticeType.setFollowed:
      return wrappedId && navigation.push('PicturesDetail', { _id: wrappedId });
    case NoticeType.profileLiked:
      return ownerId && openProfile(ownerId);
    case NoticeType.learnerConsultation:
      return _id && navigation.push('ConsultingDetail', { _id });
    case NoticeType.postRemoved:
      return _id && navigation.push('DeleteReason', { id: _id });
    default:
      return openPost(extra);
  }
}
