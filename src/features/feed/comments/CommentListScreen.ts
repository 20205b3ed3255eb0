import type { FlatListProps } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import type { Comment } from '@/app/records/comment';
import { ListScreen } from '@/components/uiKit';

const SCROLL_DELAY_MS = 500;

/** A list of comments that all come at once, and that the screen changes without a reload. */
export abstract class CommentListScreen<Route extends RouteName, State extends object> extends ListScreen<
  Route,
  Comment,
  State
> {
  /** A list can only scroll exactly to a row that it has drawn. It takes this up when its rows change. */
  protected drawsAllRows = false;

  override getListProps(): Partial<FlatListProps<Comment>> {
    return this.drawsAllRows ? { initialNumToRender: this.state.list.length } : {};
  }

  override renderListFooter() {
    return null;
  }

  /** Call with the change that brings the row. */
  protected scrollOnceDrawn(scroll: () => unknown) {
    this.drawsAllRows = true;
    this.after(SCROLL_DELAY_MS, scroll);
  }
}
