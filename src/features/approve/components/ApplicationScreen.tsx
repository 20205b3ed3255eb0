import type { ReactNode } from 'react';
import type { ApiResponse } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { withProgress } from '@/app/progress';
import { toastMessage } from '@/app/toast';
import type { PictureEntry } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { ApprovalScreen } from './ApprovalScreen';

/** A form that is filled from the user's last application and sent for review. */
export abstract class ApplicationScreen<
  Route extends RouteName,
  Form extends object,
  State extends object = object,
> extends ApprovalScreen<Route, State & { form: Form }> {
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
    const res = await withProgress(this.showProgress, request);
    if (!res.isOk) toastMessage(res);
    return res.isOk;
  }
}
