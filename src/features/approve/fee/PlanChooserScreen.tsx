/*
 * Lets the user pick one of several fee plans and hands the pick to the subclass for payment. A
 * successful load fills `plans` and preselects the first; a tap on a card replaces `chosen`, and
 * the footer pays for whatever is chosen then. Subclasses supply the words, the request and `pay`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { AuthenticationCostPlan } from '@/app/api/certification';
import type { Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { sameId } from '@/app/records/common';
import { decodeUriText } from '@/app/uriText';
import { colors } from '@/components/styles';
import { Body, Text } from '@/components/uiKit';
import { ApproveFeeReasonDialog } from './feeDialogs';
import { drawnPlans } from './feeRules';
import { FeeScreen } from './FeeScreen';
import { PayFooter } from './PayFooter';
import { PlanCard, type PlanWords } from './PlanCard';

interface State {
  plans: AuthenticationCostPlan[];
  chosen?: AuthenticationCostPlan;
  showReason?: boolean;
}

/** Offers a certification by the year or for several years. */
export abstract class PlanChooserScreen<Route extends RouteName> extends FeeScreen<Route, State> {
  /**
   * Each entry of `lines` doubles as its React key, so the lines must differ from one another. The
   * same object is passed on to every PlanCard.
   */
  protected abstract readonly words: PlanWords & { title: string; lines: string[] };

  /** `skus` is the chosen plan's goods, decoded. */
  protected abstract pay(skus: string): unknown;

  /**
   * `plans` starts as an empty list because the body is drawn before the load ends and maps over
   * it at once.
   */
  override getInitState(): State {
    return { plans: [] };
  }

  override onRefreshSuccess({ data }: Envelope<AuthenticationCostPlan[]>) {
    // A reload puts the choice back to the first plan. An empty list leaves `chosen` undefined,
    // and the pay button then does nothing.
    const plans = drawnPlans(data);
    return { plans, chosen: plans[0] };
  }

  override renderSuccessBody() {
    // A card counts as chosen when it is the very object in state or shares its id; the identity
    // test alone covers a plan just tapped.
    const { plans, chosen } = this.state;
    // It scrolls only where the window is too small for the cards.
    return (
      <Body alwaysBounceVertical={false} contentContainerStyle={styles.page}>
        <Text style={styles.title}>{this.words.title}</Text>
        {this.words.lines.map((line) => (
          <Text key={line} style={styles.line}>
            {line}
          </Text>
        ))}
        {plans.map((plan, index) => (
          <PlanCard
            key={index}
            plan={plan}
            words={this.words}
            chosen={plan === chosen || sameId(plan._id, chosen?._id)}
            onPress={() => this.setState({ chosen: plan })}
          />
        ))}
      </Body>
    );
  }

  /**
   * The footer is there before any plan is, hence the guard on `chosen`. `param` is decoded here,
   * so `pay` must not decode it a second time.
   */
  override renderFooter() {
    const { chosen } = this.state;
    return (
      <PayFooter
        onWhy={() => this.setState({ showReason: true })}
        onPay={() => chosen && this.pay(decodeUriText(chosen.param))}
      />
    );
  }

  override renderFloatViews(): ReactNode {
    return (
      <>
        {this.renderKeFuTab()}
        <ApproveFeeReasonDialog
          visible={this.state.showReason}
          onCancel={() => this.setState({ showReason: false })}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingBottom: 60 },
  title: { marginBottom: 8, fontSize: 26, fontWeight: 'bold', color: colors.ink },
  line: { fontSize: 13, lineHeight: 21, color: colors.secondary },
});
