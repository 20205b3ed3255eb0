import type { Backend } from '../Endpoints';
import { account } from './account';
import { answers } from './answers';
import { circle } from './circle';
import { consultations } from './consultations';
import { dailyPicks } from './dailyPicks';
import { exam } from './exam';
import { feed } from './feed';
import { feedDetail } from './feedDetail';
import { feedLists } from './feedLists';
import { followingUpdates } from './followingUpdates';
import { followLists } from './followLists';
import { gallery } from './gallery';
import { home } from './home';
import { login } from './login';
import { manuscripts } from './manuscripts';
import { mine } from './mine';
import { mineRecords } from './mineRecords';
import { onboarding } from './onboarding';
import { pictureSets } from './pictureSets';
import { publish } from './publish';
import { search } from './search';
import { services } from './services';
import { shows } from './shows';
import { user } from './user';
import { works } from './works';

export const features: ((backend: Backend) => void)[] = [
  // One line for each feature.
  account,
  answers,
  circle,
  consultations,
  dailyPicks,
  exam,
  feed,
  feedDetail,
  feedLists,
  followingUpdates,
  followLists,
  gallery,
  home,
  login,
  manuscripts,
  mine,
  mineRecords,
  onboarding,
  pictureSets,
  publish,
  search,
  services,
  shows,
  user,
  works,
];
