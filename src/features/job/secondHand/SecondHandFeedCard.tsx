/*
 * Draws one post in a second-hand list, from the author down to the linked question, and opens the
 * matching detail screen on a press. The type of the post decides both the body and the
 * destination: paid manuscripts get a note, everything else gets text and pictures through Goods.
 * The blocks for topic and question appear only when the record carries them, and each has its own
 * press target inside the card.
 */
import Hash from 'lucide-react-native/icons/hash';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { FeedType, type Feed } from '@/app/records/feed';
import { colors, pageBgColor, pageMargin2 } from '@/components/styles';
import { PillButton, Touchable } from '@/components/uiKit';
import { openCircle, openFeedByType, openQuestion } from '@/features/feed/actions/open';
import { ManuscriptNote, MentionBlock, PlaceAndTime } from '@/features/feed/components/cardBlocks';
import { FeedAuthorHeader } from '@/features/feed/components/FeedAuthorHeader';
import { LinkBand } from '@/features/feed/components/LinkBand';
import { LabelledExpandableText } from './LabelledExpandableText';
import { SecondHandImageGrid } from './SecondHandImageGrid';

interface Props {
  feed: Feed;
}

/** The type of a record that only points at a portfolio work. */
const WORK = 3;
/** Tells the picture browser which ad to show. */
const AD_FROM_SECOND_HAND = 5;

/**
 * A record of type WORK has to open by productId, because its own _id is that of the record and
 * not of the work. Second-hand posts open by _id, and all other types are left to the general feed
 * opener.
 */
function openDetail(feed: Feed) {
  if (feed.type === WORK) navigation.push('ProductDetail', { _id: feed.productId ?? '' });
  else if (feed.type === FeedType.secondHand) navigation.push('SecondHandDetails', { _id: feed._id });
  else openFeedByType(feed);
}

/**
 * Text and pictures are both optional. A post with pictures only gets a top margin of 10 in place
 * of the one the text block would bring; with text present that margin is not added a second time.
 */
function Goods({ feed: { _id, content, image_urls: images = [] } }: Props) {
  return (
    <View style={!content && images.length > 0 && styles.withoutText}>
      {!!content && (
        <LabelledExpandableText numberOfLines={5} expandTextStyle={styles.toggle}>
          {content}
        </LabelledExpandableText>
      )}
      {images.length > 0 && (
        <SecondHandImageGrid images={images} _id={_id} adTypeFrom={AD_FROM_SECOND_HAND} />
      )}
    </View>
  );
}

/** A second-hand post. It also copes with the other kinds of post, should a list hold any. */
export const SecondHandFeedCard = memo(function SecondHandFeedCard({ feed }: Props) {
  // An answer shows its question only if the type is answer and the question is present, so a
  // stray interLocution on another type of post is ignored.
  const { topic, interLocution: question } = feed;
  // The whole card is pressable, while the topic and the question open their own screens. Only the
  // first of the mentioned users is shown.
  return (
    <Touchable holdsButtons activeOpacity={1} style={styles.card} onPress={() => openDetail(feed)}>
      <FeedAuthorHeader
        canPress
        userInfo={feed.userInfo}
        avatarWidth={36}
        nameMaxWidth={80}
        subNameMaxWidth={150}
        style={styles.author}
      />
      {feed.type === FeedType.paidManuscript ? <ManuscriptNote feed={feed} /> : <Goods feed={feed} />}
      <PlaceAndTime feed={feed} />
      {topic && (
        <PillButton
          text={topic.title ?? ''}
          icon={Hash}
          height={26}
          color={colors.slate}
          style={styles.topic}
          onPress={() => openCircle(topic.topicId)}
        />
      )}
      <MentionBlock user={feed.atUserList?.[0]} avatarSize={31} />
      {feed.type === FeedType.answer && question && (
        <LinkBand
          height={47}
          picture={question.imgUrlList?.[0]}
          pictureSize={33}
          title={`问答：${question.title ?? ''}`}
          onPress={() => openQuestion(question.interLocutionId)}
        />
      )}
    </Touchable>
  );
});

/**
 * The author row gives up 96 on the right, because the contact button is not part of this card and
 * is laid over it from outside.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: pageMargin2, borderBottomWidth: 10, borderBottomColor: pageBgColor },
  // Clear of the contact button that lies over the corner.
  author: { marginRight: 96 },
  withoutText: { marginTop: 10 },
  toggle: { color: colors.accent },
  topic: { alignSelf: 'flex-start', maxWidth: 240, marginTop: 12, marginLeft: pageMargin2 },
});
