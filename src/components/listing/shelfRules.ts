import { ReviewState } from '@/app/records/feed';

/** Where a manuscript or a special price stands with the reviewers and on the shelf. */
export interface ShelfState {
  application?: number;
  sale?: number;
  rejectApplication?: number;
}

/** Why the public does not see it, if it does not. */
export function hiddenState({ application, sale }: ShelfState) {
  if (application === ReviewState.inReview) return 'inReview';
  if (application === ReviewState.rejected) return 'rejected';
  return sale === 0 ? 'offShelf' : undefined;
}

/** What the author is offered. */
export function ownerChoices({ application, sale, rejectApplication }: ShelfState) {
  const isApproved = application === ReviewState.approved;
  return {
    canTakeOff: isApproved && sale === 1,
    canPutOn: isApproved && sale !== 1,
    canDelete: application !== ReviewState.inReview && (application === ReviewState.rejected || sale === 0),
    canEdit: rejectApplication !== 1,
  };
}
