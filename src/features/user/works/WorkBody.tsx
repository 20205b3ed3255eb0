import { StyleSheet, View } from 'react-native';
import { splitTags } from '@/app/lists';
import type { Product } from '@/app/records/product';
import { FollowButton } from '@/components/follow/FollowButton';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Body, Chip, Divider, Grid, PillButton, Text } from '@/components/uiKit';
import { tattooQuotation } from '@/features/feed/actions/enquiry';
import { FeedAuthorHeader } from '@/features/feed/components/FeedAuthorHeader';
import { openWorksByTag } from './openWorksByTag';
import { WorkPictures } from './WorkPictures';

interface Props {
  work: Product;
  showAuthor: boolean;
  onFollowPress: () => unknown;
}

export function WorkBody({ work, showAuthor, onFollowPress }: Props) {
  const { title, description, tag, userInfo: author } = work;
  return (
    <Body>
      <WorkPictures work={work} />
      <View style={styles.block}>
        <Text style={styles.title}>{title}</Text>
        {description ? <Text style={styles.story}>{description}</Text> : null}
      </View>
      <Divider inset={pageMargin2} />
      <View style={styles.block}>
        <Text style={styles.heading}>作品标签</Text>
        <Grid style={styles.chips}>
          {splitTags(tag).map((text, index) => (
            <Chip key={index} text={text} onPress={() => openWorksByTag(author?.userId, text)} />
          ))}
        </Grid>
      </View>
      {showAuthor && (
        <View style={[commonStyles.row, styles.author]}>
          <FeedAuthorHeader canPress userInfo={author} avatarWidth={40} style={commonStyles.fill} />
          <PillButton text="查看报价" outlined height={30} onPress={() => tattooQuotation(author)} />
          <FollowButton followText="+ 关注" isFollowing={!!work.isFollow} onPress={onFollowPress} />
        </View>
      )}
    </Body>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, paddingHorizontal: pageMargin2, paddingVertical: 18 },
  title: { fontSize: 19, fontWeight: 'bold', color: colors.ink },
  story: { fontSize: 14, lineHeight: 23, color: colors.secondary },
  heading: { fontSize: 15, fontWeight: 'bold', color: colors.ink },
  chips: { gap: 10 },
  author: {
    gap: 8,
    paddingRight: pageMargin2,
    paddingVertical: 16,
    borderTopWidth: 8,
    borderTopColor: colors.ground,
  },
});
