import { PureComponent } from 'react';
import { mayReadStorage } from '@/app/deviceInfo';
import { EventBus } from '@/app/eventBus';
import { isPickedFor } from '@/app/host/lastPick';
import { pickPictures } from '@/app/host/pickedPaths';
import { ScreenNavContext, type ScreenNav } from '@/app/navigation/ScreenNav';
import { withoutIndex } from '@/app/lists';
import { asLocalPicture, MAX_PICTURES, type PictureEntry } from '@/app/upload/pictures';
import { PictureGrid, type PictureGridLook } from './PictureGrid';

export interface ImagePickerGridProps extends PictureGridLook {
  /** The first pictures. Read once. */
  images?: readonly PictureEntry[];
  /** Called before each pick. */
  onPickPress?: () => unknown;
}

type State = { images: readonly PictureEntry[] };

/** Holds a form's pictures until it reads them with `getValue`, and fires `imagePickerSelected` after every change. */
export class ImagePickerGrid extends PureComponent<ImagePickerGridProps, State> {
  static override contextType = ScreenNavContext;

  override state: State = { images: this.props.images ?? [] };

  getValue(): PictureEntry[] {
    return [...this.state.images];
  }

  /** Picks only after Android has allowed reading the storage. */
  async requestCameraPermission() {
    if (await mayReadStorage()) await this.pick();
  }

  override componentDidMount() {
    EventBus.register('imagePicker', this._onDelivery);
  }

  override componentWillUnmount() {
    EventBus.unregister('imagePicker', this._onDelivery);
  }

  override render() {
    return (
      <PictureGrid
        {...this.props}
        indentsAdd
        images={this.state.images}
        onAdd={this._onPickPress}
        onDelete={this._onImageDeletePress}
      />
    );
  }

  private readonly _onPickPress = () => {
    this.props.onPickPress?.();
    return this.pick();
  };

  private async pick() {
    this.imageChanged(await pickPictures(MAX_PICTURES - this.state.images.length, false, this));
  }

  private readonly _onDelivery = (pictures: PictureEntry[]) =>
    isPickedFor(this.context as ScreenNav, this) && this.imageChanged(pictures);

  private readonly imageChanged = (picked: readonly PictureEntry[] | undefined) => {
    if (!picked?.length) return;
    this.change((images) => [...images, ...picked.map(asLocalPicture)]);
  };

  private readonly _onImageDeletePress = (index: number) =>
    this.change((images) => withoutIndex(images, index));

  private change(next: (images: State['images']) => State['images']) {
    this.setState(
      ({ images }) => ({ images: next(images) }),
      () => EventBus.fire('imagePickerSelected'),
    );
  }
}
