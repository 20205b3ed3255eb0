/*
 * Draws one show as a narrow card for a waterfall: its first picture, one line of text, the author
 * and the likes. The picture's height follows from the column width, while the caption below has a
 * fixed height. A tap on the card opens the show, but the author and the heart inside it have
 * handlers of their own. The item drawn and the like handler both come from `useShow`.
 */
import Heart from 'lucide-react-native/icons/heart';
import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import { pictureHeight } from '@/app/pictureSize';
import { PlayMark } from '@/assets/feed/PlayMark';
import { EmojiText } from '@/components/emoji/EmojiText';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, NetImage, Text, Touchable } from '@/components/uiKit';
import { openPlainFeed } from '@/features/feed/actions/open';
import { useShow, type ShowCardProps } from './showCard';

/**
 * A card is as high as its picture plus this. A picture scaled to a height of 240.6 is cut to 240,
 * which makes a card of 300.
 */
export const CAPTION_HEIGHT = 60;

/** A show in a two-column list. One without pictures gets an empty square. */
export function FansShowWaterfallItem({ item: given, imageWidth }: ShowCardProps) {
  const { item, like } = useShow(given);
  const { userInfo, liked } = item;
  // Just the first picture is used. It is undefined for a show without pictures, and
  // `pictureHeight` is still called to give the tile a height.
  const picture = item.image_urls?.[0];
  const size = { width: imageWidth, height: Math.trunc(pictureHeight(picture, imageWidth)) };
  // Used for the outline in both states, but as a fill only once the show is liked.
  const likeColor = liked ? colors.accent : colors.muted;

  return (
    <Touchable holdsButtons activeOpacity={0.9} style={styles.card} onPress={() => openPlainFeed(item)}>
      <View style={[commonStyles.center, styles.picture]}>
        <NetImage source={picture} style={size} />
        {!!item.feed_video_url && <PlayMark size={40} style={styles.play} />}
      </View>
      <View style={styles.caption}>
        <EmojiText numberOfLines={1} textContent={item.content} textStyles={styles.content} />
        <View style={commonStyles.row}>
          <Touchable style={[commonStyles.row, styles.author]} onPress={() => openProfile(userInfo?.userId)}>
            <Avatar source={userInfo?.avatar} diameter={20} />
            <Text numberOfLines={1} style={[styles.small, styles.name]}>
              {userInfo?.nickname}
            </Text>
          </Touchable>
          <Touchable
            accessibilityLabel={liked ? '取消点赞' : '点赞'}
            hitSlop={8}
            style={[commonStyles.row, styles.like]}
            onPress={like}
          >
            <Heart size={14} color={likeColor} fill={liked ? likeColor : 'none'} />
            <Text style={styles.small}>{item.like_count ?? 0}</Text>
          </Touchable>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The caption's 60 less its padding of 5 and 8 leaves 47. The text line takes 23 and the avatar
 * row 20, so 4 remain between them, and larger fonts or avatars need a larger `CAPTION_HEIGHT`.
 * The play mark has no offsets, because its centring parent places it.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.white },
  picture: { backgroundColor: colors.mist },
  play: { position: 'absolute' },
  caption: {
    height: CAPTION_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    paddingTop: 5,
    paddingBottom: 8,
  },
  content: { minHeight: 23, fontSize: 13, lineHeight: 23, color: colors.ink },
  author: { flexShrink: 1, gap: 5, marginRight: 'auto' },
  name: { flexShrink: 1 },
  small: { fontSize: 11, color: colors.muted },
  like: { gap: 3, marginLeft: 8 },
});
