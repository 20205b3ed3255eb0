import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeedType } from '@/app/records/feed';
import { EmojiText } from '@/components/emoji/EmojiText';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';
import {
  CircleChip,
  ManuscriptNote,
  MentionBlock,
  PlaceAndTime,
  QuestionBand,
} from '../components/cardBlocks';
import type { DetailFeed } from './detailFeed';
import { FeedDetailImages } from './FeedDetailImages';
import { HotFeedRow } from './HotFeedRow';
import { LikeUsersRow } from './LikeUsersRow';
import { PostButtons } from './PostButtons';

interface Props {
  feed: DetailFeed;
  author: ReactNode;
  /** Ends the line of place and time. */
  manager: ReactNode;
  tags: ReactNode;
  adBanner: ReactNode;
  onCollect: () => unknown;
  onLike: () => unknown;
}

/** In its own detail, a manuscript's band leads nowhere. */
const stay = () => {};

function Content({ feed }: Pick<Props, 'feed'>) {
  if (feed.type === FeedType.paidManuscript) return <ManuscriptNote feed={feed} onPress={stay} />;
  return (
    <>
      {feed.content ? <EmojiText textContent={feed.content} textStyles={styles.text} /> : null}
      <FeedDetailImages images={feed.image_urls} _id={feed._id} style={styles.pictures} />
    </>
  );
}

/** Everything of a post that stands above its comments. */
export function PostBlocks({ feed, author, manager, tags, adBanner, onCollect, onLike }: Props) {
  const { topic, atUserList, interLocution: question, relativeHotFeedList: hotFeeds, comment_count } = feed;
  return (
    <View>
      {author}
      <Content feed={feed} />
      <View style={[commonStyles.row, styles.placeLine]}>
        <PlaceAndTime feed={feed} style={styles.place} />
        {manager}
      </View>
      {topic.topicId ? <CircleChip topic={topic} /> : null}
      <MentionBlock user={atUserList[0]} avatarSize={31} />
      {question.interLocutionId && question.title ? (
        <QuestionBand question={{ ...question, interLocutionId: String(question.interLocutionId) }} />
      ) : null}
      {tags}
      <PostButtons feed={feed} onCollect={onCollect} onLike={onLike} />
      <Divider thickness={10} color={pageBgColor} />
      <LikeUsersRow feed={feed} />
      <Divider />
      {adBanner}
      {hotFeeds.length > 0 && <Text style={styles.title}>他的热门动态</Text>}
      {hotFeeds.map((hotFeed, index) => (
        <HotFeedRow key={index} feed={hotFeed} />
      ))}
      {comment_count > 0 && <Text style={styles.title}>{`${comment_count}条评论`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { marginHorizontal: pageMargin2, fontSize: 16, lineHeight: 25, color: colors.ink },
  pictures: { marginTop: 8 },
  placeLine: { marginTop: 12 },
  place: { flex: 1, marginTop: 0 },
  title: {
    marginTop: 20,
    marginHorizontal: pageMargin2,
    fontSize: 15,
    fontWeight: 'bold',
    color: colors.ink,
  },
});
