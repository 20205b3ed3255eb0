import { ReviewState } from '@/app/records/feed';

const REVIEW_MS = 60_000;

/** Stands for the platform's back office: an application, a listing or a sale waits a minute, and then passes. */
export class ReviewDesk {
  private readonly waiting = new Map<object, { due: number; pass: () => unknown }>();

  /** Submitting the same record again starts its minute anew. */
  submit(record: object, pass: () => unknown) {
    this.waiting.set(record, { due: Date.now() + REVIEW_MS, pass });
  }

  /** Passes what is due by that time. */
  work(time = Date.now()) {
    for (const [record, { due, pass }] of this.waiting) {
      if (due > time) continue;
      this.waiting.delete(record);
      pass();
    }
  }

  /** Sends a design or an offer to review. */
  submitListing<Listing extends { application?: number }>(listing: Listing) {
    listing.application = ReviewState.inReview;
    this.submit(listing, () => (listing.application = ReviewState.approved));
    return listing;
  }
}
