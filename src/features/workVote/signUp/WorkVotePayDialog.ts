import type { OrderBill } from '@/app/records/bill';
import { ManuscriptPayDialog } from '@/features/manuscript/purchase/ManuscriptPayDialog';
import { finishSignUp } from './finishSignUp';

export class WorkVotePayDialog extends ManuscriptPayDialog<{ workVoteId: string }> {
  private isSignedUp = false;

  override successTo() {
    if (this.isSignedUp) return;
    this.isSignedUp = true;
    finishSignUp(this.nav, this.props.workVoteId);
  }

  /** All orders of one form buy the same place, so the newer one must not be paid as well. */
  override onEarlierOutcome(_order: OrderBill, isPaid: boolean) {
    if (isPaid) this.successTo();
  }
}
