import type { ReactNode } from 'react';
import type { ApiResponse } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { withProgress } from '@/app/progress';
import { toastMessage } from '@/app/toast';
import type { PictureEntry } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { ApprovalScreen } from './ApprovalScreen';

const DOUBLE_TAP_MS = 500;

/** A form that is filled from the user's last application and sent for review. */
export abstract class ApplicationScreen<
  Route extends RouteName,
  Form extends object,
  State extends object = object,
> extends ApprovalScreen<Route, State & { form: Form }> {
  /** The form as the server has it. Any edit makes another one. */
  private filed?: Form;

  override componentDidMount() {
    super.componentDidMount();
    // A fee that has been paid moves the application on. What has been typed since it was filed stays.
    this.listen('userInfoChange', () => this.state.form === this.filed && this.reInit());
  }

  override renderFloatViews(): ReactNode {
    return this.renderProgress();
  }

  protected edit(patch: Partial<Form>) {
    this.setState((state) => ({ ...state, form: { ...state.form, ...patch } }));
  }

  /** Answers nothing unless every picture was stored. */
  protected _uploadImageList(pictures: PictureEntry[]) {
    return uploadPictures(pictures, { onProgress: this.showProgress });
  }

  /** Waits under the busy overlay, reports a refusal, and answers whether the application was accepted. */
  protected async isAccepted(request: Promise<ApiResponse>) {
    const { form } = this.state;
    const res = await withProgress(this.showProgress, request);
    if (res.isOk) this.filed = form;
    else toastMessage(res);
    return res.isOk;
  }

  /** For an accepted application that costs nothing: beneath the notice, the form gives way to its state. */
  protected openReview(title: string) {
    this.nav.push('InformationInReview', { title });
    this.reInit();
  }

  /** Awaited inside the lock once accepted: no step may follow that would cover the button. */
  protected pastDoubleTap() {
    return this.lifetime.wait(DOUBLE_TAP_MS);
  }
}
