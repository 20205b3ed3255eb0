/*
 * Draws the follow button in its two states and leaves the following itself to the caller.
 */
import { StyleSheet } from 'react-native';
import { colors, pageBgColor } from '@/components/styles';
import { TextButton } from '@/components/uiKit';

interface Props {
  /**
   * The button keeps no state, so its text changes only when the parent passes a new value.
   */
  isFollowing: boolean;
  /** What the button reads while it offers to follow. */
  followText?: string;
  onPress: () => unknown;
}

export function FollowButton({ isFollowing, followText = '关注', onPress }: Props) {
  return (
    <TextButton
      text={isFollowing ? '已关注' : followText}
      style={[styles.button, isFollowing && styles.following]}
      onPress={onPress}
    />
  );
}

/**
 * `following` comes later in the style array and so overrides weight and colours, while the shared
 * size keeps a row from shifting as the text changes.
 */
const styles = StyleSheet.create({
  button: {
    width: 68,
    height: 30,
    borderRadius: 15,
    fontSize: 13,
    fontWeight: 'bold',
    color: colors.white,
    backgroundColor: colors.accent,
  },
  following: { fontWeight: 'normal', color: colors.accent, backgroundColor: pageBgColor },
});
