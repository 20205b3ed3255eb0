/*
 * Sets up the craft list on top of SpecialRankScreen, which builds the query, the toggles and the
 * pinned bar from the listType and ownOrder given here. What is added is the banner with its two
 * chips, the link to the explanation page, the notice for an empty city and the row.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { sales } from '@/app/host/sales';
import { navigation } from '@/app/navigation/navigation';
import { getLocatedCity } from '@/app/regions';
import { RankBanner } from '@/assets/ranking/RankBanner';
import { BEIJING } from '@/components/dropDowns/regionChoice';
import { scaled, windowWidth } from '@/components/metrics';
import { CommonWithoutBottomLineNavBar, type Row } from '@/components/uiKit';
import { Pill } from '../region/bars';
import { EmptyCityNotice } from '../region/EmptyCityNotice';
import { SpecialListType, type CraftRankItem } from '../types';
import { SpecialRankScreen, type SpecialState } from './SpecialRankScreen';
import { CraftRankRow } from './specialRows';

const openExplanation = () => navigation.push('CraftExplain');

export class CraftRankingScreen extends SpecialRankScreen<'CraftRanking', CraftRankItem, SpecialState> {
  protected override readonly listType = SpecialListType.craft;
  /**
   * The first entry doubles as the query key: when this toggle is lit, the request carries
   * nearest: 1.
   */
  protected override readonly ownOrder = ['nearest', '离我最近'] as const;

  override getInitState(): SpecialState {
    // No order is set, so both toggles start unlit and the first request carries no order key.
    // Beijing stands as the city until another is chosen or located.
    return { selectedCity: BEIJING };
  }

  override locate() {
    return getLocatedCity(sales.getCityByLocation);
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="手艺排行" />;
  }

  override renderBanner() {
    // The chips lie over the picture, at scaled(120) of a banner that getBannerHeight makes
    // scaled(195) high.
    return (
      <View>
        <RankBanner kind="craft" width={windowWidth} height={this.getBannerHeight()} />
        <View style={styles.chips}>
          <Pill look="glass" label={this.cityLabel} onPress={this.openUnderBanner} />
          <Pill look="glass" label="认证说明" icon={ChevronRight} onPress={openExplanation} />
        </View>
      </View>
    );
  }

  override renderPinnedLink() {
    return <Pill look="plain" label="认证说明" icon={Info} onPress={openExplanation} />;
  }

  override renderNotice() {
    return <EmptyCityNotice cityLabel={this.cityLabel} cityAction={this.openUnderPinnedBar} />;
  }

  override renderItem = ({ item }: Row<CraftRankItem>) => <CraftRankRow item={item} />;
}

const styles = StyleSheet.create({
  chips: { position: 'absolute', top: scaled(120), left: 18, flexDirection: 'row', gap: 10 },
});
