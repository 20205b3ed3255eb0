import type { PictureEntry } from '@/app/upload/pictures';

declare module '@/app/eventBus' {
  interface Events {
    /** Pictures from the layer's own picker or camera. A text is a local path. Forms take them with `isPickedFor`. */
    imagePicker: PictureEntry[];
    /** A picture grid has changed. */
    imagePickerSelected: void;
  }
}
