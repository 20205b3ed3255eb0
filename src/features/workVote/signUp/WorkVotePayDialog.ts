/*
 * Pays for a sign-up; success goes through finishSignUp, as it does for a free one.
 */
import { ManuscriptPayDialog } from '@/features/manuscript/purchase/ManuscriptPayDialog';
import { finishSignUp } from './finishSignUp';

export class WorkVotePayDialog extends ManuscriptPayDialog<{ workVoteId: string }> {
  override successTo() {
    finishSignUp(this.nav, this.props.workVoteId);
  }
}
