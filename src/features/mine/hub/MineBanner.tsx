/*
 * Shows the first banner of a list as a wide picture, or nothing when there is none. A tap is
 * counted as usage and then opens the advert, through openAd if the caller asked for reports and
 * through openAdPage otherwise.
 */
import { StyleSheet } from 'react-native';
import { AdPlace, openAd, openAdPage } from '@/app/ads/openAd';
import { UMAnalytics } from '@/app/host/UMAnalytics';
import type { AdBanner } from '@/app/records/adBanner';
import { windowWidth } from '@/components/metrics';
import { pageMargin2 } from '@/components/styles';
import { NetImage, Touchable } from '@/components/uiKit';

interface Props {
  /** Only the first shows. */
  banners?: AdBanner[];
  /** Whether a tap is reported to the server. */
  reports?: boolean;
}

const WIDTH = windowWidth - 2 * pageMargin2;

export function MineBanner({ banners, reports }: Props) {
  const banner = banners?.[0];
  if (!banner) return null;

  const open = () => {
    UMAnalytics.statisticsEvent('mine_ad');
    // A missing type becomes an empty string rather than the text "undefined".
    const kind = String(banner.type ?? '');
    if (reports) openAd(AdPlace.mine, banner, kind);
    else openAdPage(banner, kind);
  };
  return (
    <Touchable accessibilityLabel="推广活动" activeOpacity={0.85} style={styles.banner} onPress={open}>
      <NetImage source={banner.img} style={styles.picture} />
    </Touchable>
  );
}

/**
 * The height keeps the picture at 351 to 90: a WIDTH of 351 gives 90, and 702 gives 180.
 */
const styles = StyleSheet.create({
  banner: { marginHorizontal: pageMargin2, marginBottom: 10 },
  picture: { width: WIDTH, height: (WIDTH * 90) / 351, borderRadius: 12 },
});
