import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import { pictureHeight } from '@/app/pictureSize';
import type { PictureSet, PictureSetPicDetail, PictureSource } from '@/app/records/pictureSet';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Avatar, NameLines, NetImage, Text, Touchable } from '@/components/uiKit';
import { openGalleryPost } from '@/features/feed/actions/open';
import { PictureLikeUsersRow } from './PictureLikeUsersRow';

type Props = { picture: PictureSetPicDetail; onPicturePress: () => unknown };

const WIDTH = windowWidth - 24;
const MAX_HEIGHT = 450;

const openWork = (_id: string) => navigation.push('ProductDetail', { _id });

/** The picture with its source, its likers and the set that keeps it. */
export function PictureSummary({ picture, onPicturePress }: Props) {
  const { image_url, feed, product, pictureSet, relativeSetCount } = picture;
  const height = Math.min(Math.trunc(pictureHeight(image_url, WIDTH)), MAX_HEIGHT);
  return (
    <View style={styles.summary}>
      <Touchable accessibilityLabel="查看大图" activeOpacity={0.9} onPress={onPicturePress}>
        <NetImage source={image_url} style={[styles.picture, { height }]} />
      </Touchable>
      {feed && <SourceLine source={feed} place="发表于 圈子动态" onOpen={openGalleryPost} />}
      {!feed && product && <SourceLine source={product} place="发表于 作品集" onOpen={openWork} />}
      <PictureLikeUsersRow picture={picture} />
      {pictureSet && <KeepingSet set={pictureSet} />}
      {relativeSetCount !== 0 && (
        <View style={[commonStyles.row, styles.heading]}>
          <Text style={styles.headingText}>此图已被收藏到以下图集</Text>
          <Text style={styles.quiet}>{relativeSetCount}</Text>
        </View>
      )}
    </View>
  );
}

type SourceLineProps = { source: PictureSource; place: string; onOpen: (_id: string) => unknown };

function SourceLine({ source: { _id, userInfo, updated }, place, onOpen }: SourceLineProps) {
  const date = updated?.slice(0, 10).replace(/-/g, '.') ?? '';
  return (
    <Touchable accessibilityRole="link" style={styles.source} onPress={() => onOpen(_id)}>
      <Text style={styles.quiet}>图片来源：</Text>
      <Text style={[styles.quiet, styles.link]}>{`${userInfo?.nickname ?? ''}于${date}${place}`}</Text>
    </Touchable>
  );
}

function KeepingSet({ set: { ownerInfo, title = '' } }: { set: PictureSet }) {
  return (
    <Touchable style={[commonStyles.row, styles.keeper]} onPress={() => openProfile(ownerInfo?.userId)}>
      <Avatar source={ownerInfo?.avatar} diameter={36} />
      <NameLines name={ownerInfo?.nickname} note={`收藏到图集：${title}`} />
      <Arrow />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 12, paddingHorizontal: 12, paddingTop: 4 },
  picture: { width: WIDTH, borderRadius: 6, backgroundColor: colors.ground },
  source: { flexDirection: 'row' },
  quiet: { fontSize: 12, lineHeight: 20, color: colors.muted },
  link: { flex: 1, color: colors.secondary, textDecorationLine: 'underline' },
  keeper: { gap: 10, padding: 14, borderRadius: 6, backgroundColor: colors.ground },
  heading: { marginTop: 10, marginBottom: 4 },
  headingText: { flex: 1, fontSize: 15, fontWeight: 'bold', color: colors.ink },
});
