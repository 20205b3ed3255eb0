// The whole sandbox, with instruments beside it.
import './instruments';
import '../../index.web';
import { FlatList } from 'react-native';
import { exampleOf } from '@sandbox/examples/examples';
import { hostStateFor } from '@sandbox/seed/hostState';
import { setSession } from '@sandbox/web/startPhone';
import type { Feed } from '@/app/records/feed';
import { MessageRow } from '@/features/chat/thread/MessageRow';
import { CommentItem } from '@/features/feed/comments/CommentItem';
import { CircleFeedCard } from '@/features/feed/components/CircleFeedCard';
import { CircleFeedItem } from '@/features/feed/components/CircleFeedItem';
import { MarketProductItem } from '@/features/market/goods/MarketProductItem';
import { GalleryCard } from '@/features/pictures/components/GalleryCard';
import { requests, rest } from './activity';
import { countMounted, rowsHeld, watchMounted, watchRedrawn } from './commits';
import { leftovers, trackLeftovers } from './leftovers';
import { jumpTo, scrollBy, scrollToEnd, scrollToNextPage } from './scrolling';

const ROWS = {
  card: () => CircleFeedCard,
  comment: () => CommentItem,
  picture: () => GalleryCard,
  goods: () => MarketProductItem,
  message: () => MessageRow,
};
export type RowKind = keyof typeof ROWS;

const renderCard = ({ item }: { item: Feed }) => <CircleFeedItem showCount data={item} />;

async function open(route: string, params?: object, quietMs?: number) {
  window.host.closeAll();
  requests.hotPages = 0;
  window.host.open(route, params);
  await rest(quietMs);
}

/** Signs in the user of a route's example. */
async function prepare(route: string) {
  const { user } = exampleOf(route, location.origin);
  setSession(user);
  await window.host.setState(hostStateFor(user, location.origin));
  window.host.followNavigation = false;
}

/** Opens a route with its example's parameters, and lets it load. */
const openExample = (route: string) => open(route, exampleOf(route, location.origin).params, 40);

function close() {
  window.host.closeAll();
  // The host's log is not the layer's memory.
  window.host.calls = [];
}

const bench = {
  requests,
  rest,
  open,
  jumpTo,
  scrollBy,
  scrollToEnd,
  scrollToNextPage,
  rowsHeld: () => rowsHeld(),
  prepare,
  openExample,
  close,
  trackLeftovers,
  leftovers,
  countMounted: (kind: RowKind) => countMounted(ROWS[kind]()),
  watchMounted: (kind: RowKind) => watchMounted(ROWS[kind]()),
  watchRedrawn: (kind: RowKind) => watchRedrawn(ROWS[kind]()),

  /** A phone draws the host's views in native code, so they are no work of the layer's. */
  leaveHostViewsEmpty() {
    window.host.embedder.getView = () => () => null;
  },

  /** The baseline of scrolling: the hot tab's cards in a `FlatList` that keeps as many screens of them. */
  openBareList(posts: Feed[]) {
    const BareList = () => <FlatList data={posts} renderItem={renderCard} windowSize={11} />;
    window.host.embedder.registerRoot('BareList', () => BareList);
    return open('BareList');
  },

  async visit(route: string) {
    await prepare(route);
    await openExample(route);
    close();
  },
};

declare global {
  interface Window {
    bench: typeof bench;
  }
}

window.bench = bench;
