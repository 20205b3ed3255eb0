/*
 * Draws one recommended tattooist as a card with a follow button. It keeps no mark of its own: a
 * press hands the row to `onToggle`, and the button changes when a new `data` arrives.
 */
import Check from 'lucide-react-native/icons/check';
import Plus from 'lucide-react-native/icons/plus';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, NameLines, PillButton } from '@/components/uiKit';
import type { RecommendedTattooist } from './recommendFollowApi';

interface Props {
  data: RecommendedTattooist;
  /**
   * Widens the bottom margin from 15 to 100, so that the last card can be scrolled clear of the
   * button floating over the list.
   */
  isLast: boolean;
  /**
   * Gets the whole row, since its `isFollowing` decides whether to follow or unfollow.
   */
  onToggle: (tattooist: RecommendedTattooist) => unknown;
}

const FOLLOW_COLOR = '#ff7700';

/**
 * `memo` compares props by identity, so a changed mark must come in a new `data` object. Changing
 * the old one in place would not show.
 */
export const RecommendFollowItem = memo(function RecommendFollowItem({ data, isLast, onToggle }: Props) {
  const { avatar, nickname, company, isFollowing } = data;

  return (
    <View style={[commonStyles.row, styles.card, isLast && styles.last]}>
      <Avatar source={avatar} diameter={40} />
      <NameLines name={nickname} note={company?.name} />
      <PillButton
        text="关注"
        icon={isFollowing ? Check : Plus}
        height={25}
        color={FOLLOW_COLOR}
        outlined={!isFollowing}
        aria-selected={Boolean(isFollowing)}
        hitSlop={10}
        style={styles.button}
        onPress={() => onToggle(data)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: 20,
    marginBottom: 15,
    padding: 14,
    borderRadius: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
    boxShadow: '0 3px 10px rgba(0, 0, 0, 0.05)',
  },
  last: { marginBottom: 100 },
  button: { width: 65, paddingHorizontal: 7 },
});
