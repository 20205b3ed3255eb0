/*
 * Draws one hot post as a compact row with a picture, a line of text, its views and likes, and a
 * flame in the corner. Everything comes from the `feed` prop, and a tap hands that same record to
 * `openPlainFeed`. The row is memoized, so it redraws for another record object but not when a
 * field of the same one is changed in place.
 */
import Flame from 'lucide-react-native/icons/flame';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Feed } from '@/app/records/feed';
import { AppIcon } from '@/assets/brand/AppIcon';
import { EmojiText } from '@/components/emoji/EmojiText';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Divider, NetImage, Text, Touchable } from '@/components/uiKit';
import { openPlainFeed } from '../actions/open';

interface Props {
  feed: Feed;
}

/**
 * Picture and app icon share this size, so the text starts at the same place in rows with and
 * without a picture.
 */
const PICTURE = 48;

/** One of the author's hot posts. */
export const HotFeedRow = memo(function HotFeedRow({ feed }: Props) {
  // A missing or empty list gives undefined here, and the app icon is drawn instead.
  const picture = feed.image_urls?.[0];
  const open = () => openPlainFeed(feed);
  // A post without counts reads 0浏览 and 0个赞.
  return (
    <Touchable style={[commonStyles.row, styles.row]} onPress={open}>
      {picture ? <NetImage source={picture} style={styles.picture} /> : <AppIcon size={PICTURE} />}
      <View style={styles.middle}>
        <EmojiText textContent={feed.content} numberOfLines={1} textStyles={styles.text} />
        <View style={commonStyles.row}>
          <Text style={styles.count}>{`${feed.visitCount ?? 0}浏览`}</Text>
          <Divider vertical inset={4} thickness={1} color={colors.mist} style={styles.divider} />
          <Text style={styles.count}>{`${feed.like_count ?? 0}个赞`}</Text>
        </View>
      </View>
      <Arrow />
      <View role="img" accessibilityLabel="热门" style={[commonStyles.center, styles.mark]}>
        <Flame size={10} color={colors.white} fill={colors.white} />
      </View>
    </Touchable>
  );
});

/**
 * `mark` is positioned absolutely, so it takes no room from the picture and text beside it. Its
 * top left radius repeats the 8 of `row`; change them together, or the red corner will no longer
 * follow the edge of the card.
 */
const styles = StyleSheet.create({
  row: {
    marginTop: 10,
    marginHorizontal: pageMargin2,
    padding: 10,
    borderRadius: 8,
    backgroundColor: colors.ground,
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: 6 },
  middle: { flex: 1, marginHorizontal: 10 },
  text: { fontSize: 14, lineHeight: 23, color: colors.ink },
  count: { fontSize: 11, lineHeight: 18, color: colors.muted },
  divider: { marginHorizontal: 8 },
  mark: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 20,
    height: 16,
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: colors.red,
  },
});
