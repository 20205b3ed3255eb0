/*
 * Lists the user's own employment posts and carries out what the buttons of a row ask for.
 * Deleting first sets `toDelete`, which shows a warning, and the request goes out on confirmation.
 * Refreshing sends its request at once and either marks the row or sets `weeklyLimit` to explain
 * the refusal. Edits made in the publish form come back through the `updateEmployment` event.
 */
import { createRef } from 'react';
import { deleteEmploymentAPI, refreshEmploymentAPI } from '@/app/api/employment';
import { getMyFeedsAPI } from '@/app/api/feedLists';
import { withChangedRow } from '@/app/lists';
import { oneAtATime } from '@/app/oneAtATime';
import { withProgress } from '@/app/progress';
import type { EmploymentPost } from '@/app/records/employment';
import { FeedType } from '@/app/records/feed';
import { toastFailure } from '@/app/toast';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import { CommonDialog, Dialog, type Row } from '@/components/uiKit';
import { postDeleted } from '@/features/feed/actions/remove';
import { openEditForm } from '../openEditForm';
import { ContactManagerDialog } from './ContactManagerDialog';
import { MyJobItem } from './MyJobItem';

interface Props {
  /** As a page of another screen it has no header. */
  inTab?: boolean;
}

interface State {
  /** The post that the delete warning is about. */
  toDelete?: EmploymentPost;
  /** The title of the dialog that explains a refused refresh. */
  weeklyLimit?: string;
}

const EMPLOYMENT_POSTS = 3;
const RefreshResult = { done: 1, tooSoon: -1 };

/**
 * Anything that isn't a job wish gets the wording for a position.
 */
const weeklyLimitOf = ({ type }: EmploymentPost) =>
  `为防止恶意刷屏\n${type === FeedType.jobWish ? '求职信息' : '每个职位'}每周只能刷新一次`;

/** The user's own job wishes and recruitment posts. */
export class MyJobsScreen extends OpenEndedListScreen<never, EmploymentPost, State, Props> {
  private readonly contactDialog = createRef<ContactManagerDialog>();

  override onMount() {
    this.listen('updateEmployment', (edited) => {
      // An event that carries the edited post updates its row at once, before the reload has
      // answered. Without a post there is only the reload.
      if (edited) this.accept(({ list }) => ({ list: withChangedRow(list, edited) }));
      this.reInit();
    });
  }

  override getHeaderProps() {
    return { title: '我的发布', back: true };
  }

  override renderHeader() {
    return this.props.inTab ? null : super.renderHeader();
  }

  override getDataByApi(isMore: boolean, offset: number) {
    // The offset is sent only for further pages; the first one passes `undefined`.
    return getMyFeedsAPI<EmploymentPost>(EMPLOYMENT_POSTS, isMore ? offset : undefined);
  }

  /**
   * The handlers are fields or module functions and not inline arrows, so each row gets the same
   * ones on every render and its `memo` can work.
   */
  override renderItem = ({ item }: Row<EmploymentPost>) => (
    <MyJobItem
      post={item}
      onTop={this._askForTop}
      onEdit={openEditForm}
      onDelete={this._warn}
      onRefresh={this._refresh}
    />
  );

  override renderFloatViews() {
    // Both dialogs follow the state: each shows while its field is set, so `_hideDialogs` closes
    // them by clearing the two fields.
    const { toDelete, weeklyLimit } = this.state;
    return (
      <>
        <CommonDialog
          visible={!!weeklyLimit}
          title={weeklyLimit}
          onCancel={this._hideDialogs}
          onConfirm={this._hideDialogs}
        />
        {toDelete && (
          <Dialog
            visible
            content={`为避免恶意刷屏\n每次发布求职招聘需要间隔${toDelete.limitPublicDayNum ?? ''}天`}
            confirmText="确认删除"
            onCancel={this._hideDialogs}
            onConfirm={() => this._delete(toDelete._id)}
          />
        )}
        <ContactManagerDialog ref={this.contactDialog} />
        {this.renderProgress()}
      </>
    );
  }

  private readonly _hideDialogs = () => this.setState({ toDelete: undefined, weeklyLimit: undefined });

  private readonly _warn = (toDelete: EmploymentPost) => this.setState({ toDelete });

  private readonly _askForTop = () => {
    const { signTattooistKefuWx, signTattooistKefuPhone } = this.app.setting ?? {};
    // The contacts are set before the dialog is toggled, so it opens with the current ones. Before
    // the settings have loaded both are undefined.
    this.contactDialog.current?.setData(signTattooistKefuWx, signTattooistKefuPhone);
    this.contactDialog.current?.toggle();
  };

  /**
   * A confirmation that comes while a delete is still running sends no second request.
   */
  private readonly _delete = oneAtATime(async (_id: string) => {
    this._hideDialogs();
    const res = await withProgress(this.showProgress, deleteEmploymentAPI(_id), '正在删除');
    // After a refusal the post stays in the list and only the toast tells of it; the warning is
    // already closed.
    if (!res.isOk) return toastFailure(res);
    // It leaves this list too: else it could be deleted again while the reload is out, or if that fails.
    postDeleted(_id);
    this.reloadFromTop();
  });

  private readonly _refresh = oneAtATime(
    async (post: EmploymentPost) => {
      const res = await refreshEmploymentAPI(post._id);
      // A failed request gives `false`, which matches neither result, so the row stays as it was
      // and no dialog opens.
      const result = res.isOk && res.data.data?.refresh;
      if (result === RefreshResult.tooSoon) this.setState({ weeklyLimit: weeklyLimitOf(post) });
      if (result !== RefreshResult.done) return;
      // Works on the list as it is when the reply arrives and finds the post by id, since a reload
      // may have moved the rows meanwhile.
      this.accept(({ list }) => ({
        list: withChangedRow(list, { _id: post._id, refresh: 1 }),
      }));
    },
    (post) => post._id,
  );
}
