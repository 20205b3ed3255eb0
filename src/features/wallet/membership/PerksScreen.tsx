/*
 * Forms the base of the pages that present a membership's perks. A subclass gives the tier, the
 * request and `goOpen`; the base loads the equities into state and draws the header, perk cards,
 * footer button and dialogs from them. One `dialog` field in the state decides which dialog is
 * visible. Card and button presses set it, and `hideDialog` clears it.
 */
import Calculator from 'lucide-react-native/icons/calculator';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { PerksOverview, PricePerks } from '@/assets/market/membership/perkPictures';
import { TierGround } from '@/assets/market/membership/TierGround';
import { TIERS, type Tier } from '@/assets/market/membership/tiers';
import { BackButton } from '@/components/bars/BarButton';
import { BarRow } from '@/components/bars/BarRow';
import { LightStatusBar } from '@/components/bars/ScreenStatusBar';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { FooterBar, InitScreen, NavBar, Text, Touchable } from '@/components/uiKit';
import { MembershipCompareDialog } from './MembershipCompareDialog';
import { OpenButton } from './OpenButton';
import { CouponPerk, SavingCard } from './perkCards';
import { SaveMoneyDialog } from './SaveMoneyDialog';
import type { MembershipEquities } from './types';

/**
 * A single field instead of a flag per dialog means that two can't be open at once. Undefined
 * means none, and `noNeed` isn't drawn here but left to a subclass.
 */
interface State {
  equities: MembershipEquities;
  dialog?: 'compare' | 'savings' | 'noNeed';
}

/** What a membership brings. It shows zeros until the reply has come. */
export abstract class PerksScreen<Route extends RouteName> extends InitScreen<Route, State> {
  /**
   * Set as a subclass field, so it has no value yet in the base constructor; the render methods
   * read it later.
   */
  protected abstract readonly tier: Tier;

  /** What both open buttons do. */
  abstract goOpen(): void;

  /**
   * An empty object rather than undefined lets the render methods read its fields before the reply
   * without checks.
   */
  override getInitState(): State {
    return { equities: {} };
  }

  /**
   * A change to the user's info may alter what they are entitled to, so the event loads the
   * equities again.
   */
  override onMount() {
    this.listen('userInfoChange', this.reInit);
  }

  /**
   * Replaces the equities as a whole and leaves `dialog` alone. A reply without data counts as
   * empty equities.
   */
  override onRefreshSuccess({ data: equities = {} }: Envelope<MembershipEquities>) {
    return { equities };
  }

  override renderStatusBar() {
    // Other tiers yield false, which React renders as nothing.
    return this.tier === 'super' && <LightStatusBar />;
  }

  override renderHeader() {
    const { name, ink } = TIERS[this.tier];
    return (
      <TierGround tier={this.tier} style={styles.header}>
        <BarRow title={name} titleStyle={{ color: ink }} left={<BackButton color={ink} />} />
      </TierGround>
    );
  }

  override renderBody() {
    // The floating button comes after the scroll view and outside it, so it lies on top and stays
    // put while the cards scroll.
    const { tier } = this;
    const { saveMoney, freeShippingCouponNum } = this.state.equities;
    return (
      <>
        <ScrollView contentContainerStyle={styles.page}>
          <SavingCard
            tier={tier}
            saveMoney={saveMoney}
            onCompare={() => this.setState({ dialog: 'compare' })}
          />
          <View style={styles.card}>
            <PerksOverview tier={tier} />
          </View>
          <View style={styles.card}>
            <CouponPerk count={freeShippingCouponNum} />
          </View>
          <View style={styles.card}>
            <PricePerks tier={tier} />
          </View>
        </ScrollView>
        <Touchable
          style={[commonStyles.center, styles.floating]}
          onPress={() => this.setState({ dialog: 'savings' })}
        >
          <Calculator size={18} color={colors.white} />
          <Text style={styles.floatingText}>省钱明细</Text>
        </Touchable>
      </>
    );
  }

  /**
   * The arrow calls `goOpen` on the instance. Passing the method itself would lose `this`, as it
   * isn't a bound field.
   */
  override renderFooter() {
    return (
      <FooterBar>
        <OpenButton tier={this.tier} style={commonStyles.fill} onPress={() => this.goOpen()} />
      </FooterBar>
    );
  }

  /**
   * The dialogs stay mounted and are switched by `visible`. A subclass that adds its own has to
   * render the result of `super.renderFloatViews()` too, or the comparison and the savings would
   * no longer open.
   */
  override renderFloatViews(): ReactNode {
    const { equities, dialog } = this.state;
    return (
      <>
        <MembershipCompareDialog
          visible={dialog === 'compare'}
          membershipComparisonAuth={equities.membershipComparisonAuth}
          superMembershipComparisonAuth={equities.superMembershipComparisonAuth}
          onCancel={this.hideDialog}
        />
        <SaveMoneyDialog
          visible={dialog === 'savings'}
          tier={this.tier}
          data={equities}
          onCancel={this.hideDialog}
          onConfirm={this._openFromDialog}
        />
      </>
    );
  }

  /**
   * Bound as a field because it is handed to the dialogs as a plain callback.
   */
  protected readonly hideDialog = () => this.setState({ dialog: undefined });

  /**
   * Hiding must come first: `goOpen` may itself set `dialog`, as the common tier does with
   * `noNeed`. In the reverse order the later update would clear that value and the new dialog
   * would never appear.
   */
  private readonly _openFromDialog = () => {
    this.hideDialog();
    this.goOpen();
  };
}

/**
 * The header's height includes the status bar, and the equal top padding leaves exactly
 * `NavBar.height` for the bar row. The page's bottom padding of 88 exceeds the floating button's
 * 62, so the last card can be scrolled clear of it.
 */
const styles = StyleSheet.create({
  header: { height: NavBar.statusBarH + NavBar.height, paddingTop: NavBar.statusBarH },
  page: { gap: 12, padding: 12, paddingBottom: 88 },
  card: { padding: 16, borderRadius: 12, backgroundColor: colors.white },
  floating: {
    position: 'absolute',
    right: pageMargin2,
    bottom: pageMargin2,
    width: 62,
    height: 62,
    gap: 2,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: 31,
    backgroundColor: colors.accent,
    boxShadow: '0 2px 6px rgba(0,0,0,0.25)',
  },
  floatingText: { fontSize: 10, fontWeight: '600', color: colors.white },
});
