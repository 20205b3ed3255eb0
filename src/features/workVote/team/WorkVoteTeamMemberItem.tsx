/*
 * Draws one team member with an optional captain badge and up to two buttons. It decides nothing
 * about rights: the parent allows an action by passing its handler, and without one the button is
 * not drawn.
 */
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, PillButton, Text } from '@/components/uiKit';
import type { Player } from '../types';

interface Props {
  member: Player;
  isCaptain: boolean;
  /** Each adds its button. */
  onChange?: () => unknown;
  onQuit?: () => unknown;
}

/**
 * The names take the width that the avatar and the buttons leave. There the nickname is cut to one
 * line and may shrink, so a long one gives way to the badge instead of pushing it out.
 */
export function WorkVoteTeamMemberItem({ member, isCaptain, onChange, onQuit }: Props) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Avatar source={member.avatar} diameter={32} />
      <View style={[commonStyles.row, styles.names]}>
        <Text numberOfLines={1} style={styles.nickname}>
          {member.nickname}
        </Text>
        {isCaptain && <Text style={styles.captain}>队长</Text>}
      </View>
      {onChange && <PillButton outlined text="修改" color={colors.ink} onPress={onChange} />}
      {onQuit && <PillButton outlined text="退出战队" color={colors.ink} onPress={onQuit} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 61,
    gap: 10,
    paddingHorizontal: pageMargin2,
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  names: { flex: 1, gap: 8 },
  nickname: { flexShrink: 1, fontSize: 15 },
  captain: {
    paddingHorizontal: 5,
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: 3,
    fontSize: 10,
    lineHeight: 15,
    color: colors.accent,
  },
});
