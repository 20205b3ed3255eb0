/*
 * Holds the pieces that lie over a shop's page: the top bar, a one-time guide to its follow
 * button, and a label for preview mode. The bar recolours its buttons as scrolling fills it and
 * hands presses to its parent. The guide shares the bar's measurements, so its highlighted heart
 * lands on the real one.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import Heart from 'lucide-react-native/icons/heart';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SHOP_ATTENTION_GUIDE } from '@/app/storage/keys';
import { useUntilDismissed } from '@/app/storage/useUntilDismissed';
import { GuideLine } from '@/assets/circle/GuideLine';
import { BackButton } from '@/components/bars/BarButton';
import { Overlay } from '@/components/dialogs/Overlay';
import { colors, commonStyles } from '@/components/styles';
import { FadingTopBar, type ScrollOffset } from '@/components/tabs/FadingTopBar';
import { IconButton, NavBar, PillButton, Text } from '@/components/uiKit';

interface Props {
  offset: ScrollOffset;
  isFavorite: boolean;
  onFollow: () => unknown;
  onMore: () => unknown;
}

/**
 * Both values place the bar's buttons and the guide's spotlight, so the two move together when
 * either changes.
 */
const BUTTON = 40;
const EDGE = 8;

export function ShopTopBar({ offset, isFavorite, onFollow, onMore }: Props) {
  return (
    <FadingTopBar offset={offset} from={0} to={252} style={[commonStyles.row, styles.bar]}>
      {(filled) => {
        const color = filled ? colors.ink : colors.white;
        // The label names what a press will do, not the current state. A followed shop keeps its
        // red heart whether or not the bar is filled, while an unfollowed one takes the bar's
        // colour.
        const heart = isFavorite
          ? { label: '取消关注', color: colors.red, fill: colors.red }
          : { label: '关注店铺', color };
        return (
          <>
            <BackButton color={color} style={styles.back} />
            <IconButton icon={Heart} {...heart} hitSlop={0} style={styles.button} onPress={onFollow} />
            <IconButton
              icon={Ellipsis}
              label="更多"
              color={color}
              hitSlop={0}
              style={styles.button}
              onPress={onMore}
            />
          </>
        );
      }}
    </FadingTopBar>
  );
}

/** Points at the bar's follow button, once on each device. Its children wait until it is closed. */
export function AttentionGuide({ children }: { children: ReactNode }) {
  // The overlay and the children are never shown together: `children` mount once `visible` turns
  // false, through the button or the back key. Anything placed inside, such as a dialog, therefore
  // can't cover the guide.
  const { visible, dismiss } = useUntilDismissed(SHOP_ATTENTION_GUIDE);
  return (
    <>
      <Overlay visible={visible} dim={0.6} style={styles.guide} onBackKey={dismiss}>
        <View style={[commonStyles.center, styles.button, styles.spotlight]}>
          <Heart size={22} color={colors.white} />
        </View>
        <GuideLine style={styles.pointer} />
        <Text style={styles.hint}>这里可以关注自己喜欢的店铺哦！</Text>
        <PillButton text="我知道了" height={36} style={styles.dismiss} onPress={dismiss} />
      </Overlay>
      {!visible && children}
    </>
  );
}

export const PreviewPrompt = () => <Text style={styles.preview}>进入查看店铺效果模式，返回退出该模式</Text>;

/**
 * The back button's automatic right margin pushes the other two to the right edge. The spotlight's
 * margin of 8 + 40 = 48 skips the edge and the last button, which puts it over the heart next to
 * it. The preview label lets touches through to the page beneath, and its line height of 32 with a
 * radius of 16 gives it round ends.
 */
const styles = StyleSheet.create({
  bar: { height: NavBar.statusBarH + BUTTON, paddingTop: NavBar.statusBarH, paddingRight: EDGE },
  back: { height: BUTTON, marginRight: 'auto' },
  button: { width: BUTTON, height: BUTTON },
  guide: { justifyContent: 'flex-start', paddingTop: NavBar.statusBarH },
  spotlight: {
    alignSelf: 'flex-end',
    marginRight: EDGE + BUTTON,
    borderRadius: BUTTON / 2,
    backgroundColor: colors.accent,
  },
  pointer: { alignSelf: 'flex-end', marginTop: 4, marginRight: EDGE + BUTTON + 10 },
  hint: { marginTop: 12, fontSize: 16, fontWeight: '600', color: colors.white },
  dismiss: { width: 120, marginTop: 14 },
  preview: {
    position: 'absolute',
    top: NavBar.totalHeight + 20,
    alignSelf: 'center',
    paddingHorizontal: 16,
    borderRadius: 16,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 32,
    color: colors.white,
    backgroundColor: '#000b',
    pointerEvents: 'none',
  },
});
