/*
 * Gathers the features' registering functions into one list, so that a caller can run them in turn
 * on the same backend. Importing a module such as feed merely defines its function; its routes
 * come into being when that function is called. Features meet through the backend they are given,
 * above all through its world, which is how a like set in one shows up in another.
 */
import type { Backend } from '../Endpoints';
import { account } from './account';
import { answers } from './answers';
import { approve } from './approve';
import { bills } from './bills';
import { chat } from './chat';
import { circle } from './circle';
import { company } from './company';
import { consultations } from './consultations';
import { coupon } from './coupon';
import { dailyPicks } from './dailyPicks';
import { exam } from './exam';
import { fanMarket } from './fanMarket';
import { fanMarketOrders } from './fanMarketOrders';
import { feed } from './feed';
import { feedDetail } from './feedDetail';
import { feedLists } from './feedLists';
import { followingUpdates } from './followingUpdates';
import { followLists } from './followLists';
import { found } from './found';
import { gallery } from './gallery';
import { home } from './home';
import { job } from './job';
import { login } from './login';
import { manuscripts } from './manuscripts';
import { manuscriptSales } from './manuscriptSales';
import { manuscriptUpkeep } from './manuscriptUpkeep';
import { market } from './market';
import { marketOrders } from './marketOrders';
import { mine } from './mine';
import { mineRecords } from './mineRecords';
import { onboarding } from './onboarding';
import { ownPosts } from './ownPosts';
import { pictureSets } from './pictureSets';
import { publish } from './publish';
import { ranking } from './ranking';
import { sales } from './sales';
import { schedule } from './schedule';
import { search } from './search';
import { services } from './services';
import { shows } from './shows';
import { staff } from './staff';
import { training } from './training';
import { user } from './user';
import { wallet } from './wallet';
import { works } from './works';
import { workVote } from './workVote';

/**
 * A feature needs both its import and its entry here to be run from this list. Some functions,
 * such as followLists, keep state in their closure, so running one again would start that state
 * afresh. The type takes functions that return nothing, so a caller has no result to rely on. exam
 * stands for two registrations, which therefore have no entries under their own names.
 */
export const features: ((backend: Backend) => void)[] = [
  // One line for each feature.
  account,
  answers,
  approve,
  bills,
  chat,
  circle,
  company,
  consultations,
  coupon,
  dailyPicks,
  exam,
  fanMarket,
  fanMarketOrders,
  feed,
  feedDetail,
  feedLists,
  followingUpdates,
  followLists,
  found,
  gallery,
  home,
  job,
  login,
  manuscripts,
  manuscriptSales,
  manuscriptUpkeep,
  market,
  marketOrders,
  mine,
  mineRecords,
  onboarding,
  ownPosts,
  pictureSets,
  publish,
  ranking,
  sales,
  schedule,
  search,
  services,
  shows,
  staff,
  training,
  user,
  wallet,
  works,
  workVote,
];
