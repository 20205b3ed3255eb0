/*
 * Draws a page with two faces: an advertisement for whoever lacks the contract, and a standing
 * with a renewal footer for its holder. The loaded validity goes into the state, and whether its
 * status is set decides which status bar, header, body, footer and floating views appear.
 * Subclasses supply the offer and the ending of the page. Applying and renewing lead to the same
 * form.
 */
import type { ReactNode } from 'react';
import type { CertificationValidity } from '@/app/api/certification';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { RouteName } from '@/app/navigation/routeParams';
import { ScreenStatusBar } from '@/components/bars/ScreenStatusBar';
import { isIphoneX } from '@/components/metrics';
import { Body, type ScrollEvent } from '@/components/uiKit';
import { ApplyButton, ApplyButtonRoom } from '../components/ApplyButton';
import { ApprovalScreen } from '../components/ApprovalScreen';
import { BENEFITS } from '../components/benefits';
import { Points, Standing } from '../components/brochure';
import { ValidityFooter } from '../components/ValidityFooter';
import { Validity } from '../types';
import { Cover, FloatingBack, type CoverProps } from './Cover';

interface State {
  validity: CertificationValidity;
  isScrolled: boolean;
}

export interface ContractOffer {
  cover: CoverProps;
  /**
   * Built into the apply button, the heading of the benefits and the label of the holder's footer.
   */
  verb: string;
  /** The button's word while the contract runs. */
  heldText: string;
  form: 'Sign' | 'RecruitStudentApply';
}

/** The apply button sinks to the window's foot once the page has scrolled past this. */
const SINK_AFTER = 40;
const RAISED_BY = isIphoneX() ? 30 : 20;
/**
 * Leaves room for the floating back disc, which takes the place of a header until the contract is
 * held.
 */
const BELOW_BACK = { marginTop: 100 };

/** Advertises a paid contract, and shows its holder how long it runs. */
export abstract class ContractExplainScreen<Route extends RouteName> extends ApprovalScreen<Route, State> {
  protected abstract readonly offer: ContractOffer;

  /** What follows the cover and the benefits, or the holder's picture. */
  protected abstract renderEnding(): ReactNode;

  /**
   * With an empty validity isHeld is false, so before any data arrives the page behaves as it does
   * for someone without the contract.
   */
  override getInitState(): State {
    return { validity: {}, isScrolled: false };
  }

  /**
   * A response without data becomes an empty validity, so isHeld can read the status without a
   * null check.
   */
  override onRefreshSuccess({ data }: Envelope<CertificationValidity>) {
    return { validity: data ?? {} };
  }

  /**
   * Light content is asked for only where the cover lies under the bar. A holder has no cover but
   * the ordinary header, so null is returned.
   */
  override renderStatusBar() {
    if (this.isHeld || !this.isInitiated()) return null;
    return <ScreenStatusBar translucent barStyle="light-content" />;
  }

  override renderHeader() {
    return this.isHeld ? super.renderHeader() : null;
  }

  override emptyTextStyle() {
    return BELOW_BACK;
  }

  override stateStyle() {
    return BELOW_BACK;
  }

  override renderSuccessBody() {
    const { cover } = this.offer;
    if (this.isHeld)
      return (
        <Body>
          <Standing
            kind={cover.kind}
            expired={this.state.validity.certificationStatus === Validity.expired}
          />
          {this.renderEnding()}
        </Body>
      );
    return (
      <Body scrollEventThrottle={16} onScroll={this._onScroll}>
        <Cover {...cover} />
        {this.renderBenefits()}
        {this.renderEnding()}
        <ApplyButtonRoom />
      </Body>
    );
  }

  override renderFooter() {
    if (!this.isHeld) return null;
    const { validity } = this.state;
    const { verb, heldText } = this.offer;
    // Only a simply valid contract shows the held text; expiring and expired ones both offer
    // renewal. ValidityFooter withholds the handler under the same condition, so the held text
    // never acts as a button.
    const buttonText = validity.certificationStatus === Validity.valid ? heldText : '立即续约';
    return <ValidityFooter validity={validity} name={verb} buttonText={buttonText} onRenew={this._apply} />;
  }

  override renderFloatViews() {
    if (this.isHeld) return null;
    const bottom = this.state.isScrolled ? 0 : RAISED_BY;
    return (
      <>
        <FloatingBack />
        <ApplyButton text={`申请${this.offer.verb}`} bottom={bottom} onPress={this._apply} />
      </>
    );
  }

  protected get isHeld() {
    // Any status that is not zero or absent counts, so an expired contract is still held and shows
    // its standing instead of the advertisement.
    return !!this.state.validity.certificationStatus;
  }

  protected renderBenefits() {
    const { cover, verb } = this.offer;
    return <Points title={`${verb}权益`} points={BENEFITS[cover.kind]} />;
  }

  /**
   * An arrow function keeps its instance when handed over as a prop. It reads the offer at the
   * press, by which time the subclass has set that field.
   */
  private readonly _apply = () => navigation.push(this.offer.form);

  private readonly _onScroll = ({ nativeEvent }: ScrollEvent) => {
    // Scroll events come in quick succession, so the state is set only when the threshold is
    // crossed: an offset of 40 still counts as unscrolled, 41 does not.
    const isScrolled = nativeEvent.contentOffset.y > SINK_AFTER;
    if (isScrolled !== this.state.isScrolled) this.setState({ isScrolled });
  };
}
