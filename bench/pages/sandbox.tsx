// The whole sandbox, with instruments beside it.
import './instruments';
import '../../index.web';
import { FlatList } from 'react-native';
import { exampleOf } from '@sandbox/examples/examples';
import { hostStateFor } from '@sandbox/seed/hostState';
import { setSession } from '@sandbox/web/startPhone';
import type { Feed } from '@/app/records/feed';
import { CommentItem } from '@/features/feed/comments/CommentItem';
import { CircleFeedCard } from '@/features/feed/components/CircleFeedCard';
import { CircleFeedItem } from '@/features/feed/components/CircleFeedItem';
import { requests, rest } from './activity';
import { countMounted, watchMounted, watchRedrawn } from './commits';
import { leftovers, trackLeftovers } from './leftovers';
import { jumpTo, scrollBy, scrollToNextPage } from './scrolling';

const ROWS = { card: () => CircleFeedCard, comment: () => CommentItem };
export type RowKind = keyof typeof ROWS;

const renderCard = ({ item }: { item: Feed }) => <CircleFeedItem showCount data={item} />;

async function open(route: string, params?: object, quietMs?: number) {
  window.host.closeAll();
  requests.hotPages = 0;
  window.host.open(route, params);
  await rest(quietMs);
}

const bench = {
  requests,
  rest,
  open,
  jumpTo,
  scrollBy,
  scrollToNextPage,
  trackLeftovers,
  leftovers,
  countMounted: (kind: RowKind) => countMounted(ROWS[kind]()),
  watchMounted: (kind: RowKind) => watchMounted(ROWS[kind]()),
  watchRedrawn: (kind: RowKind) => watchRedrawn(ROWS[kind]()),

  /** The baseline of scrolling: the hot tab's cards in a `FlatList` with its defaults. */
  openBareList(posts: Feed[]) {
    const BareList = () => <FlatList data={posts} renderItem={renderCard} />;
    window.host.embedder.registerRoot('BareList', () => BareList);
    return open('BareList');
  },

  /** Opens a route with its example's user and parameters, lets it load, and closes it. */
  async visit(route: string) {
    const { host } = window;
    const { user, params } = exampleOf(route, location.origin);
    setSession(user);
    await host.setState(hostStateFor(user, location.origin));
    host.followNavigation = false;
    await open(route, params, 40);
    host.closeAll();
    // The host's log is not the layer's memory.
    host.calls = [];
  },
};

declare global {
  interface Window {
    bench: typeof bench;
  }
}

window.bench = bench;
