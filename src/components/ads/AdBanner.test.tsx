/*
 * Checks which provider a banner slot picks, and that host events hide and restore the right
 * banner.
 */
import { host, press, settle, show, texts } from '@sandbox/testing';
import { AdBanner } from './AdBanner';

// Both a missing value and 4, one past the last provider, must draw nothing.
test.each([
  [undefined, undefined],
  [1, '纹后护理指南'],
  [2, '原创手稿上新'],
  [3, '找到身边的好纹身师'],
  [4, undefined],
])('a slot that is %s picks its provider', async (open, title) => {
  await show(<AdBanner slot="searchAdType" />, { app: { adOnOff: { searchAdType: { open } } } });
  expect(texts()[0]).toBe(title);
});

test('a closed banner stays away until its own event brings it back', async () => {
  await show(<AdBanner slot="galleryDetailAdType" />, {
    app: { adOnOff: { galleryDetailAdType: { open: 2 } } },
  });
  await press('关闭广告');
  // Another slot's event must leave this banner closed.
  host.emit('feedDetailAdBannerViewChange', true);
  await settle();
  expect(texts()).toEqual([]);

  host.emit('galleryDetailAdBannerViewChange', true);
  await settle();
  expect(texts()).toContain('广告');
});
