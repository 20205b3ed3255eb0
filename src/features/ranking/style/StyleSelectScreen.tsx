/*
 * Presents the style grid as a screen of its own, where a tap logs an event and pushes the ranking
 * of that style name.
 */
import { UMAnalytics } from '@/app/host/UMAnalytics';
import { navigation } from '@/app/navigation/navigation';
import { WhiteScreen } from '@/components/uiKit';
import { StyleSelectDialog } from './StyleSelectDialog';

function openRanking(title: string) {
  UMAnalytics.statisticsEvent('rank_style');
  navigation.push('StyleRanking', { title });
}

export class StyleSelectScreen extends WhiteScreen<'StyleSelect'> {
  /**
   * The dialog brings its own bar with a back arrow, so a header here would be a second one.
   */
  override renderHeader() {
    return null;
  }

  override renderFloatViews() {
    return <StyleSelectDialog visible closeAlert={this.nav.close} selectAction={openRanking} />;
  }
}
