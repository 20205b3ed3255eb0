/*
 * Draws a post as a card that opens its detail page when tapped. `useShownFeed` turns the given
 * post into the one to draw and supplies the handlers for liking and collecting, which go to the
 * action bar. The menu takes another way: its button fires an event named after the listing page
 * and hands over `setCollected`. Optional blocks appear according to the post's data and the
 * caller's flags.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { FeedType, type Feed } from '@/app/records/feed';
import { colors, pageMargin2 } from '@/components/styles';
import { Touchable } from '@/components/uiKit';
import { openFeed } from '../actions/open';
import { shareFeed } from '../actions/share';
import type { FeedMenuEvent } from '../menus/menuTypes';
import { CircleChip, MentionBlock, PlaceAndTime, QuestionBand } from './cardBlocks';
import { CardMenuButton } from './CardMenuButton';
import { CircleCardBar, type BarStyles } from './CircleCardBar';
import { FeedAuthorHeader } from './FeedAuthorHeader';
import { FeedTagsView } from './FeedTagsView';
import { HotCommentView } from './HotCommentView';
import type { GridLengths } from './pictureLayouts';
import { PostBody } from './PostBody';
import { useShownFeed } from './useShownFeed';

export interface CircleCardStyles {
  /** Of the box around the text, which keeps its own side margins. */
  contentStyle?: StyleProp<ViewStyle>;
  imagesStyle?: GridLengths;
  cityAndTimeStyle?: StyleProp<ViewStyle>;
  topicStyle?: StyleProp<ViewStyle>;
  atUserStyle?: StyleProp<ViewStyle>;
  interLocutionStyle?: StyleProp<ViewStyle>;
  interLocutionTitleStyle?: StyleProp<TextStyle>;
  /**
   * Besides styling the bar, it changes the bar's layout and its divider.
   */
  bottomStyle?: BarStyles;
}

/** The kind of page that lists the card, and so answers its menu button. */
interface PageFlags {
  isTopic?: boolean;
  isHome?: boolean;
  isUser?: boolean;
  isFound?: boolean;
}

export interface CircleFeedCardProps extends PageFlags {
  feed: Feed;
  /**
   * Shown unless false. The menu button does not depend on it.
   */
  showUserHeader?: boolean;
  /** Replaces the card's own ground and top spacing. */
  containerStyle?: StyleProp<ViewStyle>;
  extraStyle?: CircleCardStyles;
  /** The smaller, indented video of the following updates. */
  isFocusView?: boolean;
  /** Shows the visits in place of the share button. */
  showCount?: boolean;
  /**
   * Tags still need a `feed.tag` to appear.
   */
  showTags?: boolean;
  /**
   * Also gives the header back the 44 points kept free for the button.
   */
  hiddenMenu?: boolean;
  /** Ends the author's name row. */
  renderExtraView?: () => ReactNode;
  /** False makes the comment button do nothing. */
  canPress?: boolean;
}

/** Tells the picture browser where it was opened from. */
const FROM_COMMUNITY_LIST = 1;

/**
 * The order settles which flag wins when several are set: `isTopic` with `isHome` gives the topic
 * event. With none set, the general event is used.
 */
function menuEventOf({ isTopic, isHome, isUser, isFound }: PageFlags): FeedMenuEvent {
  if (isTopic) return 'TopicFeedMenuDialogNotice';
  if (isHome) return 'HomeFeedMenuDialogNotice';
  if (isUser) return 'UserFeedMenuDialogNotice';
  return isFound ? 'FoundFeedMenuDialogNotice' : 'FeedMenuDialogNotice';
}

/** A post in the community's lists. */
export function CircleFeedCard(props: CircleFeedCardProps) {
  // `containerStyle` is replaced, not merged, so a caller that passes one loses both the white
  // ground and the top padding of 15.
  const { showUserHeader = true, canPress = true, containerStyle = styles.card, extraStyle } = props;
  // Everything below must use this `feed` and not `props.feed`, or parts of the card could
  // disagree about the same post.
  const { feed, like, collect, setCollected } = useShownFeed(props.feed);
  // Shared by the card, the body and the comment button. `canPress` takes it only from the last,
  // so a tap elsewhere on the card still opens the post.
  const toDetail = () => openFeed(feed);

  // Sharing goes ahead only if `passesLogin()` returns true. The menu button comes last so that it
  // is drawn over the header.
  return (
    <Touchable holdsButtons activeOpacity={1} style={containerStyle} onPress={toDetail}>
      {showUserHeader && (
        <FeedAuthorHeader
          canPress
          showCity
          userInfo={feed.userInfo}
          topped={feed.topped}
          avatarWidth={38}
          renderExtraView={props.renderExtraView}
          style={!props.hiddenMenu && styles.besideMenu}
        />
      )}
      <PostBody
        feed={feed}
        from={FROM_COMMUNITY_LIST}
        contentStyle={extraStyle?.contentStyle}
        imagesStyle={extraStyle?.imagesStyle}
        isFocusView={props.isFocusView}
        toDetail={toDetail}
      />
      <PlaceAndTime feed={feed} style={extraStyle?.cityAndTimeStyle} />
      <CircleChip topic={feed.topic} style={extraStyle?.topicStyle} />
      <MentionBlock user={feed.atUserList?.[0]} style={extraStyle?.atUserStyle} />
      {feed.type === FeedType.answer && (
        <QuestionBand
          question={feed.interLocution}
          style={extraStyle?.interLocutionStyle}
          titleStyle={extraStyle?.interLocutionTitleStyle}
        />
      )}
      {props.showTags && feed.tag ? <FeedTagsView tags={feed.tag} style={styles.tags} /> : null}
      {feed.recommendComment ? <HotCommentView data={feed.recommendComment} feed={feed} /> : null}
      <CircleCardBar
        feed={feed}
        showCount={props.showCount}
        bottomStyle={extraStyle?.bottomStyle}
        onShare={() => passesLogin() && shareFeed(feed)}
        onCollect={collect}
        onLike={like}
        onComment={canPress ? toDetail : undefined}
      />
      {!props.hiddenMenu && <CardMenuButton event={menuEventOf(props)} feed={feed} collect={setCollected} />}
    </Touchable>
  );
}

/**
 * `besideMenu` matches the menu button, which is 41 wide and stands 3 from the edge: 41 + 3 = 44.
 * Change them together, or a long name row may run under the button.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 15, backgroundColor: colors.white },
  besideMenu: { marginRight: 44 },
  tags: { marginTop: 7, marginHorizontal: pageMargin2 },
});
