/*
 * Provides the tattoo and manuscript tabs of the earlier recommendations. The shared base class
 * fetches pages by offset and by the type number that each subclass supplies, and removes the
 * list's own header. The tattoo tab also keeps a toast text in its state and updates its rows
 * after a collect; the manuscript tab only displays tiles.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { getHistoryListAPINew, type RecommendHistoryItem } from '@/app/api/gallery';
import { colors } from '@/components/styles';
import { ListScreen, type Row } from '@/components/uiKit';
import { BestTattooItem } from './BestTattooItem';
import { CollectToastView } from './CollectToastView';
import { ManuscriptTile } from './ManuscriptTile';
import { collectToast, withCollect, type Collect, type CollectToastState } from './pickMarks';

/** The earlier recommendations of one kind. */
abstract class HistoryTab<State extends object = object> extends ListScreen<
  never,
  RecommendHistoryItem,
  State
> {
  /**
   * Subclass fields are assigned after the base constructor has run, so this must not be read
   * during construction. Reading it at request time is fine.
   */
  protected abstract readonly recommendType: number;

  override getDataByApi(_isMore: boolean, offset: number) {
    return getHistoryListAPINew(offset, this.recommendType);
  }

  override getSubject({ feed }: RecommendHistoryItem) {
    return feed;
  }

  override renderHeader(): ReactNode {
    return null;
  }
}

export class BestTattooTab extends HistoryTab<CollectToastState> {
  protected readonly recommendType = 2;

  override rootStyle() {
    // Root and list are both transparent, since either one with a colour would hide the background
    // picture of the surrounding screen.
    return styles.transparent;
  }

  override getListProps() {
    return { style: styles.transparent, contentContainerStyle: styles.cards };
  }

  override rowHeight() {
    return 400;
  }

  override renderItem = ({ item }: Row<RecommendHistoryItem>) => (
    <BestTattooItem item={item} onCollected={this._collected} />
  );

  override renderFloatViews() {
    return (
      <CollectToastView
        message={this.state.toastViewTitle}
        onDismiss={() => this.setState({ toastViewTitle: undefined })}
      />
    );
  }

  /**
   * The rows and the toast are updated separately. The list goes through `accept`, whose callback
   * receives the list to change, and the toast is plain state.
   */
  private readonly _collected = (collect: Collect) => {
    this.accept(({ list }) => ({ list: withCollect(list, collect) }));
    this.setState(collectToast(collect));
  };
}

export class BestManuscriptTab extends HistoryTab {
  protected readonly recommendType = 5;

  override getListProps() {
    // Each pair of tiles is pushed to the outer edges, so the gap between them is whatever
    // ManuscriptTile's width leaves over.
    return { numColumns: 2, columnWrapperStyle: styles.tiles, style: styles.white };
  }

  override renderItem = ({ item }: Row<RecommendHistoryItem>) => <ManuscriptTile item={item} />;
}

const styles = StyleSheet.create({
  transparent: { backgroundColor: 'transparent' },
  white: { backgroundColor: colors.white },
  cards: { gap: 13, paddingTop: 12 },
  tiles: { justifyContent: 'space-between', paddingTop: 15, paddingHorizontal: 15 },
});
