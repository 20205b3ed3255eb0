import type { RouteTable } from '@/app/navigation/routeTable';
import { WebViewScreen } from './screens/WebViewScreen';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /** Without `title`, the header follows the page's own. */
    WebView: { uri: string; title?: string };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    WebViewBack: void;
  }
}

export const foundRoutes = {
  WebView: () => WebViewScreen,
} satisfies RouteTable;
