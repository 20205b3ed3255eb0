/*
 * Defines the lists of a user's collected posts, works, articles, offers and manuscripts. For
 * each, getDataByApi names the request and the row or cell comes from renderItem, or from the
 * waterfall in the case of manuscripts. Posts, works and articles share the empty picture and grey
 * band of CollectionList, while offers and manuscripts build on other bases and override the
 * header for themselves. Articles, offers and manuscripts also subscribe to an event on mount and
 * load again through reInit when it fires.
 */
import { StyleSheet, View } from 'react-native';
import {
  getArticleFavoritesAPI,
  getFeedsFavoritesAPI,
  getGalleryFavoritesAPI,
  type FavoriteArticle,
} from '@/app/api/favorites';
import { specialtattoo } from '@/app/api/specialOffers';
import type { Feed } from '@/app/records/feed';
import type { GalleryItem } from '@/app/records/pictureSet';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { SaleTattooItem } from '@/components/cards/SaleTattooItem';
import { colors } from '@/components/styles';
import { EmptyState, ListScreen, type Row } from '@/components/uiKit';
import { CELL_GAP, ManuscriptWaterfall } from '@/features/manuscript/components/ManuscriptWaterfall';
import { getFreeManuscriptsFavoritesAPI } from '@/features/manuscript/listApi';
import { ArticleRow } from '../components/ArticleRow';
import { GreyBand, MineListScreen } from '../components/MineListScreen';
import { CollectedWorkCard } from './CollectedWorkCard';

/**
 * An empty cover counts as missing here, hence || and not ??: a cover of '' with image_urls ['x']
 * draws 'x'. The default inside ArticleRow would not do this, as it replaces undefined alone.
 */
const ArticleItem = ({ item }: { item: FavoriteArticle }) => (
  <ArticleRow item={item} picture={item.cover || item.image_urls?.[0]} label="资讯" />
);

const CollectionSpeciaItem = ({ data }: { data: SpecialTattoo }) => (
  <SaleTattooItem data={data} style={styles.clipped} />
);

/** Every collection comes whole, in one answer. */
abstract class CollectionList<Item extends object> extends MineListScreen<never, Item> {
  override emptyKind() {
    return 'collection' as const;
  }

  override _getHeaderComponent() {
    return <GreyBand />;
  }
}

export class CollectionFeedsList extends CollectionList<Feed> {
  override getDataByApi() {
    return getFeedsFavoritesAPI();
  }

  /**
   * Goes through renderPost, so that the row is registered under the post's id.
   */
  override renderItem = ({ item }: Row<Feed>) => this.renderPost(item);
}

export class CollectionWorksList extends CollectionList<GalleryItem> {
  override getDataByApi() {
    return getGalleryFavoritesAPI();
  }

  override renderNumColumns() {
    return 2;
  }

  /**
   * Takes away the white ground that MineListScreen gives its lists, so the two columns of cards
   * lie on the screen's own background.
   */
  override flatListStyle() {
    return null;
  }

  override getListFooterNoMoreText() {
    return '没有更多数据';
  }

  override renderItem = ({ item, index }: Row<GalleryItem>) => (
    <CollectedWorkCard item={item} index={index} />
  );
}

export class CollectionArticlesList extends CollectionList<FavoriteArticle> {
  override onMount() {
    this.listen('changeArticleCollect', this.reInit);
  }

  override getDataByApi() {
    return getArticleFavoritesAPI();
  }

  /**
   * The wrapper adds 6 points of space between the grey band and the first article.
   */
  override _getHeaderComponent() {
    return (
      <View style={styles.whiteBand}>
        <GreyBand />
      </View>
    );
  }

  override rowHeight() {
    return 100;
  }

  override renderItem = ({ item }: Row<FavoriteArticle>) => <ArticleItem item={item} />;
}

/**
 * Extends ListScreen directly, so nothing from MineListScreen applies: the missing header has to
 * be asked for again here, and the empty view and end text are those of ListScreen.
 */
export class CollectionSpecialPriceList extends ListScreen<never, SpecialTattoo> {
  override onMount() {
    this.listen('saleFavorites', this.reInit);
  }

  override getDataByApi() {
    return specialtattoo();
  }

  override renderHeader() {
    return null;
  }

  override renderNumColumns() {
    return 2;
  }

  override renderItem = ({ item }: Row<SpecialTattoo>) => <CollectionSpeciaItem data={item} />;
}

/**
 * The layout comes from ManuscriptWaterfall, so the hidden header, the empty picture and the blank
 * end text that the other collections inherit are repeated here and must be kept in step by hand.
 */
export class CollectionManuscriptsList extends ManuscriptWaterfall {
  override onMount() {
    this.listen('manuscriptFavorites', this.reInit);
  }

  override getDataByApi() {
    return getFreeManuscriptsFavoritesAPI();
  }

  override rootStyle() {
    return styles.white;
  }

  override flatListStyle() {
    return [styles.white, styles.waterfall];
  }

  override renderHeader() {
    return null;
  }

  override renderEmpty() {
    return <EmptyState kind="collection" />;
  }

  override getListFooterNoMoreText() {
    return '';
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  whiteBand: { paddingBottom: 6 },
  clipped: { overflow: 'hidden' },
  waterfall: { paddingTop: CELL_GAP },
});
