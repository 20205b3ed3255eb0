import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from './WebView';

/** A frame would run any other kind of address, such as a script's, with the rights of the page around it. */
const WEB_ADDRESS = /^https?:\/\//i;

/** A browser lets the layer read the title of a page from its own origin only. */
export function WebView({ uri, style, onTitle }: WebViewProps) {
  return (
    <View style={[styles.frame, style]}>
      <iframe
        title="网页"
        src={WEB_ADDRESS.test(uri) ? uri : undefined}
        style={{ flex: 1, border: 0 }}
        onLoad={({ currentTarget: { contentDocument } }) =>
          contentDocument && onTitle?.(contentDocument.title)
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
