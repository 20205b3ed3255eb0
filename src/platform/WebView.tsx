import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

export interface WebViewProps {
  /** The page's address. Without one, `html` is shown. */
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

export function WebView({ uri, html = '', script, scrollEnabled, style, ...page }: WebViewProps) {
  const { onTitle, onMessage, mayLoad, onLoad, onFailure } = page;
  return (
    <NativeWebView<object>
      source={uri === undefined ? { html } : { uri }}
      injectedJavaScript={script}
      scrollEnabled={scrollEnabled}
      style={style}
      onNavigationStateChange={({ title }) => onTitle?.(title)}
      // Without a handler the page is given no channel at all.
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onShouldStartLoadWithRequest={mayLoad && (({ url }) => mayLoad(url))}
      onLoad={() => onLoad?.()}
      onError={() => onFailure?.()}
    />
  );
}
