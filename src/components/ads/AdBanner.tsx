import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RCTAdBannerView, RCTAdExpressView, RCTGDTAdBannerView, RCTGMAdBannerView } from '@/app/host/views';
import { useAppState } from '@/app/store/useAppState';
import { useHostEvent } from '../hooks';
import { windowWidth } from '../metrics';
import { colors, pageBgColor } from '../styles';

declare module '@/app/host/hostEvents' {
  /** Each tells whether its banner stays shown. */
  interface HostEvents {
    feedDetailAdBannerViewChange: boolean;
    galleryDetailAdBannerViewChange: boolean;
    searchAdBannerViewChange: boolean;
  }
}

const STRIP = { width: 640, height: 100 };
const CARD = { width: 351, height: 270 };

const BANNERS = {
  feedDetailAdType: { ...STRIP, eventName: 'feedDetailAdBannerViewChange' },
  galleryDetailAdType: { ...STRIP, eventName: 'galleryDetailAdBannerViewChange' },
  searchAdType: { ...CARD, eventName: 'searchAdBannerViewChange' },
} as const;

export type BannerSlot = keyof typeof BANNERS;

interface Props {
  /** The key in the host's `adOnOff`. */
  slot: BannerSlot;
  /** The provider, for a screen that is told it by its opener. By default the slot's own. */
  open?: number;
}

/** The banner of one ad slot, in its frame. It draws nothing while the slot is off or the host has closed it. */
export function AdBanner({ slot, open: given }: Props) {
  const data = BANNERS[slot];
  const open = useAppState(({ adOnOff }) => given ?? adOnOff?.[slot]?.open ?? 0);
  const [showAdBanner, setShowAdBanner] = useState(true);
  useHostEvent(data.eventName, setShowAdBanner);

  const inSearch = slot === 'searchAdType';
  const AdView = [inSearch ? RCTAdExpressView : RCTAdBannerView, RCTGDTAdBannerView, RCTGMAdBannerView][
    open - 1
  ];
  if (!showAdBanner || !AdView) return null;

  return (
    <View style={inSearch ? styles.searchFrame : styles.detailFrame}>
      <AdView data={data} style={AdView === RCTAdExpressView ? styles.card : styles.strip} />
    </View>
  );
}

const styles = StyleSheet.create({
  detailFrame: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  searchFrame: {
    marginTop: 20,
    borderTopWidth: 5,
    borderBottomWidth: 5,
    borderColor: pageBgColor,
    backgroundColor: colors.white,
  },
  strip: { height: (windowWidth * STRIP.height) / STRIP.width, marginVertical: 5 },
  card: { height: (windowWidth * CARD.height) / CARD.width },
});
