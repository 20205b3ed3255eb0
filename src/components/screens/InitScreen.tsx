import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { localFailure, type ApiResponse, type Envelope } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import { logError } from '@/app/log';
import type { RouteName } from '@/app/navigation/routeParams';
import { LoadFailure, StateText } from './LoadStates';
import { Screen } from './Screen';
import type { Patch } from './ScreenBase';

export interface LoadState {
  isRefreshing: boolean;
  /** 0 not loaded yet, 1 loaded, -1 the first load failed. */
  initiateState: number;
}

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

  /** False switches off the first load and the load states. */
  needInit(): boolean {
    return true;
  }

  /**
   * Called after any pending `setState` has been applied, so it may read the state that its caller has just set.
   * `offset` is the number of rows held for a further page, else 0.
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
    await this.patchLoadState({ isRefreshing: !isCurrent(), initiateState, ...patch });
    this.finishedRefresh = Math.max(this.finishedRefresh, refresh);
    if (isOk) this.shownRefresh = Math.max(this.shownRefresh, refresh);
    if (isOk && !this.lifetime.isOver) this.afterRef();
    return isOk;
  }

  /** `onRefresh` as a handler: for buttons and events. */
  readonly reInit = () => void this.onRefresh();

  /** The handler for pull-to-refresh. A pull keeps the query, so what is shown still belongs to it after a failure. */
  readonly pull = () => {
    const wasCurrent = this.showsCurrentQuery;
    this.reInit();
    if (wasCurrent) this.shownRefresh = this.refreshes.count;
  };

  override componentDidMount() {
    super.componentDidMount();
    if (this.needInit()) this.reInit();
  }

  override renderBody(): ReactNode {
    if (!this.needInit() || this.isInitiated()) return this.renderSuccessBody();
    if (this.state.initiateState === -1)
      return <LoadFailure style={this.stateStyle()} onRetry={this.reInit} />;
    return <StateText style={this.emptyTextStyle()}>加载中...</StateText>;
  }

  protected override getBaseState(): LoadState {
    return { isRefreshing: false, initiateState: 0 };
  }

  /** True from the very call of `onRefresh`, and also for a subclass that sets `isRefreshing` itself. */
  protected get refreshIsRunning() {
    return this.finishedRefresh !== this.refreshes.count || this.state.isRefreshing;
  }

  /** False after a failed refresh, which may have been for another filter or word than the data that stayed. */
  protected get showsCurrentQuery() {
    return this.shownRefresh === this.refreshes.count;
  }

  /** Call before a request. The answer tells afterwards whether the screen is still open and no refresh has begun since. */
  protected watchForRefresh(): () => boolean {
    return this.refreshes.watch();
  }

  /** For when a refresh is about to follow: drops the answers on their way, and holds back further pages until it has ended. */
  protected dropRunningLoads() {
    this.refreshes.begin();
  }

  /** Call with a change that the server has accepted: a refresh that began before it would undo it, and is dropped. */
  protected dropStaleRefresh() {
    if (!this.refreshIsRunning || !this.isInitiated()) return;
    this.refreshes.begin();
    this.finishedRefresh = this.shownRefresh = this.refreshes.count;
    void this.patchLoadState({ isRefreshing: false });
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

  private patchLoadState(patch: Partial<LoadState>) {
    return this.setAsyncState(patch as LoadState & BaseState);
  }
}
