import { EventBus } from '@/app/eventBus';
import { isPickedFor } from '@/app/host/lastPick';
import { pickPictures } from '@/app/host/pickedPaths';
import type { ApiResponse } from '@/app/http/response';
import { withoutIndex } from '@/app/lists';
import type { RouteName } from '@/app/navigation/routeParams';
import { oneAtATime } from '@/app/oneAtATime';
import { withProgress } from '@/app/progress';
import { toast, toastError, toastFailure } from '@/app/toast';
import { asLocalPicture, MAX_PICTURES, type PictureEntry } from '@/app/upload/pictures';
import { uploadPicturesAndVideos } from '@/app/upload/uploadVideos';
import type { VideoEntry } from '@/app/upload/videos';
import { PictureGrid } from '../forms/PictureGrid';
import { Screen } from '../screens/Screen';
import { AddPictureTile, PICTURE_CELL } from './listingParts';

/** The addresses of what was uploaded, or stored already. */
export interface Uploaded {
  pictures: string[];
  videos: string[];
}

export type Saved = ApiResponse<{ _id?: string }>;

/** Creates or edits something that goes on a shelf, a manuscript or a special price: checks, uploads and submits. */
export abstract class ListingForm<
  Route extends RouteName,
  Draft extends { pictures: PictureEntry[] },
> extends Screen<Route, Draft> {
  protected readonly maxPictures: number = MAX_PICTURES;

  protected abstract get isEdit(): boolean;

  /** Why the draft cannot go out, if it cannot. */
  abstract refusal(draft: Draft): string | undefined;

  abstract send(uploaded: Uploaded): Promise<Saved>;

  /** Tells the other screens and leaves. An edit has no `newId`. */
  abstract onSaved(newId?: string): void;

  videosToUpload(): VideoEntry[] {
    return [];
  }

  /** A form that refuses tells the user why. */
  passesChecks(): boolean {
    const refusal = this.refusal(this.state);
    toastError(refusal);
    return !refusal;
  }

  override onMount() {
    this.listen('imagePicker', (picked) => isPickedFor(this.nav) && this.addPictures(picked));
  }

  override onUnmount() {
    EventBus.fire('issueButtonClick');
  }

  protected renderPictureGrid() {
    const { pictures } = this.state;
    return (
      <PictureGrid
        showCover
        images={pictures}
        column={4}
        cellSize={PICTURE_CELL}
        imgDivider={5}
        addWhileFewerThan={this.maxPictures}
        addTile={<AddPictureTile held={pictures.length} max={this.maxPictures} />}
        onAdd={this._onImagePress}
        onDelete={(index) => this.changePictures((held) => withoutIndex(held, index))}
      />
    );
  }

  protected readonly publish = this.nav.sendAndLeave(async () => {
    if (!this.passesChecks()) return;
    const uploaded = await uploadPicturesAndVideos(this.state.pictures, this.videosToUpload(), {
      onProgress: this.showProgress,
    });
    if (!uploaded) return;
    const res = await withProgress(this.showProgress, this.send(uploaded));
    if (!res.isOk) return toastFailure(res);
    toast(this.isEdit ? '修改成功' : '发布成功');
    this.onSaved(this.isEdit ? undefined : res.data.data?._id);
  });

  private changePictures(change: (held: PictureEntry[]) => PictureEntry[]) {
    this.setState((draft) => ({ ...draft, pictures: change(draft.pictures) }));
  }

  private addPictures(picked: PictureEntry[] = []) {
    this.changePictures((held) => [...held, ...picked.map(asLocalPicture)]);
  }

  private readonly _onImagePress = oneAtATime(async () =>
    this.addPictures(await pickPictures(this.maxPictures - this.state.pictures.length)),
  );
}
