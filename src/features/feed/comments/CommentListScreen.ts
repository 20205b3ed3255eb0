import type { FlatListProps } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import type { Comment } from '@/app/records/comment';
import type { ViewableItemsChange } from '@/components/screens/ListScreen';
import { ListScreen } from '@/components/uiKit';

const SCROLL_DELAY_MS = 500;
const AFTER_CHANGE_MS = 100;
/** Until then the height of a row that has come into view may change. */
const ROW_REST_MS = 300;
const ROWS_AT_A_TIME = 50;

/** A list of comments that all come at once, and that the screen changes without a reload. */
export abstract class CommentListScreen<Route extends RouteName, State extends object> extends ListScreen<
  Route,
  Comment,
  State
> {
  /** A list can only scroll exactly to a row that it has drawn. It takes this up when its rows change. */
  protected drawsAllRows = false;
  /** The list reaches only as far as the rows it has drawn, so the way to a new comment can take several steps. */
  private wayToLastRow?: 'ahead' | 'begun';

  override getListProps(): Partial<FlatListProps<Comment>> {
    return {
      ...(this.drawsAllRows && { initialNumToRender: this.state.list.length }),
      ...(this.wayToLastRow && { maxToRenderPerBatch: ROWS_AT_A_TIME }),
      onContentSizeChange: this._onContentSizeChange,
      // After a tap on an iPhone's clock, which is no drag.
      onScrollToTop: () => this._onScrollBeginDrag(),
    };
  }

  override renderListFooter() {
    return null;
  }

  override _onScrollBeginDrag() {
    this.wayToLastRow = undefined;
  }

  override _onViewableItemsChanged({ viewableItems }: ViewableItemsChange<Comment>) {
    const isInView = viewableItems.at(-1)?.index === this.state.list.length - 1;
    if (this.wayToLastRow && isInView) this.after(ROW_REST_MS, () => (this.wayToLastRow = undefined));
  }

  /** Call with the change that brings the row. */
  protected scrollOnceDrawn(scroll: () => unknown) {
    this.drawsAllRows = true;
    this.after(SCROLL_DELAY_MS, scroll);
  }

  /** Call it with the change that brings that row. */
  protected showLastRow() {
    this.wayToLastRow = 'ahead';
    this.after(SCROLL_DELAY_MS, () => {
      this.wayToLastRow &&= 'begun';
      this.scrollToEnd();
    });
  }

  private readonly _onContentSizeChange = (width: number, height: number) => {
    this.onContentSizeChange(width, height);
    if (this.wayToLastRow === 'begun')
      this.after(AFTER_CHANGE_MS, () => this.wayToLastRow && this.scrollToEnd(false));
  };
}
