/*
 * Ties the media screens to their route names and adds the matching types to the app's shared
 * interfaces. The declarations merge into the interfaces of the navigation, event bus and host
 * event modules, so a new screen needs an entry both in the route params and in the table at the
 * end.
 */
import type { RouteTable } from '@/app/navigation/routeTable';
import { CameraPhotoScreen } from './camera/CameraPhotoScreen';
import { CameraVideoScreen } from './camera/CameraVideoScreen';
import { ImagePickerScreen, ImageVideoPickerScreen } from './picker/ImagePickerScreen';
import { BigVideoScreen } from './players/BigVideoScreen';
import { PlayVideoScreen } from './players/PlayVideoScreen';
import type { CameraVideoResult, PickerParams, VideoDetailParams } from './types';
import { PlayVideoDetailAndroidScreen } from './videoDetail/PlayVideoDetailAndroidScreen';
import { PlayVideoDetailScreen } from './videoDetail/PlayVideoDetailScreen';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    BigVideo: { path?: string };
    /** The picker passes both; the screen reads neither. */
    CameraPhoto: { max?: number; video?: boolean } | undefined;
    /** `right` offers the host's picker, which may give `max` videos. */
    CameraVideo: { right?: boolean; max?: number } | undefined;
    ImagePicker: PickerParams | undefined;
    ImageVideoPicker: PickerParams | undefined;
    PlayVideo: { path?: string };
    PlayVideoDetail: VideoDetailParams;
    PlayVideoDetailAndroid: VideoDetailParams;
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /**
     * The payload is one record or a list, so a listener has to tell them apart before it reads
     * any field.
     */
    cameraVideo: CameraVideoResult;
  }
}

declare module '@/app/host/hostEvents' {
  interface HostEvents {
    /** iOS only: the page of the player has gone out of sight. */
    PlayVideoDisappear: void;
    /**
     * The same for the detail page. It has its own name so that each screen stops its own player.
     */
    PlayVideoDetailDisappear: void;
  }
}

/**
 * Each entry is a function, so the class is read when the route is asked for and not while the
 * table is built. The satisfies clause checks the entries yet keeps their exact types.
 */
export const mediaRoutes = {
  BigVideo: () => BigVideoScreen,
  CameraPhoto: () => CameraPhotoScreen,
  CameraVideo: () => CameraVideoScreen,
  ImagePicker: () => ImagePickerScreen,
  ImageVideoPicker: () => ImageVideoPickerScreen,
  PlayVideo: () => PlayVideoScreen,
  PlayVideoDetail: () => PlayVideoDetailScreen,
  PlayVideoDetailAndroid: () => PlayVideoDetailAndroidScreen,
} satisfies RouteTable;
