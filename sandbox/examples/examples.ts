/*
 * Gathers the examples of the features into one table and answers how a given route is to be
 * opened. The groups keep their order for listing, a flat copy of them serves the lookup by route
 * name, and exampleOf turns an entry into a persona and finished parameters. A new feature has to
 * be entered in exampleGroups, or its routes are opened by a fan without parameters.
 */
import { approveExamples } from './approve';
import { chatExamples } from './chat';
import { circleExamples } from './circle';
import { companyExamples } from './company';
import { couponExamples } from './coupon';
import { examExamples } from './exam';
import type { AnyExample, ExampleHead } from './example';
import { fanMarketExamples } from './fanMarket';
import { feedExamples } from './feed';
import { foundExamples } from './found';
import { homeExamples } from './home';
import { jobExamples } from './job';
import { loginExamples } from './login';
import { manuscriptExamples } from './manuscript';
import { marketExamples } from './market';
import { mediaExamples } from './media';
import { mineExamples } from './mine';
import { picturesExamples } from './pictures';
import { publishExamples } from './publish';
import { rankingExamples } from './ranking';
import { salesExamples } from './sales';
import { scheduleExamples } from './schedule';
import { staffExamples } from './staff';
import { trainingExamples } from './training';
import { userExamples } from './user';
import { walletExamples } from './wallet';
import { workVoteExamples } from './workVote';

/** The examples of each feature, in the order in which the sandbox lists them. */
export const exampleGroups: Record<string, Record<string, AnyExample>> = {
  'Start-up': {
    First: { title: '启动页', user: 'fan' },
    Test: { title: '测试页', user: 'fan', hostOnly: true },
    iosInit: { title: '启动占位页', user: 'tourist', hostOnly: true },
  },
  Accounts: loginExamples,
  Home: homeExamples,
  Circles: circleExamples,
  Posts: feedExamples,
  Publishing: publishExamples,
  Media: mediaExamples,
  Gallery: picturesExamples,
  Profiles: userExamples,
  Mine: mineExamples,
  Designs: manuscriptExamples,
  Chat: chatExamples,
  Shops: companyExamples,
  Calendar: scheduleExamples,
  'Equipment market': marketExamples,
  'Sticker shop': fanMarketExamples,
  'Special offers': salesExamples,
  Coupons: couponExamples,
  Approvals: approveExamples,
  Wallet: walletExamples,
  Jobs: jobExamples,
  Training: trainingExamples,
  Classroom: examExamples,
  Contests: workVoteExamples,
  Rankings: rankingExamples,
  Discover: foundExamples,
  Staff: staffExamples,
};

/**
 * Drops the group names and leaves one map from route to example. Route names have to be unique
 * across the groups: of two equal ones the later group wins without a warning.
 */
export const examples = Object.fromEntries(
  Object.values(exampleGroups).flatMap((group) => Object.entries(group)),
);

/** The example of a route; a name that the layer does not have is opened by a fan. */
export function exampleOf(route: string, origin: string): Pick<ExampleHead, 'user'> & { params?: object } {
  // An unknown route gives an empty object here, so user falls back to 'fan' and params stays
  // undefined.
  const { user = 'fan', params } = examples[route] ?? {};
  // Resolves parameters that depend on the origin. EditWx, for one, has a plain object, which is
  // returned as it is and shared between calls, so callers must not change it; UploadLogo has a
  // function, which builds a new object each time.
  return { user, params: typeof params === 'function' ? params(origin) : params };
}
