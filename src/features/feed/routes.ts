import type { JsonPushed } from '@/app/navigation/jsonParams';
import type { RouteTable } from '@/app/navigation/routeTable';
import type { AccuseParams } from '@/app/records/accuseTypes';
import type { Id } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import type { CommentDeletion, CommentRecord } from './comments/commentList';
import { RawFeedDetailScreen } from './detail/RawFeedDetailScreen';
import type { FeedMenuEvent, FeedMenuRequest } from './menus/menuTypes';
import { AccuseScreen } from './report/AccuseScreen';
import { CommentDetailScreen } from './screens/CommentDetailScreen';
import { FeedLikeUserListScreen } from './screens/FeedLikeUserListScreen';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    Accuse: AccuseParams;
    CommentDetail: { _id?: string };
    /** `flag` names the list that the post was opened from. With `needScrollToIndex` it scrolls to `commentId`. */
    FeedDetail: { _id?: string; flag?: string; commentId?: string; needScrollToIndex?: boolean };
    FeedLikeUserList: JsonPushed<Feed>;
  }
}

declare module '@/app/eventBus' {
  interface Events extends Record<FeedMenuEvent, FeedMenuRequest> {
    UserFeedMenuDialogDismiss: void;
    /** The menu of a page of cards was closed. */
    feedMenuClosed: void;
    /** The channel codes that the open post now has. Only the host fires it. */
    channelChange: number[];
    /** A comment menu has deleted a comment or a reply: every open post drops it by its id. `isAbout` tells which menu. */
    deleteComment: CommentDeletion;
    /** The user is about to write a comment: each open detail reloads, once in its life. */
    refreshUI: void;
    /** A detail screen's menu has collected or uncollected its post. `concerns` tells which post. */
    collect: boolean;
    /** A detail screen's menu has deleted its post. `concerns` tells which post. */
    delete: void;
    /** The same news as `collect`, for the lists that show the post. */
    feedCollect: { _id: string; isFavorite: boolean | number };
    /** The user has liked or unliked a post, wherever that was. */
    feedLike: { _id: string; liked: boolean };
    /** Asks every list for the records of its rows, also of those that it does not draw now. */
    visitRows: (row: { _id?: Id } | undefined) => void;
    /** The user has liked or unliked a comment, wherever that was. */
    commentLike: { _id: string; liked: boolean };
    /** The user has commented on the post `_id`, or replied under its comment `rowId`. */
    commentAdded: { _id: string; record: CommentRecord; rowId?: string };
    /**
     * The community switches to `tab` and reloads it; with -1 it reloads the tab that shows. With `_id` that post was
     * deleted: every list drops it, and nothing reloads.
     */
    PublishThenScrollTop: { tab: number; _id?: string };
    /** A post was published in a circle, or deleted from it. */
    TopicPublishReload: void;
  }
}

export const feedRoutes = {
  Accuse: () => AccuseScreen,
  CommentDetail: () => CommentDetailScreen,
  FeedDetail: () => RawFeedDetailScreen,
  FeedLikeUserList: () => FeedLikeUserListScreen,
} satisfies RouteTable;
