import { isIOS } from '@/platform/os';
import { hostModule } from './hostModule';

const host = () => hostModule('ImagePreview');

export const ImagePreview = {
  preview: (urls: string[], index: number, showCover = false, canEdit = false) =>
    host().preview(urls, index, showCover, canEdit),
  showBigVideo: (urlOrPath: string) => host().showBigVideo(urlOrPath),
  /** Saves the picture on Android. iOS has a module of its own for that. */
  downLoadImage: (url: string) => host().downLoadImage(url),
  showDeBug: () => host().showDeBug(),
};

/** The host stores the picture, and tells the user how that went. */
export function savePictureToAlbum(url: string) {
  if (isIOS) hostModule('ImageDownloadModule').urlToPictures(url);
  else ImagePreview.downLoadImage(url);
}

interface ImageViewerOptions {
  imageUrls: string[];
  index: number;
  showCover?: boolean;
  canEdit?: boolean;
}

export function showImageViewer({ imageUrls, index, showCover, canEdit }: ImageViewerOptions) {
  ImagePreview.preview(imageUrls, index, showCover, canEdit);
}
