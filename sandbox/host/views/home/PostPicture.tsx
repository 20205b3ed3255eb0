/*
 * Draws a post as a tappable card: the first picture at the given size, and over its foot a
 * gradient with the author and any extra content. A post without pictures or without an author
 * still gets its card, as the missing parts are simply passed on as undefined.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Feed } from '@/app/records/feed';
import { colors } from '@/assets/colors';
import { Avatar, NetImage, Touchable } from '@/components/uiKit';

interface Props {
  post: Feed;
  width: number;
  height: number;
  /**
   * Also sets the padding of the foot, at 1 / 2.5 of it: 18 gives 7.2, and 28 gives 11.2.
   */
  avatarSize: number;
  onPress: () => void;
  /** Drawn above the author. */
  children?: ReactNode;
}

/** A post's first picture, with its author over the shaded foot. */
export function PostPicture({ post, width, height, avatarSize, onPress, children }: Props) {
  // Passing children raises the shaded foot from 38% to 55% of the card, so that the added text is
  // also on dark ground.
  return (
    <Touchable activeOpacity={0.85} style={styles.card} onPress={onPress}>
      <NetImage source={post.image_urls?.[0]} style={{ width, height }} />
      <LinearGradient
        colors={['#0000', '#000a', '#000d']}
        style={[styles.foot, { height: children ? '55%' : '38%', padding: avatarSize / 2.5 }]}
      >
        {children}
        <View style={styles.author}>
          <Avatar source={post.userInfo?.avatar} diameter={avatarSize} />
          <Text numberOfLines={1} style={styles.name}>
            {post.userInfo?.nickname}
          </Text>
        </View>
      </LinearGradient>
    </Touchable>
  );
}

/**
 * The card clips the picture and the gradient to its round corners, and its background shows where
 * no picture covers it.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.line },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'flex-end',
    gap: 8,
  },
  author: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flex: 1, fontSize: 11, fontWeight: '500', color: colors.white },
});
