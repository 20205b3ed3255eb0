import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEXT_FRAME } from './textFrame';
import { isWebAddress } from './webAddress';
import type { WebViewProps } from './WebView';

/** It may open tabs, but not take the place of the page around it. */
const PAGE_RIGHTS = 'allow-scripts allow-same-origin allow-forms allow-modals allow-popups';

/** Gives a page the channel that it has on a device, and has it ask before it follows a link. */
const CHANNEL = `
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), '*') };
  addEventListener('click', (event) => {
    const link = event.target.closest('a[href^="http"]');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    parent.postMessage({ load: link.href }, '*');
  });
`;

// Without a base of its own, the text would take "#…" for an address within the page around it.
const withScript = (html: string, script = '') =>
  `${TEXT_FRAME}<script>${CHANNEL}addEventListener('load', () => {${script}});</script>${html}<base href="about:srcdoc">`;

function inject(page: Document, script: string) {
  page.documentElement.append(Object.assign(page.createElement('script'), { text: CHANNEL + script }));
}

/**
 * A browser lets the layer read a title and run a script only in a page of its own origin, and reports a failed page
 * as loaded. Any page can post to its parent: a text is a message, and `{ load: address }` asks to go there.
 */
export function WebView({ uri, html = '', script, scrollEnabled = true, style, ...page }: WebViewProps) {
  const { onTitle, onMessage, mayLoad, onLoad } = page;
  const frame = useRef<HTMLIFrameElement>(null);

  const hear = useEffectEvent(({ source, data }: MessageEvent<string | { load?: unknown } | null>) => {
    const own = frame.current?.contentWindow;
    if (!own || source !== own) return;
    if (typeof data === 'string') return onMessage?.(data);
    const address = String(data?.load);
    if (isWebAddress(address) && mayLoad?.(address)) own.location.replace(address);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  function finishLoad({ contentDocument }: HTMLIFrameElement) {
    if (contentDocument) onTitle?.(contentDocument.title);
    if (contentDocument && script) inject(contentDocument, script);
    onLoad?.();
  }

  // Unless it is sandboxed, a frame with a text takes the origin of the page around it.
  const content =
    uri === undefined
      ? { sandbox: 'allow-scripts', srcDoc: withScript(html, script) }
      : { sandbox: PAGE_RIGHTS, src: isWebAddress(uri) ? uri : undefined };

  return (
    <View style={[styles.frame, style]}>
      <iframe
        key={String(uri === undefined)}
        ref={frame}
        title="网页"
        {...content}
        scrolling={scrollEnabled ? undefined : 'no'}
        style={{ flex: 1, minHeight: 0, border: 0 }}
        onLoad={({ currentTarget }) => finishLoad(currentTarget)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
