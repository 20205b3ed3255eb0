/*
 * Draws the collapsing header of a city page, with the tab bar handed in as its children. The
 * scroll position comes from a `ScrollOffset` that the screen feeds. This component subscribes to
 * it, and `collapsedHeader` turns the offset into heights, positions and colours.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNav } from '@/app/navigation/ScreenNav';
import { LightStatusBar } from '@/components/bars/ScreenStatusBar';
import { navBarMetrics, scaled, windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import type { ScrollOffset } from '@/components/tabs/FadingTopBar';
import { IconButton, NetImage, Text } from '@/components/uiKit';
import { collapsedHeader, collapseEnd } from './collapse';

interface Props {
  /**
   * An object to subscribe to, not a number, so scrolling can update this header without new props
   * from the screen.
   */
  offset: ScrollOffset;
  image?: string;
  cityName?: string;
  cityPinyin?: string;
  /** The tab bar. */
  children: ReactNode;
}

/**
 * The factor from design units to window units. `collapseEnd` and `collapsedHeader` must get the
 * same one, or the cap on the offset would not match the point where the header is pinned.
 */
const SCALE = scaled(1);

/** The city's picture and name, which shrink to a white bar as the list scrolls. */
export function CityHeader({ offset, image, cityName, cityPinyin = '', children }: Props) {
  const nav = useNav();
  // The cap keeps the snapshot equal once the header has collapsed, and React then skips the
  // render. At scale 1, offsets of 74 and 300 both give 74.
  const y = useSyncExternalStore(offset.subscribe, () => Math.min(offset.y, collapseEnd(SCALE)));
  // At scale 1 and offset 37, half the range, the height is 209, the picture's top -90 and the
  // name's top 98.
  const header = collapsedHeader(y, SCALE);
  return (
    <View testID="city-header" style={[styles.header, { height: header.height }]}>
      {header.isOverPicture && <LightStatusBar />}
      <NetImage source={image} style={[styles.picture, { top: header.pictureTop }]} />
      <Text numberOfLines={1} style={[styles.name, { top: header.nameTop, color: header.nameColor }]}>
        {cityName}
        <Text style={[styles.pinyin, { color: header.pinyinColor }]}>{`  ${cityPinyin}`}</Text>
      </Text>
      <View style={[styles.tabs, { top: header.tabsTop }]}>{children}</View>
      <IconButton
        icon={ChevronLeft}
        label="返回"
        size={22}
        color={colors.ink}
        style={[styles.back, header.isOverPicture && styles.backOnDisc]}
        onPress={nav.close}
      />
    </View>
  );
}

/**
 * The picture is 180 design units high, the same distance that `collapsedHeader` moves it up, so
 * it is just out of view at the end. At rest the tabs span 200 to 246, the bottom of the header.
 */
const styles = StyleSheet.create({
  header: { overflow: 'hidden', backgroundColor: colors.white },
  picture: { position: 'absolute', width: windowWidth, height: scaled(180), backgroundColor: colors.night },
  name: { position: 'absolute', left: 20, right: 20, fontSize: 30, fontWeight: 'bold' },
  pinyin: { fontSize: 20, fontWeight: 'normal' },
  // The tabs do not shrink with a narrow window: they grow upwards, or the header would cut their underline.
  tabs: { position: 'absolute', left: 0, right: 0, height: scaled(46), justifyContent: 'flex-end' },
  back: {
    position: 'absolute',
    top: 23 + navBarMetrics.IphoneXHeight,
    left: 15,
    width: 30,
    height: 30,
    borderRadius: 15,
  },
  backOnDisc: { backgroundColor: 'rgba(255,255,255,0.9)' },
});
