/*
 * Lays out the row of actions under a post and the divider that ends the card. It holds no state:
 * counts and active marks come from `feed`, and presses go to the callbacks, so a like shows only
 * once the parent passes a changed post. `bottomStyle` chooses between two layouts, buttons pushed
 * to the right or set side by side.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Feed } from '@/app/records/feed';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider } from '@/components/uiKit';
import { FeedActionButton } from './FeedActionButton';

/**
 * Even an empty object switches the bar to the side-by-side layout, since only its presence is
 * tested.
 */
export interface BarStyles {
  container?: StyleProp<ViewStyle>;
  bottomButton?: StyleProp<ViewStyle>;
}

interface Props {
  feed: Feed;
  /** Shows the visits in place of the share button. */
  showCount?: boolean;
  /** Sets the buttons side by side, above a hairline. */
  bottomStyle?: BarStyles;
  /** For a card that more follows under. */
  noDivider?: boolean;
  /**
   * Not used while `showCount` is set, as the share button is then not drawn.
   */
  onShare?: () => unknown;
  onCollect: () => unknown;
  onLike: () => unknown;
  onComment?: () => unknown;
}

export function CircleCardBar({
  feed,
  showCount,
  bottomStyle,
  noDivider,
  onShare,
  onCollect,
  onLike,
  onComment,
}: Props) {
  // The given margin counts only with `bottomStyle`, where it comes last and so overrides one in
  // `bottomButton`. The collect button then gets 20, or 0 once collected, when its label is one
  // character longer. Otherwise every button keeps the 22 of `styles.button`.
  const spaced = (marginLeft: number) =>
    bottomStyle ? [bottomStyle.bottomButton, { marginLeft }] : styles.button;
  // A count of 0 becomes an empty text, so the icon stands alone instead of beside a zero.
  return (
    <>
      <View style={[commonStyles.row, styles.bar, bottomStyle?.container]}>
        {showCount ? (
          <FeedActionButton kind="visits" text={feed.visitCount || ''} style={bottomStyle?.bottomButton} />
        ) : (
          <FeedActionButton
            kind="share"
            style={[styles.share, bottomStyle?.bottomButton]}
            onPress={onShare}
          />
        )}
        {!bottomStyle && <View style={commonStyles.fill} />}
        <FeedActionButton
          kind="collect"
          active={feed.isFavorite}
          text={feed.isFavorite ? ' 已收藏' : ' 收藏'}
          style={spaced(feed.isFavorite ? 0 : 20)}
          onPress={onCollect}
        />
        <FeedActionButton
          kind="like"
          active={feed.liked}
          text={feed.like_count || ''}
          style={spaced(40)}
          onPress={onLike}
        />
        <FeedActionButton
          kind="comment"
          text={feed.comment_count || ''}
          style={spaced(20)}
          onPress={onComment}
        />
      </View>
      {!noDivider &&
        (bottomStyle ? <Divider color="#ededed" /> : <Divider color={colors.band} thickness={10} />)}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { marginVertical: 2, marginLeft: pageMargin2, marginRight: pageMargin2 },
  share: { minWidth: 40 },
  // Wide enough for a count, so that a first like moves nothing.
  button: { minWidth: 40, marginLeft: 22 },
});
