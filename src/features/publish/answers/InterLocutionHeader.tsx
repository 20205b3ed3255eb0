/*
 * Shows a topic's title, description, author and counts, with a button to follow it. It keeps no
 * state of its own: the look of the button is worked out from `item`, and a press goes to the
 * caller, who must pass the changed topic back for the button to change.
 */
import Check from 'lucide-react-native/icons/check';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import type { InterLocution } from '@/app/records/interLocution';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import { Avatar, Divider, Text, Touchable } from '@/components/uiKit';
import { isFollowed } from './following';
import { QuestionTitle } from './QuestionTitle';

interface Props {
  item?: InterLocution;
  onFollowPress: () => unknown;
}

export function InterLocutionHeader({ item, onFollowPress }: Props) {
  // Nothing is drawn until there is a topic with its author, so the lines below can read both
  // without further checks.
  if (!item?.userInfo) return null;
  const { userId, avatar, nickname } = item.userInfo;
  // This one value picks the icon, its colour, the button's fill and its label, which keeps the
  // four in step.
  const followed = isFollowed(item);
  // The name is capitalised because JSX takes a lower-case tag for a built-in element and not for
  // a variable.
  const Mark = followed ? Check : Plus;
  const color = followed ? colors.muted : colors.white;

  return (
    <View style={styles.header}>
      <QuestionTitle title={item.title} />
      <Text style={styles.desc}>{item.desc}</Text>
      <View style={[commonStyles.row, styles.facts]}>
        <Touchable style={[commonStyles.row, styles.author]} onPress={() => openProfile(userId)}>
          <Avatar source={avatar} diameter={26} />
          <Text numberOfLines={1} style={styles.name}>
            {nickname}
          </Text>
        </Touchable>
        <Text numberOfLines={1} style={styles.count}>{`${item.follower_count ?? 0}关注`}</Text>
        <Text numberOfLines={1} style={styles.count}>{`${item.hot ?? 0}个赞`}</Text>
        <Touchable
          style={[commonStyles.row, styles.follow, followed && styles.followed]}
          onPress={onFollowPress}
        >
          <Mark size={12} strokeWidth={3} color={color} />
          <Text style={[styles.followText, { color }]}>{followed ? '已关注' : '关注话题'}</Text>
        </Touchable>
      </View>
      <Divider thickness={8} color={pageBgColor} />
    </View>
  );
}

/**
 * The automatic right margin of `author` pushes the counts and the button to the right edge. The
 * author shrinks while the counts do not, so a long nickname is cut first. The button's fixed
 * width of 80 keeps the row still when its label changes from four characters to three.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  desc: {
    marginTop: 12,
    marginHorizontal: pageMargin2,
    fontSize: 15,
    lineHeight: 23,
    color: colors.secondary,
  },
  facts: { gap: 9, padding: pageMargin2 },
  author: { flexShrink: 1, gap: 7, marginRight: 'auto' },
  name: { flexShrink: 1, fontSize: 13 },
  count: { flexShrink: 0, fontSize: 12, color: colors.muted },
  follow: {
    justifyContent: 'center',
    gap: 3,
    width: 80,
    height: 29,
    borderRadius: 4,
    backgroundColor: '#ff5d00',
  },
  followed: { backgroundColor: colors.ground },
  followText: { fontSize: 12, fontWeight: '500' },
});
