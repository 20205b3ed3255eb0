/*
 * Builds the state that the app finds on its host at start, out of the records of a seeded world.
 * The chosen persona decides two fields, `userInfo` and `showConformPhone`; the rest does not
 * depend on the user. The world is created anew at each call, and the topics, picture sets and Q&A
 * topic come from its tables.
 */
import type { AppState } from '@/app/store/appState';
import { createWorld } from './createWorld';
import { ids } from './ids';
import { personas, type SandboxUser } from './personas';

const List = { hot: 1, latest: 2 };

/** What the host holds under `app` once it has started with this user signed in. */
export function hostStateFor(user: SandboxUser, origin: string): AppState {
  const { users, topics, pictureSets, interLocutions } = createWorld(origin);
  // The copies overwrite `picsList` with undefined, so the recommendation goes without pictures
  // while the sets in the world keep theirs.
  const featuredSets = pictureSets.all
    .filter(({ select }) => select)
    .map((set) => ({ ...set, picsList: undefined }));

  // A tourist gets no `userInfo` and is not looked up in `personas`. The two topic lists overlap:
  // `recommendList` starts with the same six topics as `circleTopics` and adds up to two more.
  return {
    userInfo: user === 'tourist' ? undefined : users.get(personas[user].userId),
    setting: {
      showCityCircles: 1,
      visitFeedListStatistics: 1,
      prefectInformation: 1,
      emojiIteration: '1.0.0',
      submitReview: 0,
      freeAdAction: 1,
      companyActivity: 1,
      isShowHandicraftV: 1,
      androidAppStoreExtra: 'quorlin',
      kefuNumber: ids.users.customerService,
      ketangKefuWX: 'quorlin_ketang',
      kefuWX: 'quorlin_kefu',
      freeManuscriptWX: 'quorlin_shougao',
      signTattooistKefuWx: 'quorlin_renzheng',
      signTattooistKefuPhone: '13800010006',
      specialTattooWxNum: 'quorlin_tejia',
      rivuvKefuWx: 'quorlin_qicai',
      fanShopKefuWX: 'quorlin_tiezhi',
      workVoteWxNum: 'quorlin_dasai',
    },
    adOnOff: {
      galleryListChoiceAdType: { open: 1, showIndex: 5, showSpace: 14 },
      freeManuscriptAdType: { open: 1 },
      searchAdType: { open: 1 },
      feedListNewAdType: { open: 1, showIndex: 6, showSpace: 12 },
    },
    showCityCircles: 1,
    showConformPhone: Number(user === 'staff'),
    circleTopics: topics.all.slice(0, 6),
    commonTopics: { circleLocation: List.hot, position: 2, recommendList: topics.all.slice(0, 8) },
    pictureSetRecommendList: { circleLocation: List.hot, position: 6, recommendList: featuredSets },
    feedRecommendInterLocution: {
      circleLocation: List.latest,
      position: 3,
      ...interLocutions.get(ids.interLocutions.hot),
    },
  };
}
