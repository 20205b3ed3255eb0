import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { toastFailure, toastOutcome } from '@/app/toast';
import { EventBus, Screen } from '@/components/uiKit';
import { putPictureSetAPI } from '../api';
import { saveToSet } from '../saveToSet';
import { Privacy } from '../setRules';
import { SetForm } from './SetForm';

type State = { title?: string; privacy: number };

export class NewPicturesScreen extends Screen<'NewPictures', State> {
  /** The set that was made for the picture, so that another try does not make a second one. */
  private createdId?: string;
  private isPictureSaved = false;

  override getInitState(): State {
    return { privacy: Privacy.public };
  }

  override getHeaderProps() {
    return { title: '新建图集', back: true, customRight: '完成', rightEvent: this._submit };
  }

  override renderBody() {
    return (
      <SetForm
        canBePublic
        title={this.state.title}
        placeholder={'建议用作品风格或元素命名\n如：般若、新传统'}
        isPublic={this.state.privacy}
        onTitleChange={(title) => this.setState({ title })}
        onPrivacyChange={(privacy) => this.setState({ privacy })}
      />
    );
  }

  private readonly _submit = oneAtATime(async () => {
    if (this.createdId) return this.savePicture(this.createdId);

    const res = await putPictureSetAPI(this.state.title, null, this.state.privacy);
    if (!res.isOk) return toastFailure(res);
    const _id = res.data.data?._id;
    if (!this.navigationParams.image_url) return this.openSet(_id);

    this.createdId = _id;
    return _id ? this.savePicture(_id) : toastOutcome(false);
  });

  private openSet(_id: string | undefined) {
    this.close(false);
    if (_id) navigation.push('PicturesDetail', { _id });
    EventBus.fire('onRefreshPictures');
  }

  private async savePicture(setId: string) {
    if (this.isPictureSaved) return;
    await saveToSet(setId, this.navigationParams, () => {
      this.isPictureSaved = true;
      this.close();
    });
  }
}
