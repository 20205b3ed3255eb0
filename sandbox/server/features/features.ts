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
import { login } from './login';
import { manuscripts } from './manuscripts';
import { onboarding } from './onboarding';
import { pictureSets } from './pictureSets';
import { publish } from './publish';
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
  login,
  manuscripts,
  onboarding,
  pictureSets,
  publish,
  services,
  shows,
  user,
  works,
];
