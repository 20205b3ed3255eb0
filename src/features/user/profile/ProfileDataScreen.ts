import type { ProductTagCount } from '@/app/api/products';
import { getUserInfoAPI } from '@/app/api/users';
import type { UserInfo } from '@/app/records/user';
import { WhiteScreen } from '@/components/uiKit';
import { EMPTY_LIST, PostOrder, requestProfilePage, withPage, type HeldList } from './profileLists';
import { tabAfterLoad, tabBeforeLoad, tabKind, type ListKind } from './tabs';

interface State {
  /** The viewed user: what the route knew, until the server's record arrives. */
  userInfo: UserInfo;
  tabIndex: number;
  lists: Record<ListKind, HeldList>;
  tagList: ProductTagCount[];
  selectTag: ProductTagCount | null;
  selectType: number;
  /** The header has scrolled away, and the top bar stands in for it. */
  isBarFilled: boolean;
}

const WORKS_TAB = 1;

/** What a profile holds and how it loads: the user's record, the current tab and each tab's pages. */
export abstract class ProfileDataScreen extends WhiteScreen<'User', State> {
  /** The newest request of each kind, while it is on its way. Answers to older ones are dropped. */
  private readonly awaited: Partial<Record<ListKind | 'user', object>> = {};

  override getInitState(): State {
    const { userInfo, userId = userInfo?.userId } = this.navigationParams;
    return {
      userInfo: { ...userInfo, userId },
      tabIndex: tabBeforeLoad(this.navigationParams, this.ownerInfo),
      lists: { works: EMPTY_LIST, pictureSets: EMPTY_LIST, posts: EMPTY_LIST },
      tagList: [],
      selectTag: null,
      selectType: PostOrder.hot,
      isBarFilled: false,
    };
  }

  override onMount() {
    this.listen('productChanged', () => this._fetchData(WORKS_TAB));
    for (const event of ['userChanged', 'chapterRead', 'submitExam'] as const)
      this.listen(event, this.onRefresh);
    void this.onRefresh();
  }

  protected get currentKind() {
    return tabKind(this.state.userInfo, this.state.tabIndex);
  }

  protected readonly onRefresh = async () => {
    const { userId } = this.state.userInfo;
    const request = (this.awaited.user = {});
    const res = await getUserInfoAPI(userId);
    if (this.awaited.user !== request || !res.isOk || !res.data.data) return;

    const userInfo = { userId, ...res.data.data };
    const tabIndex = tabAfterLoad(this.navigationParams, this.ownerInfo, userInfo, this.state.tabIndex);
    this.setState({ userInfo, tabIndex }, this.onRefreshNew);
  };

  protected readonly _onTabChange = (tabIndex: number) => this.setState({ tabIndex }, this.onRefreshNew);

  protected readonly _onLoadMore = () => {
    const kind = this.currentKind;
    if (kind === 'info' || this.awaited[kind]) return;
    const { hasMore, count } = this.state.lists[kind];
    if (hasMore) void this.loadPage(kind, count);
  };

  protected readonly chooseTag = (selectTag: ProductTagCount | null) => {
    this.setState({ selectTag });
    this.startOver('works');
  };

  protected readonly chooseOrder = (selectType: number) => {
    this.setState({ selectType });
    this.startOver('posts');
  };

  /** Writes what the server has accepted into the held record. */
  protected changeUser(changes: UserInfo) {
    this.setState(({ userInfo }) => ({ userInfo: { ...userInfo, ...changes } }));
  }

  private readonly onRefreshNew = () => this._fetchData(this.state.tabIndex);

  private _fetchData(tab: number) {
    const { userInfo } = this.state;
    const kind = tabKind(userInfo, tab);
    // Without a sector the tab's meaning is still unknown.
    if (userInfo.sector !== undefined && kind !== 'info') void this.loadPage(kind);
  }

  private startOver(kind: ListKind) {
    this.setState(
      // With `hasMore` kept, the list's end asks again for a first page that failed.
      ({ lists }) => ({
        isBarFilled: false,
        lists: { ...lists, [kind]: { ...EMPTY_LIST, hasMore: lists[kind].hasMore } },
      }),
      this.onRefreshNew,
    );
  }

  private async loadPage(kind: ListKind, index?: number) {
    const request = (this.awaited[kind] = {});
    const page = await requestProfilePage(kind, this.state, index);
    if (this.awaited[kind] !== request) return;

    const isFirst = index === undefined;
    // The request counts as awaited until its page is held, or the next one would start from the old count.
    const release = () => {
      if (this.awaited[kind] === request) this.awaited[kind] = undefined;
    };
    if (!page) return release();
    this.setState(
      ({ lists, tagList }) => ({
        lists: { ...lists, [kind]: withPage(isFirst ? EMPTY_LIST : lists[kind], page) },
        tagList: (isFirst && page.tagList) || tagList,
      }),
      release,
    );
  }
}
