import { navigation } from '@/app/navigation/navigation';
import { toastFailure, toastOutcome } from '@/app/toast';
import { EventBus, Screen } from '@/components/uiKit';
import { postPictureSetAPI, putPictureSetAPI } from '../api';
import { saveToSet } from '../saveToSet';
import { Privacy } from '../setRules';
import { SetForm } from './SetForm';

type State = { title?: string; privacy: number };

export class NewPicturesScreen extends Screen<'NewPictures', State> {
  /** The set that was made for the picture, as the server holds it, so that another try does not make a second one. */
  private created?: State & { _id: string };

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

  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { title, privacy } = this.state;
    if (this.created) return this.tryAgain(this.created);

    const res = await putPictureSetAPI(title, null, privacy);
    if (!res.isOk) return toastFailure(res);
    const _id = res.data.data?._id;
    if (!this.navigationParams.image_url) return this.openSet(_id);
    if (!_id) return toastOutcome(false);

    this.created = { _id, title, privacy };
    await this.save(_id);
  });

  private async save(_id: string) {
    await saveToSet(_id, this.navigationParams, this.nav.close);
    // The set is there even if the picture did not get into it.
    EventBus.fire('onRefreshPictures');
  }

  private openSet(_id: string | undefined) {
    this.close(false, () => _id && navigation.push('PicturesDetail', { _id }));
    EventBus.fire('onRefreshPictures');
  }

  /** The form may have changed since the set was made. */
  private async tryAgain({ _id, ...saved }: State & { _id: string }) {
    const { title, privacy } = this.state;
    if (title !== saved.title || privacy !== saved.privacy) {
      const res = await postPictureSetAPI(_id, title, undefined, privacy);
      if (!res.isOk) return toastFailure(res);
      this.created = { _id, title, privacy };
    }
    await this.save(_id);
  }
}
