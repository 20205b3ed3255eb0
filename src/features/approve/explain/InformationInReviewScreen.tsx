/*
 * Shows the in-review notice under a title handed over in the navigation params; `needInit`
 * answers false because the page has no data to load.
 */
import { ApprovalScreen } from '../components/ApprovalScreen';
import { InReviewNotice } from '../components/verdicts';

/** Where an application without a fee ends. */
export class InformationInReviewScreen extends ApprovalScreen<'InformationInReview'> {
  override needInit() {
    return false;
  }

  override getHeaderProps() {
    return { title: this.navigationParams.title };
  }

  override renderSuccessBody() {
    return <InReviewNotice />;
  }

  override renderFloatViews() {
    return this.renderKeFuTab();
  }
}
