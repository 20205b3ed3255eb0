import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { StyleSheet } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import type { Feed } from '@/app/records/feed';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import { Arrow, Avatar, IconButton, Text, Touchable } from '@/components/uiKit';

interface Props {
  feed: Feed;
}

const MOST_SHOWN = 4;
const FACE = 28;
const OVERLAP = 5;

/** The first likers' faces and the number of all. Only signed-in users may see the whole list. */
export function LikeUsersRow({ feed }: Props) {
  const { like_count: likeCount = 0, like_users: likeUsers = [] } = feed;
  if (likeUsers.length === 0) return null;
  const openList = () => passesLogin() && navigation.push('FeedLikeUserList', feed, true);
  return (
    <Touchable holdsButtons style={[commonStyles.row, styles.row]} onPress={openList}>
      {likeUsers.slice(0, MOST_SHOWN).map((user, index) => (
        <Touchable
          key={index}
          accessibilityLabel={`点赞用户${user.nickname ?? ''}`}
          style={styles.face}
          onPress={() => openProfile(user.userId)}
        >
          <Avatar source={user.avatar} diameter={FACE} style={styles.rim} />
        </Touchable>
      ))}
      {likeUsers.length > MOST_SHOWN && (
        <IconButton
          icon={Ellipsis}
          label="全部点赞用户"
          size={14}
          color={colors.muted}
          style={[styles.face, styles.rim, styles.more]}
          onPress={openList}
        />
      )}
      <Text style={styles.text}>
        已有<Text style={styles.count}> {likeCount} </Text>位用户点赞
      </Text>
      <Arrow />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 54, paddingHorizontal: pageMargin2 },
  face: { marginRight: -OVERLAP },
  rim: { borderWidth: 1.5, borderColor: colors.white },
  more: { width: FACE, height: FACE, borderRadius: FACE / 2, backgroundColor: pageBgColor },
  text: { flex: 1, marginLeft: OVERLAP + 10, fontSize: 13, color: colors.secondary },
  count: { fontWeight: 'bold', color: colors.accent },
});
