import type { ReactNode } from 'react';
import { View, type FlatListProps } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { CollapsibleList } from '../tabs/CollapsibleList';
import { ListScreen } from './ListScreen';
import type { ScrollEvent } from './PagedScreen';

export interface MListProps {
  /** Hears the list's scrolling while its page is in front. */
  HonScroll?: (event: ScrollEvent) => void;
}

/** One page of a `CollapsibleTabView`. Pulling it calls the tab view's `onRefresh`, not its own. */
export abstract class MListScreen<
  Route extends RouteName,
  Item,
  State extends object = object,
  Props extends object = object,
> extends ListScreen<Route, Item, State, Props & MListProps> {
  override renderHeader(): ReactNode {
    return null;
  }

  /** The load states stand in the list too: the header would otherwise cover them and could not be moved. */
  override renderBody(): ReactNode {
    if (!this.needInit() || this.isInitiated()) return this.renderSuccessBody();
    return this.renderList({
      ListHeaderComponent: null,
      ListEmptyComponent: <View>{super.renderBody()}</View>,
    });
  }

  override renderSuccessBody(): ReactNode {
    return this.renderList();
  }

  private renderList(overrides?: Partial<FlatListProps<Item>>) {
    return (
      <CollapsibleList
        ref={this.attachList}
        {...this.listProps()}
        onScroll={this.props.HonScroll}
        onScrollBeginDrag={undefined}
        {...this.getListProps()}
        {...overrides}
      />
    );
  }
}
