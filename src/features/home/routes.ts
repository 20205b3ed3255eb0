import type { RouteTable } from '@/app/navigation/routeTable';
import type { Flag } from '@/app/records/common';
import type { Manuscript } from '@/app/records/manuscript';
import { HomeScreen } from './page/HomeScreen';
import { GallerySearchScreen } from './search/GallerySearchScreen';
import { HomeSearchScreen } from './search/HomeSearchScreen';
import { PicturesSearchScreen } from './search/PicturesSearchScreen';
import { SearchMoreScreen } from './search/SearchMoreScreen';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    GallerySearch: undefined;
    /** `open` is the provider of the entry page's ad, or 0 for none. */
    HomeSearch: { open?: number } | undefined;
    PicturesSearch: undefined;
    RNHome: undefined;
    /** `type` is one of `ResultKind`. */
    SearchMorePictureSet: { searchContent?: string; type?: number };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** A manuscript has been published, changed or removed. An edit brings the fields that it has saved. */
    changeManuscript: Partial<Manuscript> | undefined;
    dismissSearchLoading: void;
    dismissSearchMoreLoading: void;
    /** From the host: the home tab was tapped while it showed. */
    HomeReloadAndScrollTop: void;
    /** The search-more screen is searching for this word. */
    searchMoreTap: { searchWord: string };
    showSearchLoading: void;
    showSearchMoreLoading: void;
  }
}

declare module '@/app/host/hostEvents' {
  interface HostEvents {
    /** Time to upload the ids of the posts seen. */
    getAndPostFeedIds: void;
    /** Android only. */
    homeRefresh: void;
    /** The user has allowed the location. */
    locationChangeAtLocationPermissionOpenView: void;
    /** Whether the host's login banner shows: a flag on Android, a record on iOS. */
    loginBannerShow: Flag | { loginShow?: Flag } | null;
    /** iOS only: the user has acknowledged the start-up reminder. */
    reminderKnow: void;
  }
}

export const homeRoutes = {
  GallerySearch: () => GallerySearchScreen,
  HomeSearch: () => HomeSearchScreen,
  PicturesSearch: () => PicturesSearchScreen,
  RNHome: () => HomeScreen,
  SearchMorePictureSet: () => SearchMoreScreen,
} satisfies RouteTable;
