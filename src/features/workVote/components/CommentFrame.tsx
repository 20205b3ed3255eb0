/*
 * Lays out one comment as a pressable card with a head row and a body. The avatar and the names
 * are touch targets of their own that open a profile, while a press elsewhere on the card goes to
 * the caller's `onPress`. Callers add their own parts through three slots: after the names, at the
 * end of the head row and under the text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import { feedShowCreateTime } from '@/components/format';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import type { Player, ThreadComment } from '../types';

interface Props {
  comment: ThreadComment;
  /** Follows the names. */
  badge?: ReactNode;
  /** Ends the head row. */
  action?: ReactNode;
  /** Drawn under the text. */
  children?: ReactNode;
  onPress: () => unknown;
}

/**
 * Copes with a missing user: the name is then blank and `openProfile` gets undefined. Two long
 * names on one row shrink and are cut to one line each.
 */
function Name({ user }: { user?: Player }) {
  return (
    <Touchable style={styles.nameBox} onPress={() => openProfile(user?.userId)}>
      <Text numberOfLines={1} style={styles.name}>
        {user?.nickname}
      </Text>
    </Touchable>
  );
}

/** What the comments of the judges' thread and of an exhibition have in common: who, to whom, when and what. */
export function CommentFrame({ comment, badge, action, children, onPress }: Props) {
  // `replyUserInfo` decides the form: with it the row reads as one name, 回复了 and a second name.
  const { userInfo, replyUserInfo, created, content } = comment;
  return (
    <Touchable holdsButtons activeOpacity={0.9} style={styles.card} onPress={onPress}>
      <View style={[commonStyles.row, styles.head]}>
        <Touchable accessibilityLabel="查看主页" onPress={() => openProfile(userInfo?.userId)}>
          <Avatar source={userInfo?.avatar} diameter={42} />
        </Touchable>
        <View style={styles.lines}>
          <View style={[commonStyles.row, styles.names]}>
            <Name user={userInfo} />
            {replyUserInfo && (
              <>
                <Text style={styles.small}>回复了</Text>
                <Name user={replyUserInfo} />
              </>
            )}
            {badge}
          </View>
          <Text style={styles.small}>{feedShowCreateTime(created)}</Text>
        </View>
        {action}
      </View>
      <View style={styles.body}>
        {!!content && <Text style={styles.content}>{content}</Text>}
        {children}
      </View>
    </Touchable>
  );
}

/**
 * The body's left margin of 52 is the avatar's 42 plus the head's gap of 10, which lines the text
 * up with the names. Change the three together.
 */
const styles = StyleSheet.create({
  card: {
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: pageMargin2,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  head: { gap: 10 },
  lines: { flex: 1, gap: 3 },
  names: { gap: 5 },
  nameBox: { flexShrink: 1 },
  name: { fontSize: 14, fontWeight: '600', color: colors.ink },
  small: { fontSize: 12, color: colors.muted },
  body: { alignItems: 'flex-start', gap: 8, marginLeft: 52 },
  content: { alignSelf: 'stretch', fontSize: 14, lineHeight: 22 },
});
