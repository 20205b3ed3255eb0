/*
 * Draws the two entries that float above the home page's list: the server's ad and the way to the
 * store coupons. The page tells the ad when to tuck itself away, while the coupon entry listens to
 * the host itself and moves up for the login banner.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { statisticalClick } from '@/app/api/statistics';
import { navigation } from '@/app/navigation/navigation';
import type { AdBanner } from '@/app/records/adBanner';
import { CouponEntryPicture } from '@/assets/home/CouponEntryPicture';
import { useHostEvent } from '@/components/hooks';
import { NetImage, Touchable } from '@/components/uiKit';
import { counted } from '@/app/counted';
import { AdPlace, openAd } from '@/app/ads/openAd';

const COUPON_CLICK = 18;

/** Once `tucked`, it shows only a part of itself at the edge. */
export function FloatingAd({ banner, tucked }: { banner?: AdBanner; tucked: boolean }) {
  if (!banner) return null;
  // The picture is 109 wide, so at -68 a strip of 41 stays visible and can still be pressed.
  return (
    <Touchable
      accessibilityLabel="查看活动"
      style={[styles.entry, { right: tucked ? -68 : 5 }]}
      onPress={() => openAd(AdPlace.floating, banner, banner.type)}
    >
      <NetImage source={banner.img} resizeMode="contain" style={styles.ad} />
    </Touchable>
  );
}

/**
 * The click report isn't awaited, so a slow request doesn't delay the navigation.
 */
function openCoupons() {
  void statisticalClick({ type: COUPON_CLICK });
  navigation.push('StoreCouponList');
}

/** Stays mounted while hidden: the host may announce its login banner before the page has loaded. */
export function CouponEntry({ visible, forTattooist }: { visible: boolean; forTattooist: boolean }) {
  const [loginShow, setLoginShow] = useState(false);
  // The payload is either a bare boolean or an object with `loginShow`. Null also has the type
  // 'object', and the optional access turns it into false.
  useHostEvent('loginBannerShow', (shown) =>
    setLoginShow(!!(typeof shown === 'object' ? shown?.loginShow : shown)),
  );

  // Must come after the hooks: they have to run on every render, and the subscription has to exist
  // while nothing is shown.
  if (!visible) return null;
  return (
    <Touchable
      style={[styles.entry, styles.coupons, loginShow && styles.aboveLoginBanner]}
      onPress={counted(forTattooist ? 'home_store_coupon_tattoo' : 'home_store_coupon_fan', openCoupons)}
    >
      <CouponEntryPicture forTattooist={forTattooist} />
    </Touchable>
  );
}

/**
 * `aboveLoginBanner` stands last in the entry's style list, so its 130 overrides the shared 80.
 */
const styles = StyleSheet.create({
  entry: { position: 'absolute', bottom: 80 },
  ad: { width: 109, height: 73 },
  coupons: { right: 20 },
  aboveLoginBanner: { bottom: 130 },
});
