import type { RouteTable } from '@/app/navigation/routeTable';
import { WebBridgeScreen } from './article/WebBridgeScreen';
import { WebViewArticleFeedScreen } from './article/WebViewArticleFeedScreen';
import { FondScreen } from './hub/FondScreen';
import { TattooistFoundScreen } from './hub/TattooistFoundScreen';
import { CommonListScreen, CommonSenseListScreen, CommonTypeListScreen } from './lists/articleLists';
import { HeadlinesAllScreen } from './lists/HeadlinesAllScreen';
import { WebViewScreen } from './screens/WebViewScreen';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /** The discover page sends `type`; the list does not read it. */
    CommonList: { type?: string } | undefined;
    /** One of `ArticleKind`, as text or as a number. */
    CommonSenseList: { type: string | number };
    /** A category of knowledge. */
    CommonTypeList: { title?: string; _id: string };
    Fond: undefined;
    HeadlinesAll: undefined;
    TattooistFound: undefined;
    WebBridge: { feedId: string };
    /** Without `title`, the header follows the page's own. */
    WebView: { uri: string; title?: string };
    /** `url` has a query already. `imgUrl` goes with a share. */
    WebViewArticleFeed: { url: string; title?: string; feedId: string; imgUrl?: string };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    WebViewBack: void;
  }
}

export const foundRoutes = {
  CommonList: () => CommonListScreen,
  CommonSenseList: () => CommonSenseListScreen,
  CommonTypeList: () => CommonTypeListScreen,
  Fond: () => FondScreen,
  HeadlinesAll: () => HeadlinesAllScreen,
  TattooistFound: () => TattooistFoundScreen,
  WebBridge: () => WebBridgeScreen,
  WebView: () => WebViewScreen,
  WebViewArticleFeed: () => WebViewArticleFeedScreen,
} satisfies RouteTable;
