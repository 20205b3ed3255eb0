import { showImageViewer } from '@/app/host/ImagePreview';
import { isRecord, parseJson, parseRecord } from '@/app/json';
import { settings } from '@/app/settings/settings';
import { isWebAddress } from '@/platform/webAddress';

// The scripts end in `true`: the iOS web view complains of a result that it cannot hand back.
const REPORT = `function report(height) {
  var channel = window.ReactNativeWebView;
  if (channel && channel.postMessage) channel.postMessage(JSON.stringify({ type: 'setHeight', height: height }));
}`;

/** Reports the page's height, and then every change of it. */
export const REPEATING_HEIGHT_SCRIPT = `(function () {
  ${REPORT}
  var reported;
  setInterval(function () {
    var height = document.body.scrollHeight;
    if (height !== reported) report((reported = height));
  }, 100);
})();
true;`;

/** Reports the height once, when the page has had time to lay itself out. */
export const SINGLE_CHECK_HEIGHT_SCRIPT = `(function () {
  ${REPORT}
  setTimeout(function () {
    report(document.body.scrollHeight);
  }, 3000);
})();
true;`;

/** No article is as tall. A page that is laid out by the height of its view would grow for ever. */
const GREATEST_HEIGHT = 50_000;

/** The height that a page's message asks for, if it is a usable `setHeight`. */
export function reportedHeight(text: string): number | undefined {
  const message = parseJson(text);
  if (!isRecord(message) || message.type !== 'setHeight') return undefined;
  const { height } = message;
  const isUsable = typeof height === 'number' && Number.isFinite(height) && height > 0;
  return isUsable ? Math.min(height, GREATEST_HEIGHT) : undefined;
}

interface ImageLinkRequest {
  urls: unknown;
  currentIndex: unknown;
}

function readImageLinkRequest(address: string): Partial<ImageLinkRequest> {
  try {
    // The page leaves reserved characters unescaped, so their escapes belong to the pictures' own addresses.
    return parseRecord(decodeURI(address).replace(`${settings.pictureLinkUrl}/`, ''));
  } catch {
    return {};
  }
}

/** A page asks for the picture viewer by going to the picture link. Answers whether the web view may load the address. */
export function passesPictureLinkTest(address: string): boolean {
  if (!address.includes(settings.pictureLinkUrl)) return true;
  const { urls, currentIndex } = readImageLinkRequest(address);
  if (!Array.isArray(urls)) return false;
  const imageUrls = urls.filter((url): url is string => typeof url === 'string' && isWebAddress(url));
  const index = Math.max(0, imageUrls.indexOf(urls[Number(currentIndex)]));
  if (imageUrls.length > 0) showImageViewer({ imageUrls, index, showCover: false });
  return false;
}
