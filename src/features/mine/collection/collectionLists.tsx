import { StyleSheet, View } from 'react-native';
import {
  getArticleFavoritesAPI,
  getFeedsFavoritesAPI,
  getGalleryFavoritesAPI,
  type FavoriteArticle,
} from '@/app/api/favorites';
import { specialtattoo } from '@/app/api/specialOffers';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { pictureHeight } from '@/app/pictureSize';
import type { Feed } from '@/app/records/feed';
import type { Manuscript } from '@/app/records/manuscript';
import type { GalleryItem } from '@/app/records/pictureSet';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { EmptyState, ListScreen, ListWaterFallScreen, Touchable, type Row } from '@/components/uiKit';
import { ManuscriptPicture } from '@/features/manuscript/components/ManuscriptPicture';
import { getFreeManuscriptsFavoritesAPI } from '@/features/manuscript/listApi';
import { ArticleRow } from '../components/ArticleRow';
import { GreyBand, MineListScreen } from '../components/MineListScreen';
import { CollectedWorkCard } from './CollectedWorkCard';
import { SaleTattooItem } from './SaleTattooItem';

const MANUSCRIPT_WIDTH = (windowWidth - 37) / 2;
const MANUSCRIPT_GAP = 9;

const manuscriptHeight = ({ image_urls }: Manuscript) => pictureHeight(image_urls?.[0], MANUSCRIPT_WIDTH);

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

  override renderItem = ({ item }: Row<Feed>) => this.renderPost(item);
}

export class CollectionWorksList extends CollectionList<GalleryItem> {
  override getDataByApi() {
    return getGalleryFavoritesAPI();
  }

  override renderNumColumns() {
    return 2;
  }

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

  override _getHeaderComponent() {
    return (
      <View style={styles.whiteBand}>
        <GreyBand />
      </View>
    );
  }

  override renderItem = ({ item }: Row<FavoriteArticle>) => <ArticleItem item={item} />;
}

export class CollectionSpecialPriceList extends ListScreen<never, SpecialTattoo> {
  override onMount() {
    this.listen('saleFavorites', this.reInit);
  }

  override getDataByApi() {
    return specialtattoo();
  }

  override getRows({ data }: Envelope<SpecialTattoo[]>) {
    return data;
  }

  override renderHeader() {
    return null;
  }

  override renderNumColumns() {
    return 2;
  }

  override renderItem = ({ item }: Row<SpecialTattoo>) => <CollectionSpeciaItem data={item} />;
}

export class CollectionManuscriptsList extends ListWaterFallScreen<never, Manuscript> {
  override onMount() {
    this.listen('manuscriptFavorites', this.reInit);
  }

  override getDataByApi() {
    return getFreeManuscriptsFavoritesAPI();
  }

  override getRows({ data }: Envelope<Manuscript[]>) {
    return data;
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

  override renderNumColumns() {
    return 2;
  }

  override preferColumnWidth() {
    return MANUSCRIPT_WIDTH;
  }

  override heightForItem(item: Manuscript) {
    return manuscriptHeight(item) + MANUSCRIPT_GAP;
  }

  override renderEmpty() {
    return <EmptyState kind="collection" />;
  }

  override getListFooterNoMoreText() {
    return '';
  }

  override renderItem = ({ item }: Row<Manuscript>) => (
    <Touchable
      accessibilityLabel="查看手稿"
      activeOpacity={0.85}
      onPress={() => navigation.push('MSDetail', { _id: item._id })}
    >
      <ManuscriptPicture
        manuscript={item}
        width={MANUSCRIPT_WIDTH}
        height={manuscriptHeight(item)}
        style={styles.manuscript}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  whiteBand: { paddingBottom: 6 },
  clipped: { overflow: 'hidden' },
  waterfall: { paddingTop: MANUSCRIPT_GAP },
  manuscript: { borderRadius: 8, borderWidth: StyleSheet.hairlineWidth, borderColor: colors.mist },
});
