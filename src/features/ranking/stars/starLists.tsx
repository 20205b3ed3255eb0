/*
 * Provides two screens of recommended tattooists that differ in their kind and their layout. The
 * shared base takes from kind the title, the banner and the recommendType sent with each request,
 * so a subclass chooses its list by that one field and then adds its renderItem.
 */
import { StyleSheet, View } from 'react-native';
import type { RecommendedTattooer } from '@/app/api/rankings';
import type { RouteName } from '@/app/navigation/routeParams';
import { RankBanner, type RankBannerKind } from '@/assets/ranking/RankBanner';
import { scaled, windowWidth } from '@/components/metrics';
import { pageBgColor } from '@/components/styles';
import { ListScreen, type Row } from '@/components/uiKit';
import { getSuperstars } from '../api';
import { RankNavBar } from '../RankNavBar';
import { SuperstarGridItem, SuperstarRow } from './superstars';

/** Tattooists whom the platform recommends, in the server's order. */
abstract class StarListScreen<Route extends RouteName> extends ListScreen<Route, RecommendedTattooer> {
  /**
   * Subclasses write their value with as const; otherwise banner would widen to string and no
   * longer fit RankBannerKind.
   */
  protected abstract readonly kind: { title: string; recommendType: string; banner: RankBannerKind };

  override renderHeader() {
    return <RankNavBar title={this.kind.title} />;
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getSuperstars({ recommendType: this.kind.recommendType, index: offset });
  }

  override _getHeaderComponent() {
    return (
      <View>
        <RankBanner kind={this.kind.banner} width={windowWidth} height={scaled(160)} />
        <View style={styles.sheetEdge} />
      </View>
    );
  }
}

export class MagnateScreen extends StarListScreen<'Magnate'> {
  protected override readonly kind = { title: 'Quorlin秀', recommendType: '1', banner: 'magnate' } as const;

  override renderItem = ({ item }: Row<RecommendedTattooer>) => <SuperstarRow item={item} />;
}

/**
 * Draws two to a row, which is why its items need the index: the column decides their margin.
 */
export class LiteraryStarScreen extends StarListScreen<'LiteraryStar'> {
  protected override readonly kind = { title: '纹艺之星', recommendType: '2', banner: 'literary' } as const;

  override renderNumColumns() {
    return 2;
  }

  override rowHeight() {
    return 250;
  }

  override renderItem = ({ item, index }: Row<RecommendedTattooer>) => (
    <SuperstarGridItem item={item} index={index} />
  );
}

/**
 * The strip's height of 10 and its margin of -10 cancel out, so it adds nothing below the banner
 * and rounds the page's edge over the picture's foot.
 */
const styles = StyleSheet.create({
  sheetEdge: {
    height: 10,
    marginTop: -10,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: pageBgColor,
  },
});
