/*
 * Checks the rules and wording of the ranking rows without opening whole screens. Badge rules and
 * the header's measures are called directly as functions, while rows and cards are rendered with
 * small hand-made records and compared by their texts. The cases sit where similar rows differ,
 * such as in how they cut a count or which badge they prefer.
 */
import { hostCalls, press, pushes, screen, show, texts } from '@sandbox/testing';
import type { UserInfo } from '@/app/records/user';
import type { AppState } from '@/app/store/appState';
import { CityTattooistCard } from '../city/CityTattooistCard';
import { collapsedHeader } from '../recommend/collapse';
import { TattooerRankCard } from '../recommend/TattooerRankCard';
import { CraftRankRow } from '../special/specialRows';
import { cardBadge, cityRowBadge, craftRowBadge, femaleRowBadge, rankRowBadge } from './rowRules';
import { ShopRankCard, ShopRankRow } from './shopRows';

/**
 * A viewer who is no tattooist. Two cases use another viewer or a setting, since `craftPill`
 * depends on the app state too.
 */
const FAN: AppState = { userInfo: { sector: 0 } };
const none = undefined;

// prettier-ignore
test.each<[UserInfo, AppState, (string | undefined)[]]>([
  [{ sector: 30, v: 0 }, FAN, [none, 'uncertified', 'uncertifiedPill', none, none]],
  [{ sector: 30, v: 0, bao: 1, handicraft_g: 1 }, FAN, [none, 'guarantee', 'guaranteePill', 'guarantee', 'gold']],
  [{ sector: 0, handicraft_s: 1 }, FAN, ['silver', 'silver', 'silver', 'silver', 'silver']],
  [{ v: 1, officialAccount: 1 }, FAN, ['realName', 'realName', 'officialPill', 'realName', none]],
  [{ v: 2, handicraft_v: 1 }, FAN, ['realName', 'realName', 'realNamePill', none, none]],
  [{ v: 1, handicraft_v: 1 }, { userInfo: { sector: 30 } }, ['craftPill', 'craftPill', 'craftPill', 'realName', none]],
  [{ v: 1, handicraft_v: 1 }, { setting: { isShowHandicraftV: 1 } }, ['craftPill', 'craftPill', 'craftPill', 'realName', none]],
])('the badge of %j seen with %j, on each of the five rows', (user, app, badges) => {
  // The order must match the badge columns above. For a tattooist with `v` 0 the card rule gives
  // `uncertifiedPill`, the city rule turns it into the picture `uncertified`, and the hub rule
  // drops it. The last two rules take the user alone and ignore the second argument.
  const rules = [rankRowBadge, cityRowBadge, cardBadge, femaleRowBadge, craftRowBadge];
  expect(rules.map((rule) => rule(user, app))).toEqual(badges);
});

test('each row cuts its counts in its own way, and the activity tab reads those of the user record', async () => {
  // Both levels carry counts, with different numbers, so the texts reveal which level was read.
  // Tab 1 takes 2399 and 10000 from the item, tab 3 takes 19999 and 7 from the user. 19999 becomes
  // 1.9w, so it is cut and not rounded. The distance of '0' is not shown at all.
  const item = {
    userInfo: { follower_count: 19_999, hot: 7 },
    follower_count: 2399,
    hot: 10_000,
    distance: '0',
  };
  const card = { item, index: 0, isShowTopIcon: false, selectCurrentIndexAction: () => {} };
  await show(
    <>
      <CityTattooistCard {...card} currentIndex={1} />
      <CityTattooistCard {...card} currentIndex={3} />
      <CraftRankRow item={item} />
    </>,
  );
  expect(texts()).toEqual([
    '2399粉丝  |  10000人气',
    '1.9w粉丝  |  7人气',
    '无店铺',
    '2399名粉丝  |  10k人气值',
  ]);
});

test('only an approved shop is drawn in full, and its training link does not open the shop', async () => {
  // The codes 330100 and 330106 come out as 杭州市 and 西湖区. The clerk count is left out on purpose
  // for the card below, which then reads 0.
  const shop = {
    name: '墨斋',
    city: 330100,
    area: 330106,
    assessment: 3.5,
    assessmentNum: 2,
    companyTraining: { type: 2, url: 'https://training.example' },
    specialTattooList: [{ specialType: 3, title: '原创锦鲤' }],
  };
  // There is no `v` here, and the exact list shows that offers, reviews and training stay hidden.
  await show(<ShopRankRow item={{ ...shop, company_sign: 1, distance: '2km' }} />);
  expect(texts()).toEqual(['一人一图', '墨斋', '杭州市 | 西湖区', '2km']);

  // A numeric distance is formatted, 1234 giving 1.23km, whereas the text 2km above is shown as it
  // came.
  await show(<ShopRankCard item={{ ...shop, v: 1, distance: 1234 }} />);
  expect(texts()).toEqual(
    expect.arrayContaining([
      '营业认证',
      '店内有0名纹身师',
      '杭州市·西湖区1.23km',
      '共计2条评价 好评率0%',
      '原创锦鲤',
    ]),
  );
  // The assessment of 3.5 is announced as four stars.
  expect(screen.getByLabelText('4星')).toBeTruthy();
  await press('培训招生');
  // The type goes to the host as text, '2' for 2. Later arguments are not compared.
  expect(hostCalls('JSActivity.go')[0]?.slice(0, 2)).toEqual(['2', 'https://training.example']);
  // No push means that the press stayed with the link and did not reach the card around it.
  expect(pushes()).toEqual([]);
});

test.each([
  [0, 0, true],
  [0, 1, false],
  [1, 0, false],
])('an unapproved tattooist is prompted above card %i of one with v %i: %s', async (index, v, isPrompted) => {
  // Two users are involved: the one on the card, whose `v` varies, and the signed-in tattooist,
  // whose `v` is 0 throughout. The prompt needs the first card and an unapproved user on it.
  await show(<TattooerRankCard item={{ userInfo: { v } }} index={index} />, {
    user: 'tattooist',
    userInfo: { v: 0 },
  });
  expect(texts().includes('实名认证>>')).toBe(isPrompted);
});

test("the city's header stops shrinking, and its greys stay colours in a wide window", () => {
  // Pulling down by 5 keeps the full 246, scrolling by 30 takes off exactly 30, and 500 stops at
  // 172. The height therefore shrinks over the first 74 only.
  expect([-5, 30, 500].map((offset) => collapsedHeader(offset, 1).height)).toEqual([246, 216, 172]);
  // The second argument stands for a wider window. The colour must end at 0 and not run below it,
  // which would be no valid colour.
  expect(collapsedHeader(140, 2).nameColor).toBe('rgb(0,0,0)');
});
