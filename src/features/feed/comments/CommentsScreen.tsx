import { createRef, type ReactNode } from 'react';
import type { RouteName } from '@/app/navigation/routeParams';
import type { Comment } from '@/app/records/comment';
import { NameApproveDialog } from '@/components/approval/NameApproveDialog';
import { CommentEntryBar } from './CommentEntryBar';
import { CommentInputModal } from './CommentInputModal';
import type { CommentDeletion, CommentRecord } from './commentList';
import { CommentListScreen } from './CommentListScreen';
import { CommentMenu } from './CommentMenu';
import { NAME_APPROVE_TITLE, type Commented } from './commentRules';

export interface CommentsState {
  showNameApprove?: boolean;
}

/** A post's comments, with the bar, the input and the menu by which they are written and deleted. */
export abstract class CommentsScreen<
  Route extends RouteName,
  State extends CommentsState,
> extends CommentListScreen<Route, State> {
  protected readonly input = createRef<CommentInputModal>();
  private readonly menu = createRef<CommentMenu>();
  private hasReloadedForInput = false;

  /** The post that the comments are on. */
  protected abstract get commented(): Commented;

  /** Opens the input from the bar at the foot. */
  protected abstract showBgInput(): void;

  protected abstract addComment(record: CommentRecord, rowId?: string): void;

  protected abstract removeComment(deletion: CommentDeletion): void;

  override onMount() {
    this.listen('deleteComment', (deletion) => this.removeComment(deletion));
    this.listen('refreshUI', () => {
      if (!this.hasReloadedForInput) this.reInit();
      this.hasReloadedForInput = true;
    });
  }

  override renderEmpty() {
    return null;
  }

  /** `replyComment` is what the bar at the foot answers. */
  protected renderCommentViews(replyComment?: Comment): ReactNode {
    return (
      <>
        <CommentEntryBar
          replyComment={replyComment}
          showBgInput={() => this.showBgInput()}
          showEmotions={() => this.input.current?.showEmotions()}
        />
        <CommentInputModal
          ref={this.input}
          feed={this.commented}
          showNameApproveDialog={() => this.setNameApprove(true)}
          commentSucc={this._commentSucc}
        />
        <CommentMenu ref={this.menu} />
        <NameApproveDialog
          visible={this.state.showNameApprove}
          title={NAME_APPROVE_TITLE}
          onCancel={() => this.setNameApprove(false)}
          onConfirm={() => this.setNameApprove(false)}
        />
      </>
    );
  }

  protected readonly onCommentItemPress = (index: number, record: CommentRecord) =>
    this.input.current?.setReply(record, this.state.list[index]?._id);

  protected readonly onCommentItemLongPress = (index: number, record: CommentRecord, subIndex: number) => {
    this.menu.current?.setData(this.commented, record, index, subIndex);
    this.menu.current?.toggle();
  };

  private readonly _commentSucc = (record: CommentRecord | undefined, rowId?: string) => {
    if (record) this.addComment(record, rowId);
    else this.reInit();
  };

  private setNameApprove(showNameApprove: boolean) {
    this.setState((state) => ({ ...state, showNameApprove }));
  }
}
