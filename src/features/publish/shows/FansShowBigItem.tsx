/*
 * Draws one show as a large card of fixed height, with a picture area on top and the author strip
 * below it. The card passes the given item through `useShow` and draws from the item that comes
 * back, along with the handler for the like button. Pictures, play mark, author strip and comment
 * pill all share one `open` handler, while the heart has its own. Everything but the pictures is
 * placed absolutely, so the offsets in the styles depend on the picture height and the card height
 * and must change together with them.
 */
import Heart from 'lucide-react-native/icons/heart';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayMark } from '@/assets/feed/PlayMark';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Carousel } from '@/components/tabs/Carousel';
import { Text, Touchable } from '@/components/uiKit';
import { likeText } from '@/features/feed/actions/like';
import { openPlainFeed } from '@/features/feed/actions/open';
import { FeedAuthorHeader } from '@/features/feed/components/FeedAuthorHeader';
import { PictureTile } from '@/features/feed/components/PictureTile';
import { useShow, type ShowCardProps } from './showCard';

/**
 * Leaves 10 points free on both sides of a centred card: a window 390 wide gives a card of 370.
 * `gap` is the space between two cards in a list.
 */
export const BIG_CARD = { width: Math.floor(windowWidth - 20), gap: 13 };

/**
 * Fixed, whatever the shape of the picture. The `top` values of the pills, the author strip and
 * the like button are counted from it by hand.
 */
const PICTURE_HEIGHT = 444;
const MARK_SIZE = 55;

/**
 * The pager of one show. `page` counts from 0 and moves with the carousel, so the pill reads 1/3
 * at the first of three pictures. The caller must not pass an empty list, which would read 1/0.
 */
function Pictures({ urls, width, onPress }: { urls: string[]; width: number; onPress: () => unknown }) {
  const [page, setPage] = useState(0);
  // Index keys are enough because the order within one show is fixed while it is displayed, and a
  // picture that occurs twice causes no key clash.
  const tiles = urls.map((url, index) => (
    <PictureTile
      key={index}
      url={url}
      index={index}
      width={width}
      height={PICTURE_HEIGHT}
      style={styles.picture}
      onPress={onPress}
    />
  ));
  // A single picture is drawn without a carousel, so `page` stays 0 and the pill reads 1/1.
  return (
    <>
      {urls.length === 1 ? (
        tiles
      ) : (
        <Carousel width={width} height={PICTURE_HEIGHT} onIndexChange={setPage}>
          {tiles}
        </Carousel>
      )}
      <View style={[commonStyles.center, styles.pill, styles.pagePill]}>
        <Text style={styles.pillText}>{`${page + 1}/${urls.length}`}</Text>
      </View>
    </>
  );
}

/** A show in a one-column list. */
export function FansShowBigItem({ item: given, imageWidth }: ShowCardProps) {
  const { item, like } = useShow(given);
  const { _id, image_urls, liked, comment_count } = item;
  const open = () => openPlainFeed(item);

  // The key on `Pictures` remounts it when the card is given another show, so the page count
  // starts at the first picture again.
  return (
    <View style={[styles.card, { width: imageWidth }]}>
      {!!image_urls?.length && <Pictures key={_id} urls={image_urls} width={imageWidth} onPress={open} />}
      {!!item.feed_video_url && (
        <Touchable style={styles.play} onPress={open}>
          <PlayMark size={MARK_SIZE} />
        </Touchable>
      )}
      <Touchable holdsButtons activeOpacity={1} style={styles.author} onPress={open}>
        <FeedAuthorHeader canPress userInfo={item.userInfo} />
      </Touchable>
      <Touchable style={[commonStyles.row, styles.pill, styles.commentPill]} onPress={open}>
        <MessageCircle size={12} color={colors.white} />
        <Text style={styles.pillText}>{comment_count ? `${comment_count}条评论` : '暂无评论'}</Text>
      </Touchable>
      <Touchable
        accessibilityLabel={liked ? '取消点赞' : '点赞'}
        activeOpacity={0.85}
        style={styles.likeKey}
        onPress={like}
      >
        <View style={[commonStyles.center, styles.likeMark]}>
          <Heart size={26} strokeWidth={1.8} color={colors.accent} fill={liked ? colors.accent : 'none'} />
        </View>
        <Text style={styles.likeText}>{likeText(item)}</Text>
      </Touchable>
    </View>
  );
}

/**
 * The picture ends at 444. The pills span 412 to 434, 10 above that edge, and the like mark spans
 * 416 to 471, so it straddles the edge. The author strip fills 464 to 520, and its right padding
 * of 80 keeps it clear of the like button.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    height: 520,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  picture: { backgroundColor: colors.mist },
  play: { position: 'absolute', top: (PICTURE_HEIGHT - MARK_SIZE) / 2, alignSelf: 'center' },
  author: { position: 'absolute', top: 464, left: 0, right: 0, bottom: 0, paddingRight: 80 },
  pill: {
    position: 'absolute',
    top: 412,
    height: 22,
    borderRadius: 11,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  pagePill: { left: 13, width: 42 },
  commentPill: { left: 62, gap: 4, paddingHorizontal: 10 },
  pillText: { fontSize: 11, color: colors.white },
  likeKey: { position: 'absolute', top: 416, right: 15, alignItems: 'center', gap: 8 },
  likeMark: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    borderRadius: MARK_SIZE / 2,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(25, 26, 31, 0.2)',
  },
  likeText: { fontSize: 12, color: colors.secondary },
});
