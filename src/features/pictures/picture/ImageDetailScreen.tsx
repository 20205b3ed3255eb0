import Ellipsis from 'lucide-react-native/icons/ellipsis';
import ShieldUser from 'lucide-react-native/icons/shield-user';
import { createRef } from 'react';
import type { Envelope } from '@/app/http/response';
import { pictureShareLink } from '@/app/links';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { sameId } from '@/app/records/common';
import type { PictureSet, PictureSetPicDetail } from '@/app/records/pictureSet';
import { isGM } from '@/app/roles';
import { toastFailure } from '@/app/toast';
import { BarButton } from '@/components/bars/BarButton';
import { WeChatShareSheet } from '@/components/forms/WeChatShareSheet';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import { CommonWithoutBottomLineNavBar, Dialog, EventBus, type Row } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { SaveToSetPanel } from '../components/SaveToSetPanel';
import { SharePopup } from '../components/SharePopup';
import { whiteGridStyles } from '@/components/screens/WhiteGridScreen';
import { deletePictureSetPicAPI, getPictureSetPicInfoAPI } from '../pictureApi';
import { reportPicture, togglePictureLike } from '../viewerActions';
import { HoldingSetRow } from './HoldingSetRow';
import { DeletedBar, OwnerBar, VisitorBar } from './pictureBars';
import { PictureStaffPanel } from './PictureStaffPanel';
import { PictureSummary } from './PictureSummary';

type State = {
  picture?: PictureSetPicDetail;
  opened?: 'sharePopup' | 'staffPanel' | 'deleteDialog';
  isSharing: boolean;
};

export class ImageDetailScreen extends OpenEndedListScreen<'ImageDetail', PictureSet, State> {
  private readonly savePanel = createRef<SaveToSetPanel>();
  private readonly shareSheet = createRef<WeChatShareSheet>();

  override getInitState(): State {
    return { isSharing: false };
  }

  override onMount() {
    this.listenToHost('refresh', (_id) => sameId(_id, this._id) && this.reInit());
  }

  override getDataByApi() {
    return getPictureSetPicInfoAPI(this._id);
  }

  override onRefreshSuccess({ data = this.state.picture }: Envelope<PictureSetPicDetail>) {
    return { picture: data, list: data?.relativeSetList ?? [], isSharing: false };
  }

  override flatListStyle() {
    return whiteGridStyles.white;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="图片详情" renderRightView={this.renderBarButtons} />;
  }

  override _getHeaderComponent() {
    const { picture } = this.state;
    return picture ? <PictureSummary picture={picture} onPicturePress={() => this.browse(picture)} /> : null;
  }

  override renderItem = ({ item }: Row<PictureSet>) => <HoldingSetRow set={item} />;

  override renderFooter() {
    const { picture, isSharing } = this.state;
    if (!picture) return null;
    if (picture.deleted) return <DeletedBar />;
    if (this.isOwner) return <OwnerBar onDelete={() => this._open('deleteDialog')} onShare={this._share} />;
    if (isSharing) return null;
    return (
      <VisitorBar
        picture={picture}
        onReport={() => reportPicture(this.recordId)}
        onSave={() => passesLogin() && this.savePanel.current?.toggle()}
        onLike={() => this._like(this._id, picture.isLike, this._onLikeChanged)}
      />
    );
  }

  override renderFloatViews() {
    const { picture, opened } = this.state;
    if (!picture) return null;
    const { image_url, feed } = picture;
    return (
      <>
        <SharePopup visible={opened === 'sharePopup'} onShare={this._share} onClose={this._close} />
        {opened === 'staffPanel' && (
          <PictureStaffPanel
            _id={this.recordId}
            channels={picture.feedChannel}
            onChanged={this.reInit}
            onRemoved={this._leaveRemoved}
            onClose={this._close}
          />
        )}
        <SaveToSetPanel
          ref={this.savePanel}
          picture={{ image_url, feedId: feed?._id ?? null, pictureSetPicId: this._id }}
          bottom={isIOS ? 50 : 0}
        />
        <WeChatShareSheet
          ref={this.shareSheet}
          title="纹身图案"
          content="点击查看图片详情"
          sharedURL={pictureShareLink(this.recordId)}
          shareImg={image_url}
          onCancel={() => this.setState({ isSharing: false })}
        />
        <Dialog
          visible={opened === 'deleteDialog'}
          title="是否删除图片"
          content="本操作不可逆"
          onCancel={this._close}
          onConfirm={this._delete}
        />
      </>
    );
  }

  private get _id() {
    return this.navigationParams._id;
  }

  private get recordId() {
    return this.state.picture?._id?.$id ?? this._id;
  }

  private get isOwner() {
    return sameId(this.state.picture?.pictureSet?.ownerId, this.ownerInfo.userId);
  }

  private readonly renderBarButtons = () =>
    this.state.picture && (
      <>
        {isGM(this.ownerInfo) && (
          <BarButton label="管理" icon={ShieldUser} onPress={() => this._open('staffPanel')} />
        )}
        {!this.isOwner && <BarButton label="更多" icon={Ellipsis} onPress={() => this._open('sharePopup')} />}
      </>
    );

  private _open(opened: State['opened']) {
    this.setState({ opened });
  }

  private readonly _close = () => this._open(undefined);

  private browse({ image_url, feed, deleted }: PictureSetPicDetail) {
    if (!image_url) return;
    navigation.push('PicturesBrowser', {
      imageUrls: JSON.stringify([image_url]),
      index: 0,
      _id: feed?._id ?? null,
      pictureSetPicId: this._id,
      deleted,
    });
  }

  private readonly _like = oneAtATime(togglePictureLike);

  private readonly _onLikeChanged = (isLike: boolean) => {
    this.accept(({ picture }) => ({ picture: picture && { ...picture, isLike } }));
    this.reInit();
  };

  private readonly _share = () => {
    this.setState({ isSharing: true });
    this.shareSheet.current?.toggle();
  };

  private readonly _delete = this.nav.sendAndLeave(async () => {
    const res = await deletePictureSetPicAPI(this._id);
    if (!res.isOk) return toastFailure(res);
    this._leaveRemoved();
  });

  private readonly _leaveRemoved = () => {
    this.close();
    EventBus.fire('onRefreshPictures');
    EventBus.fire('onRefreshPicturesDetail');
  };
}
