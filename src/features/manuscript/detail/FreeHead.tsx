import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import type { Manuscript } from '@/app/records/manuscript';
import type { UserInfo } from '@/app/records/user';
import { dateStrFormat } from '@/components/dateFormat';
import { PREVIEW_LOOK } from '@/components/listing/sizes';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, NetImage, PillButton, Text, Touchable } from '@/components/uiKit';
import { AuthorName, detailStyles, TagRows } from './detailParts';
import { designerBadge } from './detailRules';

interface Props {
  detail: Manuscript;
  viewer: UserInfo;
  onPicturePress: () => unknown;
  onFollow: () => unknown;
}

/** A free design with its author. */
export function FreeHead({ detail, viewer, onPicturePress, onFollow }: Props) {
  const { image_urls, title, content, tag, visitCount, updated, isFollow } = detail;
  const author = detail.userInfo ?? {};
  const badge = author.officialAccount === 1 ? 'officialAccount' : designerBadge(author, viewer);
  const openAll = () =>
    navigation.push('UserManuscriptList', {
      userId: String(author.userId ?? ''),
      nickname: author.nickname ?? '',
    });

  return (
    <>
      <View style={detailStyles.block}>
        {image_urls?.map((url, index) => (
          <Touchable
            key={index}
            accessibilityLabel="下载手稿"
            activeOpacity={0.9}
            style={styles.centred}
            onPress={onPicturePress}
          >
            <NetImage {...PREVIEW_LOOK} source={url} style={styles.picture} />
          </Touchable>
        ))}
        <Text style={detailStyles.title}>{title}</Text>
        <Text style={detailStyles.content}>{content}</Text>
        <TagRows tag={tag} />
        <View style={styles.figures}>
          <Text style={detailStyles.quiet}>{visitCount ? `访问量：${visitCount}` : ''}</Text>
          <Text style={detailStyles.quiet}>{dateStrFormat(updated, 'YYYY-MM-DD')}</Text>
        </View>
      </View>
      <View style={[detailStyles.block, styles.about]}>
        <Text style={styles.heading}>关于作者</Text>
        <Touchable style={[commonStyles.row, styles.gap]} onPress={() => openProfile(author.userId)}>
          <Avatar source={author.avatar} diameter={54} />
          <View style={styles.names}>
            <AuthorName nickname={author.nickname} badge={badge} />
            <Text numberOfLines={1} style={detailStyles.quiet}>
              {author.company?.name}
            </Text>
          </View>
        </Touchable>
        <View style={[commonStyles.row, styles.gap]}>
          <PillButton
            outlined
            text="全部手稿"
            height={36}
            color={colors.ink}
            style={commonStyles.fill}
            onPress={openAll}
          />
          <PillButton
            quiet={!!isFollow}
            text={isFollow ? '已关注' : '关注'}
            height={36}
            style={commonStyles.fill}
            onPress={onFollow}
          />
        </View>
        <Text style={[detailStyles.quiet, styles.notice]}>
          {'*手稿版权归作者所有，下载后仅限本人使用\n禁止将手稿转售他人或转发到其它社交平台'}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
  picture: { width: 300, height: 300 },
  figures: { flexDirection: 'row', justifyContent: 'space-between' },
  about: { marginTop: 10 },
  heading: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  gap: { gap: 12 },
  names: { flex: 1, gap: 4 },
  notice: { textAlign: 'center' },
});
