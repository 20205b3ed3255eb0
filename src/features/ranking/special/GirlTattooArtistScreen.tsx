/*
 * Lists the female tattooists of a city and lets a fitting user apply to join them.
 * SpecialRankScreen does the querying; this class adds the search for the city, whose outcome in
 * the unlocated state steers both the city label and a panel that covers the list. Apart from
 * that, the server is asked on mount whether the user may apply, and the answer decides, together
 * with the user's role and gender, if the floating button is drawn.
 */
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { ScrollView, StyleSheet, View } from 'react-native';
import { sales } from '@/app/host/sales';
import { logError } from '@/app/log';
import { navigation } from '@/app/navigation/navigation';
import { isOne } from '@/app/records/common';
import { Gender } from '@/app/records/user';
import { getLocatedCity, hasLocationPermission } from '@/app/regions';
import { isTattoo, isTourist } from '@/app/roles';
import { RankBanner } from '@/assets/ranking/RankBanner';
import { regionLabel } from '@/components/dropDowns/regionChoice';
import { linelessBarMetrics, scaled, windowWidth } from '@/components/metrics';
import { colors, commonStyles, layers, pageBgColor } from '@/components/styles';
import { PillButton, Text, Touchable, type Row } from '@/components/uiKit';
import { getInFemaleTattoo } from '../api';
import { RealNamePrompt } from '../prompts';
import { RankNavBar } from '../RankNavBar';
import { Pill } from '../region/bars';
import { EmptyCityNotice } from '../region/EmptyCityNotice';
import { hasProvince, NO_REGION } from '../region/regionFilter';
import { SpecialListType, type FemaleTattooItem } from '../types';
import { SpecialRankScreen, type SpecialState } from './SpecialRankScreen';
import { FemaleTattooRow } from './specialRows';

interface State extends SpecialState {
  /** How the search for the city has ended without one. */
  unlocated?: 'forbidden' | 'failed';
  /** The server lets this user apply. */
  isShowApply: boolean;
  /**
   * Opens the prompt that _apply shows to a user whose v isn't 1.
   */
  showNameApprove: boolean;
}

export class GirlTattooArtistScreen extends SpecialRankScreen<'GirlTattooArtist', FemaleTattooItem, State> {
  protected override readonly listType = SpecialListType.female;
  protected override readonly ownOrder = ['recommend', '推荐'] as const;

  override getInitState(): State {
    // The city starts as NO_REGION, not as a default city, which is how cityLabel and
    // renderFloatViews can tell that none has been found or chosen yet. The recommend toggle
    // starts lit, so the first request carries recommend: 1.
    return { selectedCity: NO_REGION, order: 'recommend', isShowApply: false, showNameApprove: false };
  }

  override onMount() {
    // Once an application has gone in, the button must vanish though the server's earlier answer
    // was yes.
    this.listen('femaleTattooApplied', () => this.setState({ isShowApply: false }));
    if (!isTourist(this.ownerInfo)) void this.askWhetherMayApply();
  }

  /**
   * The permission is checked first so that a refusal can be told from a failed search: without it
   * no search is made and the state becomes 'forbidden', while a search that yields nothing
   * becomes 'failed'. Either way undefined is returned.
   */
  override async locate() {
    const isAllowed = await hasLocationPermission();
    const located = isAllowed ? await getLocatedCity() : undefined;
    if (!located) this.setState({ unlocated: isAllowed ? 'failed' : 'forbidden' });
    return located;
  }

  override renderHeader() {
    return <RankNavBar title="女纹身师" />;
  }

  override renderBanner() {
    return (
      <View>
        <RankBanner kind="female" width={windowWidth} height={this.getBannerHeight()} />
        <Pill look="glass" label={this.cityLabel} style={styles.city} onPress={this.openFromTop} />
      </View>
    );
  }

  override renderNotice() {
    return <EmptyCityNotice cityLabel={this.cityLabel} cityAction={this.openFromTop} />;
  }

  override renderItem = ({ item }: Row<FemaleTattooItem>) => <FemaleTattooRow item={item} />;

  /**
   * The failure panel needs both tests. Nothing in this class resets unlocated, so it is
   * hasProvince that takes the panel away once the user picks a city. After 'forbidden' no panel
   * appears and the list stays in view.
   */
  override renderFloatViews() {
    const { isShowApply, unlocated, selectedCity, showNameApprove } = this.state;
    // The server's yes isn't enough: the user must also be a tattooist and female.
    const mayApply = isShowApply && isTattoo(this.ownerInfo) && this.ownerInfo.gender === Gender.female;
    return (
      <>
        {mayApply && (
          <Touchable style={[commonStyles.center, styles.apply]} onPress={this._apply}>
            <Text style={styles.applyText}>申请加入</Text>
          </Touchable>
        )}
        {this.renderPinned()}
        {unlocated === 'failed' && !hasProvince(selectedCity) && this.renderLocationFailure()}
        {this.renderCityDialog()}
        <RealNamePrompt
          visible={showNameApprove}
          title={'仅限实名认证\n的女纹身师提交申请'}
          onClose={() => this.setState({ showNameApprove: false })}
        />
      </>
    );
  }

  /**
   * While the search runs and no province is set, the label invites a choice of city. As soon as
   * the search has ended without a city, or a province is set, regionLabel words the selection,
   * even if that is still NO_REGION.
   */
  protected override get cityLabel() {
    const { unlocated, selectedCity } = this.state;
    return unlocated || hasProvince(selectedCity) ? regionLabel(selectedCity) : '城市选择';
  }

  /**
   * Repeats the banner, because the panel starts right below the navigation bar and hides the
   * list's own one. The city can thus still be chosen from here.
   */
  private renderLocationFailure() {
    return (
      <ScrollView style={styles.failure} contentContainerStyle={commonStyles.grow}>
        {this.renderBanner()}
        <EmptyCityNotice
          text={'获取定位失败\n请打开定位权限或选择其他城市'}
          cityLabel={this.cityLabel}
          cityAction={this.openFromTop}
        >
          <PillButton
            text="打开定位"
            icon={LocateFixed}
            height={36}
            style={styles.locate}
            onPress={() => sales.openLocation().catch(logError)}
          />
        </EmptyCityNotice>
      </ScrollView>
    );
  }

  /**
   * Only a successful reply that isOne accepts brings the button up. Any other outcome leaves
   * isShowApply at its initial false.
   */
  private async askWhetherMayApply() {
    const res = await getInFemaleTattoo();
    if (res.isOk && isOne(res.data.data)) this.setState({ isShowApply: true });
  }

  /**
   * The comparison is strict: a v of 1 leads to the application form, and any other value, a
   * missing one included, opens the real-name prompt.
   */
  private readonly _apply = () => {
    if (this.ownerInfo.v === 1) navigation.push('GirlTattooApply');
    else this.setState({ showNameApprove: true });
  };
}

const styles = StyleSheet.create({
  city: { position: 'absolute', top: scaled(120), left: 58 },
  failure: {
    ...StyleSheet.absoluteFill,
    top: linelessBarMetrics.totalHeight,
    zIndex: layers.floatingBar,
    backgroundColor: pageBgColor,
  },
  locate: { paddingHorizontal: 16 },
  apply: {
    position: 'absolute',
    right: 0,
    bottom: 42,
    width: 85,
    height: 36,
    borderTopLeftRadius: 18,
    borderBottomLeftRadius: 18,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  applyText: { fontSize: 14, color: colors.white },
});
