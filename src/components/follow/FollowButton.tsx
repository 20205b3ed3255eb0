import { StyleSheet } from 'react-native';
import { colors } from '../styles';
import { PillButton } from '../widgets/PillButton';

interface Props {
  isFollowing: boolean;
  /** What the button reads while it offers to follow. */
  followText?: string;
  onPress: () => unknown;
}

export function FollowButton({ isFollowing, followText = '关注', onPress }: Props) {
  return (
    <PillButton
      text={isFollowing ? '已关注' : followText}
      height={30}
      color={colors.accent}
      quiet={isFollowing}
      style={styles.button}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 68 },
});
