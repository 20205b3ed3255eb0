import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { RCTAdVideoPlayerDetail } from '@/app/host/views';
import { useNav } from '@/app/navigation/ScreenNav';
import type { Feed } from '@/app/records/feed';
import { LightStatusBar } from '@/components/bars/ScreenStatusBar';
import { colors } from '@/components/styles';
import { IconButton, NavBar } from '@/components/uiKit';
import { playerSize } from '../players/hostPlayer';

interface Props {
  feed: Feed;
  pageHeight: number;
  onMore: () => unknown;
}

const MORE_TOP = NavBar.statusBarH + 10;
/** Where the menu finds the dots that it points at. */
export const MORE_MENU_Y = MORE_TOP + 8;

/** Lies over the page, whose own buttons rest while a deletion runs. */
export function VideoBackButton() {
  const nav = useNav();
  return (
    <>
      <LightStatusBar />
      <IconButton
        icon={ChevronLeft}
        label="返回"
        size={26}
        color={colors.white}
        style={[styles.shade, styles.back]}
        onPress={nav.close}
      />
    </>
  );
}

/** The host's player under the more button. It redraws only for a newly loaded post. */
export const VideoBlock = memo(function VideoBlock({ feed, pageHeight, onMore }: Props) {
  const size = playerSize(pageHeight);
  const data = {
    width: size.width,
    // The host expects this height, although the view is laid out at another.
    height: pageHeight - NavBar.statusBarH - 94,
    path: feed.feed_video_url ?? '',
    cover: feed.feed_video_cover_url ?? '',
    feed,
    userId: String(feed.userInfo?.userId ?? ''),
  };
  return (
    <View style={styles.block}>
      <RCTAdVideoPlayerDetail style={size} data={data} />
      <IconButton
        icon={Ellipsis}
        label="更多"
        size={24}
        color={colors.white}
        style={[styles.shade, styles.more]}
        onPress={onMore}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  block: { paddingTop: NavBar.statusBarH },
  shade: {
    position: 'absolute',
    top: MORE_TOP + 2,
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  back: { left: 9, paddingRight: 2 },
  more: { right: 9 },
});
