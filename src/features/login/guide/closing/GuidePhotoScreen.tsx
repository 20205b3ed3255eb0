/*
 * Closes the guide by publishing the user's photos, or by skipping that. The view holds the picked
 * pictures and hands them to `releaseAction`, which checks the phone, uploads and publishes, in
 * that order. Skipping and a successful post both end in `_toMain`.
 */
import { publishBuyerShowAPI } from '@/app/api/publishing';
import { passesPhoneGate } from '@/app/phoneGate';
import { withProgress } from '@/app/progress';
import { FeedType } from '@/app/records/feed';
import { Sector } from '@/app/roles';
import { toastFailure } from '@/app/toast';
import type { LocalPicture } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { AccountScreen, rootStyles } from '../../components/AccountScreen';
import { enterApp } from '../../enterApp';
import { guideStore } from '../guideStore';
import { GuidePhotoView } from './GuidePhotoView';

const OWN_TATTOO = 2;

/** Ends the guide with an invitation to post some photos. */
export class GuidePhotoScreen extends AccountScreen<'GuidePhoto'> {
  override rootStyle() {
    return rootStyles.grey;
  }

  override getHeaderProps() {
    return { back: true, style: rootStyles.grey, rightTitle: '跳过', rightEvent: this._toMain };
  }

  override renderBody() {
    // The sector only selects the wording of the heading; both kinds of user publish in the same
    // way.
    const type = guideStore.data.sector === Sector.tattooist ? 'tu_wenshenshi' : 'tu_aihaozhe';
    return <GuidePhotoView type={type} nextAction={this.releaseAction} />;
  }

  override renderFloatViews() {
    return this.renderProgress();
  }

  private readonly _toMain = () => enterApp(this.nav, 'MainFans');

  private readonly releaseAction = this.nav.sendAndLeave(async (images: LocalPicture[]) => {
    // Comes first, so that a user without a phone does not wait for an upload that could not be
    // published.
    if (!(await passesPhoneGate(this.nav))) return;
    const image_urls = await uploadPictures(images, { onProgress: this.showProgress });
    // The upload has shown its own failure by now, so a toast here would be a second one. The view
    // still holds the pictures for another try.
    if (!image_urls) return;

    const res = await withProgress(
      this.showProgress,
      publishBuyerShowAPI({ type: FeedType.mediaOnly, showType: OWN_TATTOO, image_urls }),
    );
    // The screen is left only after a successful post.
    if (res.isOk) this._toMain();
    else toastFailure(res);
  });
}
