/*
 * Shows a manuscript with related ones, opens bills for paid manuscripts and lists the orders of
 * buyers and sellers. Both details are built by one function, which takes the files from
 * designFilesFor. Buying goes in two steps: the order request checks and opens a bill, and the
 * bill's callback lowers the stock, records the order and hands it to the review desk. Watched
 * videos are remembered per viewer and manuscript and unlock the free detail.
 */
import { FeedType } from '@/app/records/feed';
import { isTattoo } from '@/app/roles';
import { orderOf } from '../../seed/manuscripts';
import { Relation } from '../../seed/Relation';
import { now } from '../../seed/time';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { designFilesFor, isOnShelf, listedManuscripts } from '../queries';
import { refuse } from '../refuse';

const RELATED_COUNT = 6;
const DOWNLOADS_A_DAY = 20;

/** The two details of a manuscript, and the two ways to its files: paying, or watching a video. */
export function manuscriptSales({ api, world }: Backend) {
  const watched = new Relation();
  // Visitors who are not signed in share one name, so a video watched by one counts for the
  // others.
  const watcher = ({ viewer }: Call) => viewer?.userId ?? 'tourist';

  function detail({ fields, viewer, show }: Call) {
    const design = world.manuscripts.get(fields._id);
    // Listed manuscripts of the same type, without the one being shown.
    const related = listedManuscripts(world).filter(
      (other) => other !== design && other.type === design.type,
    );
    return {
      ...show.feed(design),
      manuscript_urls: designFilesFor(world, design._id, viewer),
      relativeManuscripts: related.slice(0, RELATED_COUNT).map(show.feed),
    };
  }

  api.get('/new/manuscript/detail', (call) => {
    const design = detail(call);
    // Whether it is paid follows from the files being there, so the two fields cannot disagree.
    return { ...design, isPayed: Number(!!design.manuscript_urls) };
  });

  api.get('/new/free/manuscript/detail', (call) => {
    const { viewer, fields } = call;
    // Tattooists whose v is 1 get rewardVideo 1 without watching.
    const isAdFree = isTattoo(viewer) && viewer?.v === 1;
    const rewardVideo = Number(isAdFree || watched.has(watcher(call), fields._id));
    return {
      ...detail(call),
      rewardVideo,
      downloadLimit: 0,
      downloadLimitNum: DOWNLOADS_A_DAY,
      usedAdCard: 0,
    };
  });

  // The stand-in host reports here, as an ad network would.
  api.post('/ads/manuscript/watched', (call) => void watched.set(watcher(call), call.fields._id ?? ''));

  api.post('/new/order', ({ user, fields }) => {
    const design = world.manuscripts.get(fields._id);
    // The checks run from availability to ownership to stock, and a bill is opened only when all
    // three pass.
    if (design.type !== FeedType.paidManuscript || !isOnShelf(design)) refuse(400, '手稿已下架');
    if (designFilesFor(world, design._id, user)) refuse(400, '你已拥有这份手稿');
    if (!design.stock) refuse(400, '手稿已售罄');
    return world.bills.open({
      subject: `手稿《${design.title}》`,
      yuan: design.price ?? 0,
      onPaid({ bill_id }) {
        // Stock falls on payment, not on ordering, so several bills may be open for the last copy.
        // If two are paid at stock 1, it goes to 0 and stays there.
        design.stock = Math.max(0, (design.stock ?? 0) - 1);
        const order = orderOf(design, user, bill_id, now());
        const payment = { amount: Number(design.price), created: now(), partnerId: user.userId };
        // Newest first, the order in which the lists below page through them.
        world.manuscriptOrders.unshift(order);
        // The seller's wallet is handled in the callback given to the review desk, not at the
        // moment of payment.
        world.reviewDesk.submit(order, () =>
          world.wallets.clear(order, world.users.get(design.userInfo.userId), payment),
        );
      },
    });
  });

  // The buyer's and the seller's lists differ only in which party of the order is compared with
  // the user.
  for (const [side, party] of [
    ['buy', 'buyerInfo'],
    ['sale', 'userInfo'],
  ] as const) {
    api.get(`/new/users/orders/manuscripts/${side}/list`, ({ user, fields }) => ({
      list: page(
        world.manuscriptOrders.filter((order) => order[party]?.userId === user.userId),
        fields,
      ),
    }));
  }
}
