/*
 * Holds what the two sign-up result pages have in common: loading the enrolment by the route's
 * `workVoteId`, the bar and the contest service button. How the record is drawn is not settled
 * here.
 */
import type { ApiResponse, Envelope } from '@/app/http/response';
import { toastFailure } from '@/app/toast';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { BlackCommonNavBar } from '@/components/uiKit';
import { ContestService } from '../components/ContestService';
import type { ConfirmedEnroll } from '../types';
import { getWorkVoteUsersEnrollAPI } from '../workVoteApi';

/** A page about the viewer's finished sign-up for one group. */
export abstract class EnrollScreen extends RecordScreen<
  'WorkVoteSignUpSuccess' | 'WorkVoteMySignUp',
  ConfirmedEnroll
> {
  /**
   * Each concrete page must supply this; the bar reads it when drawn.
   */
  protected abstract readonly title: string;

  override getDataByApi() {
    return getWorkVoteUsersEnrollAPI(this.navigationParams.workVoteId);
  }

  /**
   * Reports the failure as a toast and adds no state of its own.
   */
  override onRefreshFailed(_envelope: Envelope, res: ApiResponse) {
    toastFailure(res);
    return {};
  }

  override renderHeader() {
    return <BlackCommonNavBar back title={this.title} />;
  }

  override renderFloatViews() {
    return <ContestService />;
  }
}
