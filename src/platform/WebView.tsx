import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

export interface WebViewProps {
  uri: string;
  style?: StyleProp<ViewStyle>;
  /** Called with the page's title whenever a load starts or ends, or the page moves to another address. */
  onTitle?: (title: string) => void;
}

export function WebView({ uri, style, onTitle }: WebViewProps) {
  return (
    <NativeWebView source={{ uri }} style={style} onNavigationStateChange={({ title }) => onTitle?.(title)} />
  );
}
