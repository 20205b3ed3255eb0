import { ScrollView, StyleSheet, View } from 'react-native';
import { pictureHeight } from '@/app/pictureSize';
import type { Feed } from '@/app/records/feed';
import { feedMessageCreateDD } from '@/components/format';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, NetImage, Text } from '@/components/uiKit';
import { placeOf } from '@/features/feed/components/cardBlocks';
import { FeedAuthorHeader } from '@/features/feed/components/FeedAuthorHeader';
import { LabelledExpandableText } from './LabelledExpandableText';
import { ContactSellerButton } from './sellerContact';

interface Props {
  feed: Feed;
  onContact: () => unknown;
}

const PICTURE_WIDTH = windowWidth - 2 * pageMargin2;

/** A second-hand post in full. */
export function SecondHandPost({ feed, onContact }: Props) {
  const { userInfo, content, image_urls: images = [], created, visitCount = 0 } = feed;
  return (
    <ScrollView>
      <View style={styles.block}>
        <FeedAuthorHeader
          canPress
          userInfo={userInfo}
          avatarWidth={38}
          nameMaxWidth={80}
          subNameMaxWidth={150}
          style={styles.author}
        />
        {content ? (
          <LabelledExpandableText numberOfLines={1000}>{content}</LabelledExpandableText>
        ) : (
          <View style={styles.gap} />
        )}
        <Divider inset={pageMargin2} />
        <Text accessibilityRole="header" style={styles.heading}>
          商品详情
        </Text>
        {images.map((url, index) => (
          <NetImage
            key={index}
            source={url}
            style={[styles.picture, { height: pictureHeight(url, PICTURE_WIDTH) }]}
          />
        ))}
        <View style={[commonStyles.row, styles.foot]}>
          <Text
            style={[commonStyles.fill, styles.note]}
          >{`${placeOf(userInfo)}  |  ${feedMessageCreateDD(created)}`}</Text>
          <Text style={styles.note}>{`${visitCount}浏览`}</Text>
        </View>
      </View>
      <ContactSellerButton top={25} onPress={onContact} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 10, marginBottom: 45, paddingTop: 15, backgroundColor: colors.white },
  // Clear of the contact button.
  author: { marginRight: 96 },
  gap: { height: 15 },
  heading: { margin: pageMargin2, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  picture: {
    width: PICTURE_WIDTH,
    marginTop: 3,
    marginHorizontal: pageMargin2,
    backgroundColor: colors.line,
  },
  foot: { gap: 10, padding: pageMargin2 },
  note: { fontSize: 12, color: colors.muted },
});
