import { PureComponent } from 'react';
import { PermissionsAndroid } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { pickPictures } from '@/app/host/pickedPaths';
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
  override state: State = { images: this.props.images ?? [] };

  getValue(): PictureEntry[] {
    return [...this.state.images];
  }

  /** Picks only after Android has allowed reading the storage. */
  async requestCameraPermission() {
    const answer = await PermissionsAndroid.request('android.permission.READ_EXTERNAL_STORAGE');
    if (answer === 'granted') await this.pick();
  }

  override componentDidMount() {
    EventBus.register('imagePicker', this.imageChanged);
  }

  override componentWillUnmount() {
    EventBus.unregister('imagePicker', this.imageChanged);
  }

  override render() {
    return (
      <PictureGrid
        {...this.props}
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
    this.imageChanged(await pickPictures(MAX_PICTURES - this.state.images.length));
  }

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
