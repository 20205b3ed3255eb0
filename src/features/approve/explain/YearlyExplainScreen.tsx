/*
 * Carries the shared course of the yearly certification pages: load the validity record, then draw
 * the page from its status. Someone who never held the certification gets the title, the tip and a
 * floating apply button; anyone else with a record gets a footer with the period. Subclasses
 * supply the words, the request, the illustration and `apply`, which both buttons call.
 */
import type { ReactNode } from 'react';
import type { CertificationValidity } from '@/app/api/certification';
import type { Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { TipBand } from '@/components/forms/TipBand';
import { Body } from '@/components/uiKit';
import { ApplyButton, ApplyButtonRoom } from '../components/ApplyButton';
import { ApprovalScreen } from '../components/ApprovalScreen';
import { ServiceNote } from '../components/service';
import { ValidityFooter } from '../components/ValidityFooter';
import { Validity } from '../types';

interface State {
  validity?: CertificationValidity;
  showOwner?: boolean;
}

const REVIEW_FAILED = 2;

/**
 * Keys are the statuses turned into strings, hence the String() at the lookup. A status missing
 * here yields an empty text and makes the footer quiet.
 */
const BUTTON_TEXTS: Record<string, string> = {
  [Validity.valid]: '已认证',
  [Validity.expiring]: '立即年审',
  [Validity.expired]: '立即年审',
};

/** Explains a certification that is reviewed every year, and shows its holder how long it lasts. */
export abstract class YearlyExplainScreen<Route extends RouteName> extends ApprovalScreen<Route, State> {
  protected abstract readonly words: { name: string; tip: string; expiredNote?: string };

  protected abstract renderIllustration(status?: number): ReactNode;

  protected abstract apply(): void;

  override onMount() {
    this.listen('userInfoChange', this.reInit);
  }

  /**
   * `data` becomes `validity`, the one field the title, body, footer and float views all depend
   * on.
   */
  override onRefreshSuccess({ data }: Envelope<CertificationValidity>) {
    return { validity: data };
  }

  /** The page still names customer service, so it counts as loaded. */
  override onRefreshFailed() {
    // `validity` is left out on purpose: a failed reload keeps the record already shown, and a
    // failed first load leaves just the service lines and the tab.
    return { initiateState: 1 };
  }

  override getHeaderProps() {
    return { title: this.isNeverHeld ? this.words.name : '' };
  }

  /**
   * ApplyButtonRoom has to follow the same condition as the ApplyButton in `renderFloatViews`, as
   * the two belong together.
   */
  override renderSuccessBody() {
    const { validity } = this.state;
    return (
      <>
        {this.isNeverHeld && <TipBand text={this.words.tip} />}
        <Body>
          {validity && this.renderIllustration(validity.certificationStatus)}
          <ServiceNote lines={['如有疑问请联系官方客服', `客服微信：${this.kefuWx}`]} />
          {this.isNeverHeld && <ApplyButtonRoom />}
        </Body>
      </>
    );
  }

  override renderFooter() {
    const { validity } = this.state;
    if (!validity || this.isNeverHeld) return null;
    const buttonText = BUTTON_TEXTS[String(validity.certificationStatus)] ?? '';
    return (
      <ValidityFooter
        validity={validity}
        name={this.words.name}
        expiredNote={this.words.expiredNote}
        warning={validity.annualType === REVIEW_FAILED ? '（认证资料未年审）' : undefined}
        buttonText={buttonText}
        quiet={!buttonText}
        onRenew={() => this.apply()}
      />
    );
  }

  override renderFloatViews(): ReactNode {
    return (
      <>
        {this.isNeverHeld && <ApplyButton text="立即认证" onPress={() => this.apply()} />}
        {this.renderKeFuTab()}
      </>
    );
  }

  /**
   * False while no record is there, so a page still loading or failed offers no application.
   */
  private get isNeverHeld() {
    return this.state.validity?.certificationStatus === Validity.none;
  }
}
