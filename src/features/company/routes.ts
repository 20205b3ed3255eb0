import type { CompanyHome, ShopApplication } from '@/app/api/company';
import type { Clerk } from '@/app/api/companyTeam';
import type { JsonPushed } from '@/app/navigation/jsonParams';
import type { RouteTable } from '@/app/navigation/routeTable';
import type { Id } from '@/app/records/common';
import type { Company } from '@/app/records/company';
import { AddressStatusScreen } from './address/AddressStatusScreen';
import { ChangeAddressScreen } from './address/ChangeAddressScreen';
import { ConfirmAddressScreen } from './address/ConfirmAddressScreen';
import { BaiduMapScreen, BaiduMapShowScreen } from './address/mapScreens';
import { CreateShopScreen } from './create/CreateShopScreen';
import { CreateShopSuccessScreen, ShopCheckStateScreen } from './create/resultScreens';
import { EditCompanyDesScreen, EditCompanyPhoneScreen, EditWxScreen } from './edit/textScreens';
import { UploadLogoScreen } from './edit/UploadLogoScreen';
import { CompanyManagerScreen } from './hub/CompanyManagerScreen';
import { ShopSpecialTattoosScreen } from './offers/ShopSpecialTattoosScreen';
import { RNShopScreen } from './page/RNShopScreen';
import { RNShopEnvScreen } from './pictures/RNShopEnvScreen';
import { ShopWorksIssueScreen } from './pictures/ShopWorksIssueScreen';
import { ShopWorksScreen } from './pictures/ShopWorksScreen';
import { ShopAllCommentsScreen } from './reviews/ShopAllCommentsScreen';
import { ShopCommentChoicePeopleScreen } from './reviews/ShopCommentChoicePeopleScreen';
import { ShopCommentDetailScreen } from './reviews/ShopCommentDetailScreen';
import { ShopEvaluateCreateScreen } from './reviews/ShopEvaluateCreateScreen';
import { CompanyMessageScreen } from './team/CompanyMessageScreen';
import { ManageTeamScreen } from './team/ManageTeamScreen';
import { RNAllTattooScreen } from './team/RNAllTattooScreen';
import { ServeSafeguardScreen } from './trust/ServeSafeguardScreen';
import { ShopReportScreen } from './trust/ShopReportScreen';

type OfShop = { companyId: Id };

type ShopAddress = Pick<Company, 'province' | 'city' | 'area' | 'address' | 'companyId'>;

/** `canEdit` counts only for the viewer's own shop. */
type ShopAlbum = { companyId?: Id; canEdit?: boolean };

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    AddressStatus: undefined;
    BaiduMap: undefined;
    BaiduMapChange: undefined;
    BaiduMapShow: undefined;
    /** Pushed as JSON on Android. `location` is not read. */
    ChangeAddress: JsonPushed<ShopAddress & { location: string | number[] }>;
    CompanyManager: Partial<OfShop>;
    CompanyMessage: OfShop;
    ConfirmAddress: ShopAddress;
    /** `isAssign` is not read. */
    createShop: { isAssign?: boolean } | undefined;
    CreateShopSuccess: undefined;
    EditCompanyDes: { faith?: string };
    EditCompanyPhone: { phoneNumber?: string };
    EditWx: { wx?: string };
    ManageTeam: undefined;
    RNAllTattoo: OfShop;
    /** `model` 1 is the owner's preview. */
    RNShop: { companyId?: Id; model?: number };
    RNShopEnv: ShopAlbum;
    /** One of `GuaranteeState`. */
    ServeSafeguard: { state: number };
    ShopAllComments: OfShop;
    /** Mostly the application's JSON text. */
    ShopCheckState: { checkInfo: string | ShopApplication };
    ShopCommentChoicePeople: OfShop;
    ShopCommentDetail: { _id: string };
    ShopEvaluateCreate: { company?: OfShop };
    ShopReport: { data?: CompanyHome };
    ShopSpecialTattoos: OfShop;
    ShopWorks: ShopAlbum;
    ShopWorksIssue: undefined;
    UploadLogo: { logo?: string };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** The host's viewer asks for a picture to be deleted. `position` counts the grid's add tile. */
    canDeletePhoto: { position: number };
    /** Something that the shop's page shows has changed. */
    changeCompanyFaith: void;
    changeCompanyPhone: Company | undefined;
    /** Something that the shop's management page shows has changed. An edit brings the fields that it has saved. */
    changeMessage: Company | undefined;
    /** The tattooist whom a review is to name. */
    choicePeople: { choiceInfo: Clerk };
    /** The shop has a new private-message contact. */
    ChoicePersonNotification: { label: string; userId: Id; companyId?: Id };
    /** A shop was followed or unfollowed. */
    companyFavorites: void;
    /** The shop that has a new review. The topmost page of that shop opens its reviews; of any shop without an id. */
    postCompanyAssessment: Id | undefined;
  }
}

export const companyRoutes = {
  AddressStatus: () => AddressStatusScreen,
  BaiduMap: () => BaiduMapScreen,
  BaiduMapChange: () => BaiduMapScreen,
  BaiduMapShow: () => BaiduMapShowScreen,
  ChangeAddress: () => ChangeAddressScreen,
  CompanyManager: () => CompanyManagerScreen,
  CompanyMessage: () => CompanyMessageScreen,
  ConfirmAddress: () => ConfirmAddressScreen,
  createShop: () => CreateShopScreen,
  CreateShopSuccess: () => CreateShopSuccessScreen,
  EditCompanyDes: () => EditCompanyDesScreen,
  EditCompanyPhone: () => EditCompanyPhoneScreen,
  EditWx: () => EditWxScreen,
  ManageTeam: () => ManageTeamScreen,
  RNAllTattoo: () => RNAllTattooScreen,
  RNShop: () => RNShopScreen,
  RNShopEnv: () => RNShopEnvScreen,
  ServeSafeguard: () => ServeSafeguardScreen,
  ShopAllComments: () => ShopAllCommentsScreen,
  ShopCheckState: () => ShopCheckStateScreen,
  ShopCommentChoicePeople: () => ShopCommentChoicePeopleScreen,
  ShopCommentDetail: () => ShopCommentDetailScreen,
  ShopEvaluateCreate: () => ShopEvaluateCreateScreen,
  ShopReport: () => ShopReportScreen,
  ShopSpecialTattoos: () => ShopSpecialTattoosScreen,
  ShopWorks: () => ShopWorksScreen,
  ShopWorksIssue: () => ShopWorksIssueScreen,
  UploadLogo: () => UploadLogoScreen,
} satisfies RouteTable;
