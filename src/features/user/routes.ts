import type { RouteTable } from '@/app/navigation/routeTable';
import type { Flag, Id } from '@/app/records/common';
import type { Product } from '@/app/records/product';
import type { UserInfo } from '@/app/records/user';
import { AttentionCompanyListScreen } from './follow/AttentionCompanyListScreen';
import { AttentionTabScreen } from './follow/AttentionTabScreen';
import { FollowerListScreen } from './follow/FollowerListScreen';
import { BaseFollowingListScreen, FollowingUserListScreen } from './follow/followingLists';
import { RawUserScreen } from './profile/UserScreen';
import { AttentionRemindSetScreen } from './screens/AttentionRemindSetScreen';
import { BlackListScreen } from './screens/BlackListScreen';
import { CircleAttentionRemindSetScreen } from './screens/CircleAttentionRemindSetScreen';
import { PersonalIntroductionDetailScreen } from './screens/PersonalIntroductionDetailScreen';
import { TattooersWrapperScreen } from './screens/TattooersWrapperScreen';
import { AddProductSucceedScreen } from './works/AddProductSucceedScreen';
import { RawProductDetailScreen } from './works/ProductDetailScreen';
import { ProductionTypeScreen } from './works/ProductionTypeScreen';
import { ProductTagsScreen } from './works/ProductTagsScreen';
import { PublishGalleryScreen } from './works/PublishGalleryScreen';
import { PublishProductScreen } from './works/PublishProductScreen';
import { ProductionListScreen, ProductionTypeListScreen } from './works/workGrids';

/** The host sends its switches as the text "1". */
type RouteFlag = Flag | string;

interface FollowListParams {
  userId?: Id;
  /** The signed-in user's own list. */
  isMine?: RouteFlag;
}

interface WorkFormParams {
  /** The work to edit, as JSON text. */
  data?: string;
}

interface WorkTagTexts {
  /** Every tag, joined by "#". */
  tagsStr?: string;
  /** The same tags by group, such as "partTags:颈部##styleTags:水彩". */
  titleWithTagsStr?: string;
}

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    AddProductSucceed: { product?: Partial<Product> & { productNum?: number } };
    AttentionCompanyList: undefined;
    AttentionRemindSet: undefined;
    AttentionTab: undefined;
    BlackList: undefined;
    CircleAttentionRemindSet: undefined;
    FollowerList: FollowListParams;
    FollowingList: FollowListParams;
    FollowingUserList: undefined;
    PersonalIntroductionDetail: { content?: string };
    ProductDetail: { _id: string };
    ProductionList: undefined;
    ProductionType: { userId?: Id };
    ProductionTypeList: { title?: string; tag?: string; userId?: Id };
    ProductTags: WorkTagTexts | undefined;
    PublishGallery: WorkFormParams | undefined;
    PublishProduct: WorkFormParams | undefined;
    TattooersWrapper: undefined;
    User: {
      /** Callers name the user by this or by `userInfo`. */
      userId?: Id;
      userInfo?: UserInfo;
      /** Opened as "my profile". A user can also reach their own profile without it. */
      isMine?: RouteFlag;
      /** With `isMine`, a tattooist starts on the works. */
      isWorks?: RouteFlag;
      showWorks?: RouteFlag;
      /** Starts on the posts. */
      isCircle?: RouteFlag;
      /** Starts on the information tab, scrolled towards the hygiene exam. */
      showExam?: RouteFlag;
    };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** From the host: the work that the success screen should show. */
    addProduct: Product | undefined;
    chapterRead: void;
    /** A work was published, edited, pinned or, with `deletedId`, deleted. Every list drops a deleted work by itself. */
    productChanged: { deletedId?: string; edited?: Product } | undefined;
    productTagsChange: WorkTagTexts;
    submitExam: void;
    /** From the host: open profiles are out of date. */
    userChanged: void;
  }
}

declare module '@/app/host/hostEvents' {
  interface HostEvents {
    /** The id of a work or a post that the host has changed. */
    refresh: string;
  }
}

export const userRoutes = {
  AddProductSucceed: () => AddProductSucceedScreen,
  AttentionCompanyList: () => AttentionCompanyListScreen,
  AttentionRemindSet: () => AttentionRemindSetScreen,
  AttentionTab: () => AttentionTabScreen,
  BlackList: () => BlackListScreen,
  CircleAttentionRemindSet: () => CircleAttentionRemindSetScreen,
  FollowerList: () => FollowerListScreen,
  FollowingList: () => BaseFollowingListScreen,
  FollowingUserList: () => FollowingUserListScreen,
  PersonalIntroductionDetail: () => PersonalIntroductionDetailScreen,
  ProductDetail: () => RawProductDetailScreen,
  ProductionList: () => ProductionListScreen,
  ProductionType: () => ProductionTypeScreen,
  ProductionTypeList: () => ProductionTypeListScreen,
  ProductTags: () => ProductTagsScreen,
  PublishGallery: () => PublishGalleryScreen,
  PublishProduct: () => PublishProductScreen,
  TattooersWrapper: () => TattooersWrapperScreen,
  User: () => RawUserScreen,
} satisfies RouteTable;
