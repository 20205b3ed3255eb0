export interface ImagePreviewModule {
  preview(urls: string[], index: number, showCover: boolean, canEdit: boolean): void;
  showBigVideo(urlOrPath: string): void;
  downLoadImage(url: string): void;
  showDeBug(): void;
}

/** A pick answers local paths joined by "#" on iOS and "##" on Android, and the empty text for none. */
export interface SelectImagesModule {
  /** Only iOS receives the two flags. */
  select(count: number, flag?: boolean, videos?: boolean): Promise<string>;
  /** iOS only. */
  selectNew(count: number, flag: boolean): Promise<string>;
  selectAndCrop(count: number, crop: boolean): Promise<string>;
  selectVideo(count: number): Promise<string>;
  /** Answers the path of a photo just taken. */
  onClickCamera(): Promise<string>;
  /** Uploads the picture and answers its storage key. */
  requestQiNiuServer(uri: string): Promise<string>;
}

/** iOS only. */
export interface ImageDownloadModule {
  /** Saves the picture to the photo album. */
  urlToPictures(url: string): void;
  /** The same, for a bought design or a QR code. */
  url(url: string): void;
}

/** Only iOS is asked. */
export interface UpdateVideoModule {
  /** Uploads the video under this storage key, and answers 200 once it is stored. */
  updateVideo(video: { path?: string; uri?: string }, token: string, key: string): Promise<number | string>;
}

export type VideoPlayerName = 'AdVideoPlayerView' | 'AdVideoPlayerDetail';

/** Drives the host's player view of the same name. */
export interface VideoPlayerModule {
  playVideo(play: boolean): void;
  resetPlayer(): void;
}
