import Trash from 'lucide-react-native/icons/trash';
import { navigation } from '@/app/navigation/navigation';
import { localFailure, type ApiResponse, type Envelope } from '@/app/http/response';
import type { PictureSet } from '@/app/records/pictureSet';
import { toastFailure } from '@/app/toast';
import { Dialog, EventBus, FooterAction, InitScreen } from '@/components/uiKit';
import { deletePictureSetAPI, getPictureSetInfoAPI, postPictureSetAPI } from '../api';
import { Privacy, receivedSet } from '../setRules';
import { CoverRow, SetForm } from './SetForm';

type State = {
  /** As loaded. */
  set?: PictureSet;
  title?: string;
  isPublic?: number;
  /** The cover shown. */
  cover?: string;
  /** A cover chosen during this visit: only that is sent. */
  coverImage?: string;
  showDeleteDialog: boolean;
};

export class PicturesEditScreen extends InitScreen<'PicturesEdit', State> {
  override getInitState(): State {
    return { isPublic: Privacy.private, showDeleteDialog: false };
  }

  override onMount() {
    this.listenOnTop('choicePictureCover', ({ image_url }) =>
      this.setState({ cover: image_url, coverImage: image_url }),
    );
    this.listen('onRefreshPicturesCover', this.reInit);
  }

  override async getDataByApi() {
    const res = await getPictureSetInfoAPI(this.navigationParams._id);
    return res.isOk && !receivedSet(res.data.data) ? localFailure() : res;
  }

  override onRefreshSuccess({ data }: Envelope<PictureSet>) {
    return { set: data, title: data?.title, isPublic: data?.isPublic, cover: data?.cover };
  }

  override onRefreshFailed(_envelope: Envelope, res: ApiResponse) {
    toastFailure(res);
    return {};
  }

  override getHeaderProps() {
    return { title: '编辑图集', back: true, customRight: '完成', rightEvent: this._save };
  }

  override renderSuccessBody() {
    const { set, title, isPublic, cover } = this.state;
    return (
      <SetForm
        title={title}
        placeholder={'请在此输入图集名称\n不超过20个字符'}
        isPublic={isPublic}
        canBePublic={!!set?.isPublic}
        onTitleChange={(typed) => this.setState({ title: typed })}
        onPrivacyChange={(chosen) => this.setState({ isPublic: chosen })}
      >
        <CoverRow
          cover={cover}
          onPress={() => navigation.push('SettingCover', { _id: this.navigationParams._id })}
        />
      </SetForm>
    );
  }

  override renderFooter() {
    const ask = () => this.setState({ showDeleteDialog: true });
    return <FooterAction text="删除图集" icon={Trash} onPress={ask} />;
  }

  override renderFloatViews() {
    return (
      <Dialog
        visible={this.state.showDeleteDialog}
        title="是否删除图集"
        content="本操作不可逆"
        onCancel={() => this.setState({ showDeleteDialog: false })}
        onConfirm={this._delete}
      />
    );
  }

  private readonly _save = this.nav.sendAndLeave(async () => {
    const { set, title, coverImage, isPublic } = this.state;
    // The empty form would make the set private, which cannot be undone.
    if (!set) return;
    const res = await postPictureSetAPI(this.navigationParams._id, title, coverImage, isPublic);
    if (!res.isOk) return toastFailure(res);
    this.close();
    EventBus.fire('onRefreshPictures');
    EventBus.fire('onRefreshPicturesDetail');
  });

  private readonly _delete = this.nav.sendAndLeave(async () => {
    const res = await deletePictureSetAPI(this.navigationParams._id);
    if (!res.isOk) return toastFailure(res);
    // The set's own screen lies beneath this one.
    this.closeScreens(2);
    EventBus.fire('onRefreshPictures');
  });
}
