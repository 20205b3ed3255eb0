/*
 * Draws the head of a style's ranking: a banner with words over its picture, a two-cell filter
 * bar, and a navigation bar that fades with scrolling. The three parts keep no state and do not
 * call each other; the caller passes the record, the labels and the scroll offset. The heights are
 * exported so that a caller can reckon with them in its layout.
 */
import { StyleSheet, View } from 'react-native';
import { pictureSize } from '@/app/pictureSize';
import { FilterBar } from '@/components/dropDowns/FilterBar';
import { navBarMetrics, scaled, windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { FadingTopBar, type ScrollOffset } from '@/components/tabs/FadingTopBar';
import { CommonNavBar, NetImage, Text } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import type { TattooStyleItem } from '../types';

export const STYLE_BANNER_HEIGHT = scaled(296);
/**
 * The divider in `parting` is placed for this height: 18 above it, 16 of line and 18 below make
 * 52. Another height needs another `top` there.
 */
export const STYLE_BAR_HEIGHT = 52;

const TITLE_HEIGHT = 29;

/** On Android the screen lies under the status bar. */
export const topBarHeight = () => navBarMetrics.totalHeightNew + (isIOS ? 0 : 30);

export function StyleBanner({ record: { images, title_img, content } }: { record: TattooStyleItem }) {
  const size = pictureSize(title_img);
  // The width keeps the picture's proportions at a fixed height: 290 by 58 becomes 29 * 290 / 58 =
  // 145. When no size is found the width falls back to 100.
  const titleWidth = size ? (TITLE_HEIGHT * size.width) / size.height : 100;
  return (
    <View>
      <NetImage source={images} style={styles.banner} />
      <View style={styles.words}>
        <NetImage source={title_img} cut={false} style={{ width: titleWidth, height: TITLE_HEIGHT }} />
        <Text numberOfLines={3} style={styles.content}>
          {content}
        </Text>
      </View>
    </View>
  );
}

interface StyleBarProps {
  title: string;
  city: string;
  onStyle: () => unknown;
  onCity: () => unknown;
}

export function StyleBar({ title, city, onStyle, onCity }: StyleBarProps) {
  const cells = [
    { label: title, onPress: onStyle },
    { label: city, onPress: onCity },
  ];
  return (
    <View>
      <FilterBar cells={cells} style={styles.bar} />
      <View style={styles.parting} />
    </View>
  );
}

interface TopBarProps {
  offset: ScrollOffset;
  /** The scroll offset at which it is opaque. */
  to: number;
  title: string;
}

export function StyleTopBar({ offset, to, title }: TopBarProps) {
  const height = topBarHeight();
  // All height beyond `totalHeight` goes into the padding, so the room below it is `totalHeight -
  // statusBarH` on both platforms. The 30 that `topBarHeight` adds on Android thus moves the arrow
  // and title down instead of stretching their row.
  const paddingTop = height - navBarMetrics.totalHeight + navBarMetrics.statusBarH;
  return (
    <FadingTopBar offset={offset} from={0} to={to}>
      {(filled) => (
        <CommonNavBar
          back
          title={title}
          theme={filled ? 'white' : 'black'}
          style={[styles.topBar, { height, paddingTop }]}
        />
      )}
    </FadingTopBar>
  );
}

const styles = StyleSheet.create({
  // Dark without its picture too, or the light arrow and words would vanish.
  banner: { width: windowWidth, height: STYLE_BANNER_HEIGHT, backgroundColor: colors.night },
  words: { position: 'absolute', left: 18, right: 18, bottom: 37, gap: 8 },
  content: { maxHeight: 72, fontSize: 13, lineHeight: 24, color: colors.white },
  bar: { height: STYLE_BAR_HEIGHT },
  parting: { position: 'absolute', top: 18, left: '50%', width: 1, height: 16, backgroundColor: colors.line },
  topBar: { borderBottomWidth: 0, backgroundColor: 'transparent' },
});
