import { createRef, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { publishFeedWithDataAPI } from '@/app/api/publishing';
import type { ApiResponse } from '@/app/http/response';
import { logError } from '@/app/log';
import type { RouteName } from '@/app/navigation/routeParams';
import { passesPhoneGate } from '@/app/phoneGate';
import { withProgress } from '@/app/progress';
import { toastFailure } from '@/app/toast';
import { pictureUri, type PictureEntry } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { ConfirmNavBar } from '../bars/ConfirmNavBar';
import { ImagePickerGrid, type ImagePickerGridProps } from '../forms/ImagePickerGrid';
import { pageMargin2 } from '../styles';
import { Text } from '../widgets/Text';
import { Screen, type ProgressState } from './Screen';

export interface PublishFormState extends ProgressState {
  /** The grid's first pictures; from a confirm on, the ones that it held then. */
  imagePathList: PictureEntry[];
  /** Free for a form's own notice. */
  showAlert: number;
  /** The payload of the last submit reply. */
  releaseData?: unknown;
}

/** Any endpoint function that takes the form's record. */
export type SubmitApi = (record: never) => Promise<ApiResponse>;

/** A form with pictures. Its confirm checks the phone, validates, uploads and submits. */
export abstract class PublishFormScreen<
  Route extends RouteName = never,
  State extends object = object,
  Props extends object = object,
  BaseState extends object = object,
> extends Screen<Route, State, Props, PublishFormState & BaseState> {
  title = '';

  protected readonly imgPicker = createRef<ImagePickerGrid>();

  /** The addresses of the pictures last sent, for whoever holds the record that was edited. */
  protected sentPictures: string[] = [];

  /** The handler for a confirm button: it runs `_onConfirmPress`, one press at a time, until the form has left. */
  readonly confirm = this.nav.sendAndLeave(async () => {
    try {
      await this._onConfirmPress();
    } catch (error) {
      logError(error);
      this.showProgress(undefined);
    }
  });

  /** A form that refuses tells the user why. `state.imagePathList` holds the grid's pictures by now. */
  _validateData(): boolean {
    return false;
  }

  /** `images` holds the keys of new pictures and the texts of kept ones; it is absent when there are none. */
  _getSubmitData(_images?: string[]): object | undefined {
    return undefined;
  }

  _getSubmitApi(): SubmitApi {
    return publishFeedWithDataAPI;
  }

  /** Override with the payload's type: `_submitSuccess(feed?: Feed)`. */
  _submitSuccess(_payload?: unknown): unknown {
    return undefined;
  }

  /** Runs after every change of a picture grid. */
  imageChanged() {}

  /** Laid over the properties that the two `_getPicPicker` methods give the grid. */
  getPicPickerProps(): ImagePickerGridProps {
    return {};
  }

  async _onConfirmPress(): Promise<void> {
    if (await passesPhoneGate(this.nav)) await this.validateAndSubmit();
  }

  /** Answers nothing unless every picture was stored. */
  _uploadImageList(): Promise<string[] | undefined> {
    return uploadPictures(this.state.imagePathList, { onProgress: this.showProgress });
  }

  async _uploadData(images?: string[]): Promise<void> {
    this.sentPictures = images?.map(pictureUri) ?? [];
    const request = this._getSubmitApi()(this._getSubmitData(images) as never);
    const res = await withProgress(this.showProgress, request);
    await this.patchForm({ releaseData: res.data.data });
    if (res.isOk) await this._submitSuccess(res.data.data);
    else toastFailure(res);
  }

  _getPicPicker(
    label: string,
    spacing?: number,
    columns?: number,
    radius?: number,
    labelStyle?: StyleProp<TextStyle>,
  ) {
    return (
      <View>
        <Text style={[styles.label, labelStyle]}>{label}</Text>
        {this._getPicPickerWithoutTitle(false, spacing, columns, radius)}
      </View>
    );
  }

  _getPicPickerWithoutTitle(showCover = false, spacing = 2, columns = 3, radius = 3) {
    return (
      <ImagePickerGrid
        ref={this.imgPicker}
        images={this.state.imagePathList}
        showCover={showCover}
        imgDivider={spacing}
        column={columns}
        imgRadius={radius}
        style={styles.grid}
        {...this.getPicPickerProps()}
      />
    );
  }

  override componentDidMount() {
    super.componentDidMount();
    this.listen('imagePickerSelected', () => this.imageChanged());
  }

  override renderHeader(): ReactNode {
    return <ConfirmNavBar title={this.title} onConfirmPress={this.confirm} />;
  }

  override renderFloatViews(): ReactNode {
    return this.renderProgress();
  }

  protected override getBaseState(): PublishFormState {
    return { imagePathList: [], showLoading: false, showAlert: 0 };
  }

  /** What the grid holds at this moment. */
  protected get pictures(): PictureEntry[] {
    return this.imgPicker.current?.getValue() ?? [];
  }

  /** The confirm road after the phone check, for a form that has a check of its own. */
  protected async validateAndSubmit() {
    const imagePathList = this.pictures;
    await this.patchForm({ imagePathList });
    if (!this._validateData()) return;
    if (imagePathList.length === 0) return this._uploadData();
    const stored = await this._uploadImageList();
    if (stored) await this._uploadData(stored);
  }

  private patchForm(patch: Partial<PublishFormState>) {
    return this.setAsyncState(patch as PublishFormState & BaseState);
  }
}

const styles = StyleSheet.create({
  label: { margin: pageMargin2, fontSize: 15 },
  grid: { marginHorizontal: pageMargin2, paddingBottom: 20 },
});
