/*
 * Checks when lists inside tabs fetch and when they draw, which are separate things: on Android
 * every page mounts and sends its request at once, while rows appear only after a page has been at
 * most one place from the front. Each Words list asks the fake server for its own word and gets
 * back one row naming it, so the drawn rows tell which lists are drawing.
 */
import { createRef } from 'react';
import { FlatList } from 'react-native';
import { requestPage } from '@/app/http/paging';
import { advance, press, screen, server, show } from '@sandbox/testing';
import { ListScreen } from '../screens/ListScreen';
import type { Row } from '../screens/PagedScreen';
import { Text } from '../widgets/Text';
import { Pager } from './Pager';
import { ScrollTabBar } from './ScrollTabBar';
import { TabView } from './TabView';

class Words extends ListScreen<never, string, object, { word: string }> {
  override renderHeader() {
    return null;
  }

  override getDataByApi() {
    return requestPage<string[]>('/words', { word: this.props.word });
  }

  override renderItem = ({ item }: Row<string>) => <Text>{item}</Text>;
}

/** The lists that have drawn their row, in front or not. */
const drawn = () =>
  screen.queryAllByText(/^row /, { includeHiddenElements: true }).map((row) => String(row.props.children));

const lists = (names: string[]) => names.map((name) => <Words key={name} word={name} />);

function Tabs({ names, index }: { names: string[]; index?: number }) {
  return <TabView tabs={lists(names).map((scene) => ({ title: '', scene }))} index={index} />;
}

const ALL = ['A', 'B', 'C', 'D'];

beforeEach(() => server.reply('GET /words', ({ query }) => [`row ${String(query.word)}`]));

test.each([
  ['a tab view', (index: number) => <Tabs names={ALL} index={index} />],
  ['a pager', (index: number) => <Pager index={index}>{lists(ALL)}</Pager>],
])('%s loads every list, and draws those that have been in front or a swipe away', async (_, pages) => {
  await show(pages(0), { platform: 'android' });
  expect(server.requests('GET /words')).toHaveLength(4);
  expect(drawn()).toEqual(['row A', 'row B']);
  // From index 3, C is one page away and D is in front. A and B stay drawn although they are now
  // two or more pages away.
  await show(pages(3));
  expect(drawn()).toEqual(['row A', 'row B', 'row C', 'row D']);
});

test('a tab chosen by its title draws at once, and then scrolls as it was last asked to', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
  const words = createRef<Words>();
  const tabs = lists(ALL).map((scene) => ({ title: '', scene }));
  tabs.push({ title: '最后', scene: <Words ref={words} word="last" /> });
  await show(<TabView tabs={tabs} renderTabBar={(bar) => <ScrollTabBar {...bar} />} />, {
    platform: 'android',
  });
  // The last tab is four pages away and draws no list yet, so each move waits and the second
  // replaces the first.
  for (const offset of [100, 200]) words.current?.scrollToOffset({ offset });
  await advance(1000);
  expect(scroll).not.toHaveBeenCalled();

  await press('最后');
  expect(drawn()).toContain('row last');
  // The wait for layout starts when the list is drawn, not when the scroll was asked for, so this
  // matches LAYOUT_MS.
  await advance(200);
  expect(scroll.mock.calls).toEqual([[{ offset: 200 }]]);
});

test('tabs inside a tab that nobody has seen draw nothing', async () => {
  const tabs = [ALL, ALL, ALL].map((names) => ({ title: '', scene: <Tabs names={names} /> }));
  await show(<TabView tabs={tabs} />, { platform: 'android' });
  expect(server.requests('GET /words')).toHaveLength(12);
  // The outer tabs at 0 and 1 are near and each draws its own A and B. The third is two away,
  // which holds back even its inner front page.
  expect(drawn()).toEqual(['row A', 'row B', 'row A', 'row B']);
});
