import type { RouteTable } from '@/app/navigation/routeTable';
import { MSCatalogueScreen } from './browse/MSCatalogueScreen';
import { MSListScreen } from './browse/MSListScreen';
import { MSNListScreen } from './browse/MSNListScreen';
import { MSSearchScreen } from './browse/MSSearchScreen';
import { MSSimpleListScreen, SearchMoreManuscriptScreen } from './browse/simpleLists';
import { MSCatalogueTwiceScreen, UserManuscriptListScreen } from './browse/titledWaterfalls';
import { BaseManuscriptDetailScreen } from './detail/BaseManuscriptDetailScreen';
import { RawMSDetailScreen } from './detail/RawMSDetailScreen';
import { MSChoiceTagsScreen } from './publish/MSChoiceTagsScreen';
import { MSIssueNewScreen } from './publish/MSIssueNewScreen';
import { MSIssueScreen } from './publish/MSIssueScreen';
import { MSSelectIssueScreen } from './publish/MSSelectIssueScreen';
import { MSBuySuccessScreen } from './purchase/MSBuySuccessScreen';
import type { IssueParams, ManuscriptHomeParams, TagChoice } from './types';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /** `from` "recommend" adds a link to all manuscripts. */
    ManuscriptDetail: { _id: string; from?: string };
    MSBuySuccess: { _id: string };
    MSCatalogue: undefined;
    MSCatalogueTwice: { name?: string };
    /** The JSON text of the tags chosen so far. */
    MSChoiceTags: { tempArray: string };
    /** Also for free manuscripts. */
    MSDetail: { _id: string };
    MSIssue: IssueParams;
    MSIssueNew: IssueParams;
    MSList: ManuscriptHomeParams | undefined;
    MSNList: ManuscriptHomeParams | undefined;
    MSSearch: undefined;
    /** Openers send `isEdit`; the screen does not read it. */
    MSSelectIssue: { isEdit?: boolean } | undefined;
    /** `type` is one of `ManuscriptListType`. Under the title "手稿推荐" it searches for `tag` instead. */
    MSSimpleList: { title?: string; type?: number; tag?: string };
    SearchMoreManuscript: { searchContent?: string };
    UserManuscriptList: { userId: string; nickname?: string };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** Only the host fires it; the paid detail reloads. */
    buySuccessManuscript: void;
    /** A manuscript was deleted. */
    changeManuscriptList: void;
    choiceTags: TagChoice;
    /** A publishing form has closed, so the button that opened it may work again. */
    issueButtonClick: void;
  }
}

declare module '@/app/host/hostEvents' {
  interface HostEvents {
    /** The rewarded video in front of a free manuscript was watched to its end. */
    MSDetailRewardVideoWatchValid: void;
  }
}

export const manuscriptRoutes = {
  ManuscriptDetail: () => BaseManuscriptDetailScreen,
  MSBuySuccess: () => MSBuySuccessScreen,
  MSCatalogue: () => MSCatalogueScreen,
  MSCatalogueTwice: () => MSCatalogueTwiceScreen,
  MSChoiceTags: () => MSChoiceTagsScreen,
  MSDetail: () => RawMSDetailScreen,
  MSIssue: () => MSIssueScreen,
  MSIssueNew: () => MSIssueNewScreen,
  MSList: () => MSListScreen,
  MSNList: () => MSNListScreen,
  MSSearch: () => MSSearchScreen,
  MSSelectIssue: () => MSSelectIssueScreen,
  MSSimpleList: () => MSSimpleListScreen,
  SearchMoreManuscript: () => SearchMoreManuscriptScreen,
  UserManuscriptList: () => UserManuscriptListScreen,
} satisfies RouteTable;
