import type { JsonPushed } from '@/app/navigation/jsonParams';
import type { RouteTable } from '@/app/navigation/routeTable';
import type { Flag } from '@/app/records/common';
import type { PictureSetPicDetail } from '@/app/records/pictureSet';
import { RawGalleryDetailScreen } from './gallery/RawGalleryDetailScreen';
import { RNGalleryScreen } from './gallery/RNGalleryScreen';
import { ImageDetailScreen } from './picture/ImageDetailScreen';
import { ImageLikeUserListScreen } from './picture/ImageLikeUserListScreen';
import { PicturesBrowserScreen } from './picture/PicturesBrowserScreen';
import { RankingHotScreen } from './ranking/RankingHotScreen';
import type { PictureToSave } from './saveToSet';
import { GalleryCateScreen } from './search/GalleryCateScreen';
import { GallerySearchRNScreen } from './search/GallerySearchRNScreen';
import { GallerySearchTabScreen } from './search/GallerySearchTabScreen';
import { NewPicturesScreen } from './sets/NewPicturesScreen';
import { NicePicturesScreen } from './sets/NicePicturesScreen';
import { PicturesAddImageScreen } from './sets/PicturesAddImageScreen';
import { PicturesDetailScreen } from './sets/PicturesDetailScreen';
import { PicturesEditScreen } from './sets/PicturesEditScreen';
import { PicturesListScreen } from './sets/PicturesListScreen';
import { SettingCoverScreen } from './sets/SettingCoverScreen';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    GalleryCate: undefined;
    GalleryDetail: RouteParams['FeedDetail'];
    GallerySearchRN: { keyword?: string } | undefined;
    GallerySearchTab: { searchContent?: string } | undefined;
    ImageDetail: { _id: string };
    /** Pushed as JSON. */
    ImageLikeUserList: JsonPushed<PictureSetPicDetail>;
    /** With a picture, the new set starts with it. */
    NewPictures: PictureToSave | undefined;
    NicePictures: undefined;
    PicturesAddImage: { _id: string; cover?: string };
    PicturesBrowser: {
      /** Mostly the list's JSON text. */
      imageUrls: string | string[];
      index?: number;
      /** The id of the pictures' post, or of their work with `isProduct`. */
      _id?: string | null;
      isProduct?: boolean;
      pictureSetPicId?: string;
      /** The set's picture was deleted by its author, and cannot go into another set. */
      deleted?: Flag;
      /** Openers send these two; the browser reads neither. */
      adTypeFrom?: number;
      from?: number;
    };
    PicturesDetail: { _id: string };
    PicturesEdit: { _id: string };
    PicturesList: undefined;
    RankingHot: undefined;
    /** 1 new, 2 hot, 3 featured. */
    RNGallery: { tabIndex?: number } | undefined;
    SettingCover: { _id: string };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** A set was created, saved, deleted, followed or unfollowed, or its pictures changed. */
    onRefreshPictures: void;
    /** The open set was saved, or its pictures changed. */
    onRefreshPicturesDetail: void;
    choicePictureCover: { image_url: string };
    /** Only the host fires it; the set editor reloads. */
    onRefreshPicturesCover: void;
    /** The user has sets, so "my sets" shows its create button. */
    showRightView: void;
  }
}

declare module '@/app/host/hostEvents' {
  /** Each names the place in the gallery's grid of an ad that is to go. */
  interface HostEvents {
    galleryListChoiceExpressMarqueeAd: number;
    galleryListHotExpressMarqueeAd: number;
    galleryListNewExpressMarqueeAd: number;
  }
}

export const picturesRoutes = {
  GalleryCate: () => GalleryCateScreen,
  GalleryDetail: () => RawGalleryDetailScreen,
  GallerySearchRN: () => GallerySearchRNScreen,
  GallerySearchTab: () => GallerySearchTabScreen,
  ImageDetail: () => ImageDetailScreen,
  ImageLikeUserList: () => ImageLikeUserListScreen,
  NewPictures: () => NewPicturesScreen,
  NicePictures: () => NicePicturesScreen,
  PicturesAddImage: () => PicturesAddImageScreen,
  PicturesBrowser: () => PicturesBrowserScreen,
  PicturesDetail: () => PicturesDetailScreen,
  PicturesEdit: () => PicturesEditScreen,
  PicturesList: () => PicturesListScreen,
  RankingHot: () => RankingHotScreen,
  RNGallery: () => RNGalleryScreen,
  SettingCover: () => SettingCoverScreen,
} satisfies RouteTable;
