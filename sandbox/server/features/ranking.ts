/*
 * Filters, orders and pages tattooists and shops for the ranking screens, and takes applications
 * for the female tattooist list. Each request starts from freshly ranked rows narrowed by liesIn,
 * applies its filters, picks an order and pages last, so a page is a slice of the final order. The
 * two row shapes are read through standingOf, which lets both share the recommended order.
 * Applicants are remembered in a set inside ranking.
 */
import { Gender } from '@/app/records/user';
import { CityTab, RankAuth, RankListType, RankOrder, SpecialListType } from '@/features/ranking/types';
import { cycle } from '../../seed/lists';
import { TATTOO_STYLES } from '../../seed/tattooStyles';
import { isTattooist, type User } from '../../seed/users';
import type { Backend } from '../Endpoints';
import type { Fields } from '../fields';
import { page } from '../paging';
import { closeness, liesIn, rankedBy, rankedShops, rankedTattooists } from '../rankings';
import { refuse } from '../refuse';

type Artist = ReturnType<typeof rankedTattooists>[number];
type Shop = ReturnType<typeof rankedShops>[number];

/** What the hub filters and orders either kind of row by. */
interface Standing {
  /**
   * These two are tested for truth and used as sort keys, so the differing source fields need no
   * common type.
   */
  isSigned: unknown;
  isApproved: unknown;
  works: number;
}

/** A female tattooist who is not in the list yet, and so may apply. */
const UNLISTED = '10018';

/** A region with fewer tattooists has no popularity tab, and one with fewer than twice as many no activity tab. */
const LEAST_FOR_A_TAB = 2;

const PRIZES = ['Vantero纹身艺术大赛传统组冠军', '廊坊纹身展黑灰组亚军', 'Vantero纹身艺术大赛小图组季军'];

/**
 * Only artist rows carry userInfo, so its presence tells the two shapes apart. Adding that field
 * to shops would break the choice.
 */
const standingOf = (row: Artist | Shop): Standing =>
  'userInfo' in row
    ? { isSigned: row.userInfo.bao, isApproved: row.userInfo.v === 1, works: row.productNum }
    : { isSigned: row.company_sign, isApproved: row.v, works: row.poNumber };

const byPopularity = <Row extends { hot?: number }>(rows: Row[]) => rankedBy(rows, ({ hot }) => hot);

/** The signed first, then the approved, each by popularity. */
const recommended = <Row extends Artist | Shop>(rows: Row[]) =>
  rankedBy(
    byPopularity(rows),
    (row) => standingOf(row).isSigned,
    (row) => standingOf(row).isApproved,
  );

/**
 * A request for the nearest overrides any type. An unknown or missing type falls back to the
 * recommended order.
 */
function hubOrder(rows: (Artist | Shop)[], { type, nearest }: Fields) {
  if (nearest) return rankedBy(rows, closeness);
  if (type === RankOrder.popularity) return byPopularity(rows);
  if (type === RankOrder.works) return rankedBy(rows, (row) => standingOf(row).works);
  return type === RankOrder.followers ? rankedBy(rows, (row) => row.follower_count) : recommended(rows);
}

/**
 * Tabs other than recommended and popularity are ordered by closeness. The activity tab is handled
 * by its route before this is called.
 */
function cityOrder<Row extends Artist | Shop>(rows: Row[], tab: number) {
  if (tab === CityTab.recommended) return recommended(rows);
  return tab === CityTab.popularity ? byPopularity(rows) : rankedBy(rows, closeness);
}

/**
 * Weights the three counts 3, 2 and 1. One handicraft_s and one handicraft_c give 2 + 1 = 3, and
 * no medals give 0.
 */
const medalRank = ({ userInfo }: Artist) =>
  3 * (userInfo.handicraft_g ?? 0) + 2 * (userInfo.handicraft_s ?? 0) + (userInfo.handicraft_c ?? 0);

/**
 * The UNLISTED user is held back although the other conditions may be met, so the application can
 * be tried out.
 */
const isListedFemale = ({ gender, v, userId }: User) =>
  gender === Gender.female && v === 1 && userId !== UNLISTED;

export function ranking({ api, world }: Backend) {
  const applicants = new Set<string>();
  // False for anyone but a tattooist, for those already listed, and for those who applied since
  // this function ran.
  const mayApply = (user: User) => isTattooist(user) && !isListedFemale(user) && !applicants.has(user.userId);

  const artistsIn = (fields: Fields) => rankedTattooists(world).filter(liesIn(fields));
  const shopsIn = (fields: Fields) => rankedShops(world).filter(liesIn(fields));

  api.get('/new/newRanking/getRankList', ({ fields }) => {
    const { listType, style = '', auth, bao } = fields;
    const rows: (Artist | Shop)[] =
      listType === RankListType.shops
        ? shopsIn(fields)
        : artistsIn(fields).filter(({ tattooStyle = '' }) => tattooStyle.includes(style));
    // Unsigned rows pass unless auth asks for signed or bao is set; either one is enough to drop
    // them.
    const passing = rows
      .filter((row) => standingOf(row).isSigned || (auth !== RankAuth.signed && !bao))
      .filter((row) => standingOf(row).isApproved || auth !== RankAuth.approved);
    return { list: page(hubOrder(passing, fields), fields) };
  });

  // The activity order needs continuousLogin from artist rows, which is why it is sorted here and
  // not in cityOrder, which also takes shops.
  api.get('/new/newRanking/tattooistsRanking', ({ fields }) => {
    const tab = Number(fields.type);
    const rows = artistsIn(fields);
    if (tab !== CityTab.activity) return page(cityOrder(rows, tab), fields);
    return page(
      rankedBy(rows, ({ continuousLogin }) => continuousLogin),
      fields,
    );
  });

  api.get('/new/newRanking/companyRanking', ({ fields }) =>
    page(cityOrder(shopsIn(fields), Number(fields.type)), fields),
  );

  api.get('/new/newRanking/isShowPopularityActive', ({ fields }) => {
    const count = artistsIn(fields).length;
    // One tattooist in the region shows neither tab, two or three show popularity, and four or
    // more show activity too.
    return {
      isShowPopularity: Number(count >= LEAST_FOR_A_TAB),
      isShowActive: Number(count >= 2 * LEAST_FOR_A_TAB),
    };
  });

  api.get('/new/recommend/tattooers/list', ({ fields }) => ({
    list: page(recommended(artistsIn(fields)), fields),
  }));

  api.get('/new/recommend/company/list', ({ fields }) => ({
    list: page(recommended(shopsIn(fields)), fields).map((shop) => ({ ...shop, distance: shop.metres })),
  }));

  api.get('/new/admin/tattooStyle/getTattooStyle', ({ fields }) => {
    // The images are numbered by position in TATTOO_STYLES, so they are built before the name
    // filter, which would otherwise shift the index.
    const styles = TATTOO_STYLES.map(([name, , content], index) => ({
      name,
      content,
      list_img: world.cdn(`style-tile-${index}_W_660X400`),
      images: world.cdn(`style-banner-${index}_W_750X592`),
      title_img: world.cdn(`style-title-${index}_W_360X60`),
    }));
    return page(
      styles.filter(({ name }) => !fields.name || name === fields.name),
      fields,
    );
  });

  api.get('/new/tattooersList/femaleTattooList', ({ fields }) => {
    const isCraft = Number(fields.type) === SpecialListType.craft;
    // Craft rows need handicraft_v; any other type lists the approved women.
    let rows = artistsIn(fields).filter(({ userInfo }) =>
      isCraft ? userInfo.handicraft_v : isListedFemale(userInfo),
    );
    // Popularity is applied first and medals second, so medals decide the main order.
    if (isCraft) rows = rankedBy(byPopularity(rows), medalRank);
    // These flags are applied in turn, each sorting the result of the one before, so nearest has
    // the last word when several are sent.
    if (fields.recommend) rows = recommended(rows);
    if (fields.hot) rows = byPopularity(rows);
    if (fields.nearest) rows = rankedBy(rows, closeness);
    const list = page(rows, fields).map((row) => {
      const rank = medalRank(row);
      // Each year has one winner of each prize.
      const yearsAgo = 1 + rows.filter((other) => medalRank(other) === rank).indexOf(row);
      // Years come from the position among rows of equal medalRank, counted over all rows and not
      // the page, so they do not restart on page two. The third row of a rank gets yearsAgo 3.
      // Rank 3 asks cycle for position 0 of PRIZES, and rank 1 for position 2.
      const prize = { year: new Date().getFullYear() - yearsAgo, content: cycle(PRIZES, 3 - rank) };
      const history_record = { follower_count: row.follower_count, hot: row.hot };
      // The prize is worked out for every row but shown for craft rows with a rank above 0; the
      // others get an empty competition list.
      return isCraft
        ? { ...row, competition: rank ? [prize] : [] }
        : { ...row, avatar: row.userInfo.avatar, history_record };
    });
    return { list };
  });

  api.get('/new/tattooersList/inFemaleTattoo', ({ user }) => Number(mayApply(user)));

  api.post('/new/femaleTattoo/applyForFemaleTattoo', ({ user, fields }) => {
    // Refuses repeat applicants, listed women and users who are not tattooists, all with the same
    // message.
    if (!mayApply(user)) refuse(400, '您已提交过申请，请耐心等待审核');
    if (!fields.avatar || !fields.tattooStyle || !fields.province) refuse(400, '资料不完整');
    // Recorded last, so an application refused as incomplete can be sent again.
    applicants.add(user.userId);
  });
}
