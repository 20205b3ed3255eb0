import { useReducer, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { isAndroid } from './os';
import { TEXT_FRAME } from './textFrame';
import { isWebAddress } from './webAddress';

export interface WebViewProps {
  /** The page's address, http or https; any other shows nothing. Without one, `html` is shown. */
  uri?: string;
  html?: string;
  /** Runs in each page once it has loaded. It reaches `onMessage` through `window.ReactNativeWebView.postMessage`. */
  script?: string;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Called with the page's title whenever a load starts or ends, or the page moves to another address. */
  onTitle?: (title: string) => void;
  onMessage?: (text: string) => void;
  /** Asked before an address is loaded. False leaves the page where it is. */
  mayLoad?: (address: string) => boolean;
  onLoad?: () => void;
  onFailure?: () => void;
}

// Without these a text is laid out 980 points wide, and a page's height follows that of its view. Its own tags win.
const withFrame = (html: string) =>
  `<!doctype html><meta name="viewport" content="width=device-width">${TEXT_FRAME}${html}`;

export function WebView({ uri, html = '', script, scrollEnabled, style, ...page }: WebViewProps) {
  const { onTitle, onMessage, mayLoad, onLoad, onFailure } = page;
  const isWeb = uri !== undefined && isWebAddress(uri);
  const view = useRef<NativeWebView<object>>(null);
  // The view of a page that the system has ended to free memory stays white.
  const [life, beginAnew] = useReducer((count: number) => count + 1, 0);

  function openHere(address: string) {
    if (mayLoad && !mayLoad(address)) return;
    if (isWebAddress(address))
      view.current?.injectJavaScript(`location.href = ${JSON.stringify(address)}; true;`);
  }

  return (
    <NativeWebView<object>
      key={life}
      ref={view}
      source={isWeb ? { uri } : { html: uri === undefined ? withFrame(html) : '' }}
      // iOS opens a link to a new window in place by itself, and asks first.
      onOpenWindow={isAndroid ? ({ nativeEvent }) => openHere(nativeEvent.targetUrl) : undefined}
      injectedJavaScript={script}
      scrollEnabled={scrollEnabled}
      style={style}
      onNavigationStateChange={({ title }) => onTitle?.(title)}
      // Without a handler the page is given no channel at all.
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onShouldStartLoadWithRequest={mayLoad && (({ url }) => mayLoad(url))}
      onLoad={() => onLoad?.()}
      onError={() => onFailure?.()}
      // What came is then a gateway's page, not the one that was asked for.
      onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && onFailure?.()}
      onContentProcessDidTerminate={() => beginAnew()}
      onRenderProcessGone={() => beginAnew()}
    />
  );
}
