import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import type { PictureSetPicDetail } from '@/app/records/pictureSet';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Avatar, Grid, IconButton, Text, Touchable } from '@/components/uiKit';

type Props = { picture: PictureSetPicDetail };

const MOST_NAMED = 3;
const MOST_SHOWN = 7;
const FACE = 34;

export function PictureLikeUsersRow({ picture }: Props) {
  const likers = picture.like_users ?? [];
  if (likers.length === 0) return null;
  const names = likers.slice(0, MOST_NAMED).map(({ nickname }) => nickname);
  const others = likers.length >= MOST_NAMED ? '等' : '';
  return (
    <View style={styles.box}>
      <Text style={styles.title}>{`${names.join('、')}${others}${picture.like_count ?? 0}人已点赞`}</Text>
      <Grid>
        {likers.slice(0, MOST_SHOWN).map(({ userId, nickname = '', avatar }, index) => (
          <Touchable
            key={index}
            accessibilityLabel={`点赞用户${nickname}`}
            style={styles.face}
            onPress={() => openProfile(userId)}
          >
            <Avatar source={avatar} diameter={FACE} />
          </Touchable>
        ))}
        <IconButton
          icon={Ellipsis}
          label="全部点赞用户"
          size={16}
          color={colors.muted}
          style={styles.more}
          onPress={() => passesLogin() && navigation.push('ImageLikeUserList', picture, true)}
        />
      </Grid>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  title: { fontSize: 13, lineHeight: 19 },
  face: { marginRight: (windowWidth - 64 - (MOST_SHOWN + 1) * FACE) / MOST_SHOWN - 0.5 },
  more: { width: FACE, height: FACE, borderRadius: FACE / 2, backgroundColor: colors.line },
});
