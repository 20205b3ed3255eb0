import { needShowNameApprove } from '../roles';
import type { AppState } from '../store/appState';

// Neither way to get rid of ads is offered while an app store reviews the app.

export const offersAdFreeCard = ({ setting }: AppState) =>
  !setting?.submitReview && setting?.freeAdAction === 1;

/** Real-name approval frees a tattooist of ads. */
export const offersAdFreeApproval = ({ setting, userInfo }: AppState) =>
  !setting?.submitReview && needShowNameApprove(userInfo);
