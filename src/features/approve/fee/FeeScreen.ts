import type { ReactNode } from 'react';
import type { AuthenticationRights } from '@/app/api/certification';
import type { ApiResponse, Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { toastMessage } from '@/app/toast';
import { ApprovalScreen } from '../components/ApprovalScreen';

/** A step that asks for a fee. It draws what it has, without a loading or a failure view. */
export abstract class FeeScreen<Route extends RouteName, State extends object> extends ApprovalScreen<
  Route,
  State
> {
  override onRefreshFailed(_envelope: Envelope, response: ApiResponse) {
    toastMessage(response);
    return {};
  }

  override renderBody() {
    return this.renderSuccessBody();
  }
}

interface RightsState {
  rights?: AuthenticationRights;
  dialog?: 'reason' | 'giveUp';
}

/** A step with one yearly fee. Its body is empty until the certification's rights have come. */
export abstract class RightsScreen<Route extends RouteName> extends FeeScreen<Route, RightsState> {
  protected abstract renderRights(rights: AuthenticationRights): ReactNode;

  override onRefreshSuccess({ data }: Envelope<AuthenticationRights>) {
    return { rights: data };
  }

  override renderSuccessBody() {
    const { rights } = this.state;
    return rights && this.renderRights(rights);
  }
}
