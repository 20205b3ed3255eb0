import { publishBuyerShowAPI } from '@/app/api/publishing';
import { oneAtATime } from '@/app/oneAtATime';
import { passesPhoneGate } from '@/app/phoneGate';
import { FeedType } from '@/app/records/feed';
import { Sector } from '@/app/roles';
import type { LocalPicture } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { Loading } from '@/components/uiKit';
import { AccountScreen, rootStyles } from '../../components/AccountScreen';
import { enterApp } from '../../enterApp';
import { warnOfFailure } from '../../notices';
import { guideStore } from '../guideStore';
import { GuidePhotoView } from './GuidePhotoView';

type State = { loadingText?: string };

const OWN_TATTOO = 2;

const toMain = () => enterApp('MainFans');

/** Ends the guide with an invitation to post some photos. */
export class GuidePhotoScreen extends AccountScreen<'GuidePhoto', State> {
  override rootStyle() {
    return rootStyles.grey;
  }

  override getHeaderProps() {
    return { back: true, style: rootStyles.grey, rightTitle: '跳过', rightEvent: toMain };
  }

  override renderBody() {
    const type = guideStore.data.sector === Sector.tattooist ? 'tu_wenshenshi' : 'tu_aihaozhe';
    return <GuidePhotoView type={type} nextAction={this.releaseAction} />;
  }

  override renderFloatViews() {
    return <Loading visible={this.state.loadingText !== undefined} text={this.state.loadingText} />;
  }

  private readonly releaseAction = oneAtATime(async (images: LocalPicture[]) => {
    if (!(await passesPhoneGate())) return;
    const onProgress = (loadingText?: string) => this.setState({ loadingText });
    const image_urls = await uploadPictures(images, { onProgress });
    if (!image_urls) return;

    onProgress('提交数据...');
    const res = await publishBuyerShowAPI({ type: FeedType.mediaOnly, showType: OWN_TATTOO, image_urls });
    onProgress(undefined);
    if (res.isOk) toMain();
    else warnOfFailure(res);
  });
}
