import type { Capture } from '@/platform/Camera';
import type { LibraryItem } from '@/platform/photoLibrary';

export interface PickerParams {
  /** The most items that may be chosen; 1 when left out. */
  max?: number;
  /** Already chosen, in this order. */
  selected?: LibraryItem[];
  /** Begins the grid with a tile that opens the camera. */
  take?: boolean;
  /** The answer goes out as `cameraVideo`, and closes the screen beneath the picker too. */
  video?: boolean;
}

/** A video from a picker. Only Android's host picker sets `path`, to the same location. */
export interface PickedVideo extends LibraryItem {
  path?: string;
}

/** One record after a recording, a list after a pick. */
export type CameraVideoResult = Capture | PickedVideo[];

export interface VideoDetailParams {
  _id?: string;
  /** Names the list that the post was opened from. */
  flag?: string | null;
}
