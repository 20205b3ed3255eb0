/*
 * Shows a shop's banners as a looping carousel that moves on every four seconds. The shop turns
 * the given width into a height, and a press hands the whole banner to the caller, who decides
 * where it leads.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { Carousel } from '@/components/tabs/Carousel';
import { NetImage, Touchable } from '@/components/uiKit';
import type { Storefront } from '../storefront';
import type { MarketBanner } from '../types';

interface Props {
  banners?: MarketBanner[];
  shop: Storefront;
  width: number;
  onPress: (banner: MarketBanner) => unknown;
}

/** Nothing shows without banners. */
export function BannerCarousel({ banners, shop, width, onPress }: Props) {
  if (!banners?.length) return null;
  // One size for the frame and each picture, so a page fills the carousel exactly. The height is
  // cut to whole units.
  const size = { width, height: Math.trunc(shop.bannerHeight(width)) };
  return (
    <Carousel {...size} loop dots autoplayMs={4000} style={styles.frame}>
      {banners.map((banner, index) => (
        <Touchable
          key={index}
          accessibilityLabel={`活动${index + 1}`}
          activeOpacity={1}
          onPress={() => onPress(banner)}
        >
          <NetImage source={banner.pic} style={size} />
        </Touchable>
      ))}
    </Carousel>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', borderRadius: 6, backgroundColor: colors.ground },
});
