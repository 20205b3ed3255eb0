/*
 * Carries the steps shared by screens that begin with a phone number. The field reports its
 * validity, which governs the button; `submit` then passes `_preSubmit`, reads the number, asks
 * the server about it and hands the answer to the subclass. Subclasses fill the empty render
 * slots, or replace `renderBody` and wire up the field themselves.
 */
import type { ReactNode } from 'react';
import type { RouteName } from '@/app/navigation/routeParams';
import { toastMessage } from '@/app/toast';
import { getUserAccountInfo } from '../api';
import { AccountPage } from '../components/AccountPage';
import { AccountScreen } from '../components/AccountScreen';
import { SubmitButton } from '../components/buttons';
import { FormFields } from '../fields/FormFields';
import { PhoneInput } from '../fields/PhoneInput';
import { AccountQuery } from '../types';

/** A number, and what the server knows of it. */
export interface AccountAnswer {
  isRegistered: boolean;
  hasPassword: boolean;
  countryCode: number;
  phoneNum: string;
}

/** Takes a phone number, asks the server about it, and lets `actionSubmit` decide where to go. */
export abstract class PhoneInputScreen<
  Route extends RouteName,
  State extends object = object,
> extends AccountScreen<Route, State, { disabled: boolean }> {
  protected readonly fields = new FormFields();
  /** Nothing else is offered on the page, so it opens with the keyboard. */
  protected readonly isForNumber: boolean = false;

  abstract actionSubmit(answer: AccountAnswer): void;

  readonly validatedPhoneNum = (isValid: boolean) => this.setAsyncState({ disabled: !isValid });

  /** False holds the submission back. */
  _preSubmit(): boolean {
    return true;
  }

  readonly submit = this.nav.sendAndLeave(async () => {
    // `submit` can be called without a press of the button, as when an agreement resumes it, so it
    // checks `disabled` itself.
    if (this.state.disabled || !this._preSubmit()) return;
    const { countryCode, phone: phoneNum } = this.fields.readNumber();
    const res = await getUserAccountInfo({ type: AccountQuery.byNumber, countryCode, phoneNum });
    if (!res.isOk) return toastMessage(res);
    // The user may have left during the request, and `actionSubmit` would then push a route or
    // open a dialog for a screen that is gone.
    if (this.nav.isGone) return;
    const { register, password } = res.data.data ?? {};
    // Only 1 means yes. An answer without data gives false twice, so the number passes for an
    // unregistered one.
    this.actionSubmit({ isRegistered: register === 1, hasPassword: password === 1, countryCode, phoneNum });
  });

  renderTopView(): ReactNode {
    return null;
  }

  renderProtocolAndPrivacyView(): ReactNode {
    return null;
  }

  renderBottomView(): ReactNode {
    return null;
  }

  override renderBody(): ReactNode {
    return (
      <AccountPage bottom={this.renderBottomView()}>
        {this.renderTopView()}
        <PhoneInput
          ref={this.fields.phoneField}
          autoFocus={this.isForNumber}
          validatedPhoneNum={this.validatedPhoneNum}
        />
        {this.renderProtocolAndPrivacyView()}
        <SubmitButton text="确定" disabled={this.state.disabled} onPress={this.submit} />
      </AccountPage>
    );
  }

  protected override getBaseState() {
    // Kept apart from `getInitState`, so a subclass with its own initial state need not repeat
    // `disabled`.
    return { disabled: true };
  }
}
