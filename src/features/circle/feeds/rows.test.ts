import type { AppState } from '@/app/store/appState';
import { withBlocks } from './rows';

const feeds = ['a', 'b', 'c', 'd'].map((_id) => ({ _id }));
const at = (circleLocation: number, position: number) => ({ circleLocation, position });

test.each<[string, number, AppState, string]>([
  [
    'a later block pushes an earlier one down',
    2,
    { commonTopics: at(2, 1), feedRecommendList: at(2, 1) },
    'a feedRecommendList commonTopics b c d',
  ],
  [
    'the hot list keeps blocks of one position in order',
    1,
    { commonTopics: at(1, 1), feedRecommendList: at(1, 1) },
    'a commonTopics feedRecommendList b c d',
  ],
  [
    'the hot list counts posts alone',
    1,
    { commonTopics: at(1, 3), pictureSetRecommendList: at(1, 1) },
    'a pictureSetRecommendList b c commonTopics d',
  ],
  ['the hot list has no recommended topic', 1, { feedRecommendTopic: at(1, 0) }, 'a b c d'],
  ['a position past the end appends', 0, { feedRecommendTopic: at(0, 50) }, 'a b c d recommendTopic'],
  [
    'blocks of other lists, or of none, stay out',
    0,
    { commonTopics: at(3, 0), feedRecommendList: {} },
    'a b c d',
  ],
])('%s', (_name, location, app, expected) => {
  const rows = withBlocks(feeds, app, location);
  expect(rows.map((row) => ('_id' in row ? row._id : row.type)).join(' ')).toBe(expected);
});
