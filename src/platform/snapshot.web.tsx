import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** The capture stretches every picture over its box. Padding shrinks the box to the picture, and looks the same on screen. */
function padToFit(picture: HTMLImageElement) {
  const { clientWidth, clientHeight, naturalWidth, naturalHeight, style } = picture;
  const scale = Math.min(clientWidth / naturalWidth, clientHeight / naturalHeight);
  style.boxSizing = 'border-box';
  style.padding = `${(clientHeight - naturalHeight * scale) / 2}px ${(clientWidth - naturalWidth * scale) / 2}px`;
}

export async function takeSnapshot(view: View): Promise<string> {
  const fitted = Array.from(view instanceof HTMLElement ? view.querySelectorAll('img') : []).filter(
    (picture) => getComputedStyle(picture).objectFit === 'contain',
  );
  fitted.forEach(padToFit);
  try {
    // A browser has no temporary files.
    return await captureRef(view, { format: 'png', quality: 1, result: 'data-uri' });
  } finally {
    for (const { style } of fitted) style.padding = '';
  }
}
