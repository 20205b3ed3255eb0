import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { localFailure, type ApiResponse, type Envelope } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import { logError } from '@/app/log';
import type { RouteName } from '@/app/navigation/routeParams';
import { isIOS } from '@/platform/os';
import { LoadFailure, StateText } from './LoadStates';
import { Screen } from './Screen';
import type { Patch } from './ScreenBase';

export interface LoadState {
  isRefreshing: boolean;
  /** 0 not loaded yet, 1 loaded, -1 the first load failed. */
  initiateState: number;
}

type StateChange<BaseState, State> = (state: BaseState & State) => Patch<BaseState, State>;

/** A screen that loads its data when it mounts, and shows "loading", the loaded body, or a failure with a retry button. */
export abstract class InitScreen<
  Route extends RouteName = never,
  State extends object = object,
  Props extends object = object,
  BaseState extends object = object,
> extends Screen<Route, State, Props, LoadState & BaseState> {
  private readonly refreshes = new LatestRequest(this.lifetime);
  private finishedRefresh = 0;
  private shownRefresh = 0;
  /** The refresh that first asks for the present query. */
  private queryRefresh = 0;
  /** The user has asked for the running refresh on this very screen. */
  protected isAwaited = false;
  /** The changes accepted while a refresh runs. */
  private accepted: StateChange<LoadState & BaseState, State>[] = [];

  /** False switches off the first load and the load states. */
  needInit(): boolean {
    return true;
  }

  /**
   * Called after any pending `setState` has been applied, so it may read the state that its caller has just set.
   * `offset` is where a further page starts, else 0.
   */
  getDataByApi(_isMore?: boolean, _offset?: number): Promise<ApiResponse> {
    return Promise.resolve(localFailure());
  }

  /** Override with the payload's type: `onRefreshSuccess({ data }: Envelope<Note>)`. The patch wins over the base's fields. */
  onRefreshSuccess(_envelope: Envelope): Patch<LoadState & BaseState, State> {
    return {};
  }

  onRefreshFailed(_envelope: Envelope, _response: ApiResponse): Patch<LoadState & BaseState, State> {
    return {};
  }

  /** Runs once the screen has drawn the result of a successful refresh. */
  afterRef() {}

  renderSuccessBody(): ReactNode {
    return null;
  }

  /** The style of the failure view. */
  stateStyle(): StyleProp<ViewStyle> {
    return null;
  }

  /** Added to the style of the loading text. */
  emptyTextStyle(): StyleProp<TextStyle> {
    return null;
  }

  isInitiated(): boolean {
    return this.state.initiateState === 1;
  }

  /** Answers whether it succeeded. A refresh that a newer one overtakes changes nothing and answers false. */
  async onRefresh(): Promise<boolean> {
    const isCurrent = this.refreshes.begin();
    const refresh = this.refreshes.count;
    this.accepted = [];
    // Not from `this.state`: the last refresh's result, or the caller's own change, may still be pending.
    this.setState((state) => ({ ...state, initiateState: state.initiateState === 1 ? 1 : 0 }));
    await this.patchLoadState({ isRefreshing: true });
    if (!isCurrent()) return false;

    const res = await this.request();
    if (!isCurrent()) return false;

    const patch = this.readReply(() =>
      res.isOk ? this.onRefreshSuccess(res.data) : this.onRefreshFailed(res.data, res),
    );
    const isOk = res.isOk && patch !== undefined;
    const initiateState = isOk || this.isInitiated() ? 1 : -1;
    // The hook itself may have begun the next refresh.
    const isRefreshing = !isCurrent();
    this.isAwaited &&= isRefreshing;
    await this.patchLoadState(this.withAccepted({ isRefreshing, initiateState, ...patch }));
    this.finishedRefresh = Math.max(this.finishedRefresh, refresh);
    if (isOk) this.shownRefresh = Math.max(this.shownRefresh, refresh);
    if (isOk && !this.lifetime.isOver) this.afterRef();
    return isOk;
  }

  /** Loads the same again, in place: for events and the retry button. */
  readonly reInit = () => void this.onRefresh();

  /** `reInit` for a refresh control, and for what the user does on the screen itself: it shows the spinner. */
  readonly pull = () => {
    this.isAwaited = true;
    this.reInit();
  };

  override componentDidMount() {
    super.componentDidMount();
    if (this.needInit()) this.reInit();
  }

  override renderBody(): ReactNode {
    if (!this.needInit() || this.isInitiated()) return this.renderLoaded();
    if (this.state.initiateState === -1)
      return <LoadFailure style={this.stateStyle()} onRetry={this.reInit} />;
    return <StateText style={this.emptyTextStyle()}>加载中...</StateText>;
  }

  /** For a base that frames every `renderSuccessBody`. */
  protected renderLoaded(): ReactNode {
    return this.renderSuccessBody();
  }

  protected override getBaseState(): LoadState {
    return { isRefreshing: false, initiateState: 0 };
  }

  /** True from the very call of `onRefresh`, and also for a subclass that sets `isRefreshing` itself. */
  protected get refreshIsRunning() {
    return this.finishedRefresh !== this.refreshes.count || this.state.isRefreshing;
  }

  /** What a refresh control is told. On iOS its spinner pushes the page down, so it shows only to those who asked for it. */
  protected get isSpinning() {
    return this.state.isRefreshing && (this.isAwaited || !isIOS);
  }

  /** False until the first page of a new query is here: what is shown belongs to the one before. */
  protected get showsCurrentQuery() {
    return this.shownRefresh >= this.queryRefresh;
  }

  /** Call right before the refresh that asks for another filter, word or order. */
  protected beginQuery() {
    this.queryRefresh = this.refreshes.count + 1;
  }

  /** Call before a request. The answer tells afterwards whether the screen is still open and no refresh has begun since. */
  protected watchForRefresh(): () => boolean {
    return this.refreshes.watch();
  }

  /** For when a refresh is about to follow: drops the answers on their way, and holds back further pages until it has ended. */
  protected dropRunningLoads() {
    this.refreshes.begin();
  }

  /**
   * Makes a change that the server has accepted. A refresh on its way may not know of it yet, so it is made to that answer
   * too: made twice, it must do no harm.
   */
  protected accept(change: StateChange<LoadState & BaseState, State>) {
    if (this.refreshIsRunning) this.accepted.push(change);
    this.setState((state) => ({ ...state, ...change(state) }));
  }

  /** A load that throws counts as failed, so that no screen is left loading for ever. */
  protected async request(isMore?: boolean, offset = 0): Promise<ApiResponse> {
    try {
      return await this.getDataByApi(isMore, offset);
    } catch (error) {
      logError(error);
      return localFailure();
    } finally {
      // The hooks build their patch from `state`, and would undo a change that is still pending.
      await this.setAsyncState(null);
    }
  }

  /** The patch of a hook. Nothing when the hook throws on a reply that it cannot read: that load has failed too. */
  protected readReply<Result>(hook: () => Result): Result | undefined {
    try {
      return hook();
    } catch (error) {
      logError(error);
      return undefined;
    }
  }

  private withAccepted(result: Partial<LoadState>): Partial<LoadState> {
    return this.accepted.reduce(
      (held, change) => ({ ...held, ...change({ ...this.state, ...held }) }),
      result,
    );
  }

  private patchLoadState(patch: Partial<LoadState>) {
    return this.setAsyncState(patch as LoadState & BaseState);
  }
}
