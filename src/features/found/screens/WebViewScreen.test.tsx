/*
 * Opens the web page screen, finds the `WebView` in the rendered tree and fires its events by
 * hand. The checks cover the header's title, which addresses are loaded, recovery after a crash
 * and what closing reports.
 */
import { WebView } from 'react-native-webview';
import { advance, fireEvent, hear, open, press, screen, settle, stack, texts } from '@sandbox/testing';

const uri = 'https://example.com/rules';

// A title given by the route stays, whatever the pages report. Without one the latest reported
// title shows, except that the address itself is skipped: 条款 followed by the address leaves 条款.
test.each([
  { title: '隐私政策', reported: ['条款'], shown: ['隐私政策'] },
  { title: '', reported: ['条款', '附录'], shown: ['附录'] },
  { title: undefined, reported: [uri], shown: [] },
  { title: undefined, reported: ['条款', uri], shown: ['条款'] },
])('with the title $title and pages called $reported', async ({ title, reported, shown }) => {
  await open('WebView', { params: { uri, title } });
  for (const pageTitle of reported) {
    fireEvent(screen.UNSAFE_getByType(WebView), 'navigationStateChange', { title: pageTitle });
    await settle();
  }
  expect(texts()).toEqual(shown);
});

test.each(['file:///data/secrets', 'javascript:alert(1)'])(
  'the address %s is not loaded',
  async (address) => {
    await open('WebView', { params: { uri: address } });
    expect(screen.UNSAFE_getByType(WebView).props.source).toEqual({ html: '' });
  },
);

test.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'after %s the page is built anew',
  async (event) => {
    await open('WebView', { params: { uri } });
    const ended = screen.UNSAFE_getByType(WebView);
    fireEvent(ended, event);
    await settle();
    // A different instance proves a remount; reloading the old view would keep the same one.
    expect(screen.UNSAFE_getByType(WebView)).not.toBe(ended);
  },
);

test('back closes the screen, which tells the bus', async () => {
  // Gives the stack a screen to return to once the web page closes.
  await open('Test');
  await open('WebView');
  const onBack = hear('WebViewBack');
  await press('返回');
  await advance(200);

  expect(stack()).toEqual(['Test']);
  expect(onBack).toHaveBeenCalledTimes(1);
});
