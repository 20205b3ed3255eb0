/*
 * Draws one post as a card, from the author row down to the likes and comments. What it draws is
 * not the `data` prop but what `shownFeed` gives for it, looked up again before each draw, so that
 * a like survives redraws and remounts. A like runs from `_like` through `mayLike` and `_sendLike`
 * to `applyAnswer`, and the watcher set at mount redraws the card if its post has changed. A
 * subclass changes the look by overriding the `render...` methods and `contentStyle`, while the
 * handlers and the like logic stay shared.
 */
import { Component, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { oneAtATime } from '@/app/oneAtATime';
import { FeedType, ReviewState, type Feed } from '@/app/records/feed';
import { regionName } from '@/app/regions';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import { EmojiText } from '@/components/emoji/EmojiText';
import { feedShowCreateTime } from '@/components/format';
import { colors, commonStyles, pageMargin, pageMargin2 } from '@/components/styles';
import { FeedUserHeader, P, Text, Touchable } from '@/components/uiKit';
import { mayLike, toggleLike, withLike } from '../actions/like';
import { openFeedByType, openManuscript, openQuestion } from '../actions/open';
import { FeedActionButton } from './FeedActionButton';
import { GridPics } from './GridPics';
import { LinkBand } from './LinkBand';
import { applyAnswer, shownFeed, watchShownFeeds } from './shownFeed';

export interface FeedCardProps {
  /**
   * The object's identity matters, not only its `_id`: another object for the same post shows its
   * own count and drops the like made on the earlier one.
   */
  data: Feed;
  /** Replaces the card's own frame. */
  style?: StyleProp<ViewStyle>;
  /** False keeps the card and its comment button from opening the post. */
  canPress?: boolean;
  /** False keeps the author row from opening the profile. */
  userCanPress?: boolean;
  /** Leaves out the row of place, time, likes and comments. */
  hideExtra?: boolean;
}

interface State {
  /** The given post with the like made on it. */
  feed: Feed;
}

/**
 * `LinkBand` leaves (60 - 40) / 2 = 10 to the left of the picture.
 */
const BAND = { height: 60, pictureSize: 40 };

/** The plain card of a post. Other cards extend it and replace the blocks that differ. */
export class FeedCard extends Component<FeedCardProps, State> {
  /**
   * React wants a state object to exist when `getDerivedStateFromProps` is used. That method
   * replaces this value before the first draw.
   */
  override state: State = { feed: this.props.data };
  private stopWatching?: () => void;

  /**
   * React runs this before each render, also after `forceUpdate`, so nothing else has to set the
   * state.
   */
  static getDerivedStateFromProps({ data }: FeedCardProps): State {
    return { feed: shownFeed(data) };
  }

  override componentDidMount() {
    this.stopWatching = watchShownFeeds(() => {
      // The comparison is by identity, so news about other posts costs this card no redraw.
      // `forceUpdate` is enough because the new post is derived on the way to `render`.
      if (shownFeed(this.props.data) !== this.state.feed) this.forceUpdate();
    });
  }

  override componentWillUnmount() {
    this.stopWatching?.();
  }

  /**
   * Only the two offer types can carry a stamp, and any review state other than these two draws
   * nothing. The stamp is positioned absolutely, so it takes no room from the blocks below.
   */
  renderBadge(): ReactNode {
    const { type, application } = this.state.feed;
    if (type !== FeedType.plainOffer && type !== FeedType.specialOffer) return null;
    if (application === ReviewState.inReview) return <ReviewStamp kind="inReview" style={styles.stamp} />;
    return application === ReviewState.rejected ? <ReviewStamp kind="rejected" style={styles.stamp} /> : null;
  }

  renderPics(): ReactNode {
    const { _id, image_urls } = this.state.feed;
    return image_urls ? <GridPics images={image_urls} _id={_id} /> : null;
  }

  /**
   * Takes the place of the picture grid for a paid manuscript. Only the first picture is shown,
   * and without one the band holds the title alone.
   */
  renderManuscripts(): ReactNode {
    const { image_urls, title } = this.state.feed;
    return (
      <LinkBand
        {...BAND}
        picture={image_urls?.[0]}
        title={title}
        style={styles.manuscript}
        onPress={this._toMSDetail}
      />
    );
  }

  /**
   * Needs both the answer type and the question data. Either one alone draws nothing.
   */
  renderQA(): ReactNode {
    const { type, interLocution } = this.state.feed;
    if (type !== FeedType.answer || !interLocution) return null;
    const { imgUrlList, title } = interLocution;
    return (
      <LinkBand {...BAND} picture={imgUrlList?.[0]} title={title} style={styles.band} onPress={this._toQA} />
    );
  }

  _renderHeader(): ReactNode {
    return <FeedUserHeader userInfo={this.state.feed.userInfo} canPress={this.props.userCanPress ?? true} />;
  }

  /**
   * Applies to ordinary post text only. The fixed manuscript line and the offer title in
   * `renderText` have their own styles.
   */
  contentStyle(): StyleProp<TextStyle> {
    return [styles.text, styles.content];
  }

  _renderCard(): ReactNode {
    const { type, topic } = this.state.feed;
    return (
      <View style={this.props.style ?? styles.card}>
        {this._renderHeader()}
        {this.renderBadge()}
        {this.renderText()}
        {type === FeedType.paidManuscript ? this.renderManuscripts() : this.renderPics()}
        {this.renderQA()}
        {topic?.title ? (
          <Text style={styles.topic}>
            话题 <Text style={styles.topicTitle}>{topic.title}</Text>
          </Text>
        ) : null}
        {!this.props.hideExtra && this.renderExtra()}
        {this._renderBottomView()}
      </View>
    );
  }

  /**
   * A slot at the foot of the card for subclasses. It is drawn inside the touchable, so a plain
   * area of it opens the post too.
   */
  _renderBottomView(): ReactNode {
    return null;
  }

  override render(): ReactNode {
    // Without `canPress` there is no touchable around the card at all, yet the bands and the like
    // button inside it keep their own presses.
    if (!this.canPress) return this._renderCard();
    return (
      <Touchable holdsButtons activeOpacity={1} onPress={this._toDetail}>
        {this._renderCard()}
      </Touchable>
    );
  }

  /**
   * Permission is asked outside `oneAtATime`, so only the request itself is limited to one at a
   * time.
   */
  readonly _like = async () => {
    if (await mayLike()) await this._sendLike();
  };

  readonly _comment = () => {
    if (this.canPress) this._toDetail();
  };

  readonly _toMSDetail = () => openManuscript(this.state.feed._id);

  /**
   * The id is read at the press, from the post as it is shown then.
   */
  readonly _toQA = () => openQuestion(this.state.feed.interLocution?.interLocutionId);

  readonly _toDetail = () => {
    if (passesLogin()) openFeedByType(this.state.feed);
  };

  private get canPress() {
    return this.props.canPress ?? true;
  }

  /**
   * Each card has its own `oneAtATime`, so a slow like on one card does not block another. `sent`
   * is kept from the moment of the press, because `this.props.data` may be a different post when
   * the answer arrives, and `applyAnswer` needs both to tell. `withLike` works on the post handed
   * to it then, not on the one captured here.
   */
  private readonly _sendLike = oneAtATime(() => {
    const { data: sent } = this.props;
    return toggleLike(this.state.feed, (liked) =>
      applyAnswer(sent, this.props.data, (feed) => withLike(feed, liked)),
    );
  });

  private renderText() {
    const { type, title, content } = this.state.feed;
    if (type === FeedType.paidManuscript) return <P style={[styles.content, styles.muted]}>发布了新的手稿</P>;
    if (type === FeedType.specialOffer) return <P style={styles.content}>{title}</P>;
    return content ? <EmojiText textContent={content} textStyles={this.contentStyle()} /> : null;
  }

  /**
   * `||` also passes over a region of 0 or an empty string and falls back to the author's city.
   * Missing counts are shown as 0.
   */
  private renderExtra() {
    const { region, userInfo, created, liked, like_count, comment_count } = this.state.feed;
    return (
      <View style={[commonStyles.row, styles.extra]}>
        <Text numberOfLines={1} style={styles.placeAndTime}>
          {`${regionName(region || userInfo?.city)} · ${feedShowCreateTime(created)}`}
        </Text>
        <FeedActionButton kind="like" size={17} active={liked} text={like_count ?? 0} onPress={this._like} />
        <FeedActionButton kind="comment" size={17} text={comment_count ?? 0} onPress={this._comment} />
      </View>
    );
  }
}

/**
 * `manuscript` sets `marginTop` to 0 to cancel the 10 that `LinkBand` has by default, which `band`
 * keeps.
 */
const styles = StyleSheet.create({
  card: { marginBottom: pageMargin, backgroundColor: colors.white },
  stamp: { position: 'absolute', top: 4, right: pageMargin, zIndex: 1 },
  text: { fontSize: 15, lineHeight: 23, color: colors.ink },
  content: { marginLeft: pageMargin2, marginRight: pageMargin, marginBottom: pageMargin },
  muted: { color: colors.muted },
  band: { marginLeft: pageMargin, marginRight: pageMargin },
  manuscript: { marginTop: 0, marginLeft: pageMargin, marginRight: pageMargin },
  topic: { marginTop: pageMargin, marginHorizontal: pageMargin2, fontSize: 12, color: colors.muted },
  topicTitle: { color: colors.blue },
  extra: { gap: 24, marginHorizontal: pageMargin2 },
  placeAndTime: { flex: 1, fontSize: 12, color: colors.muted },
});
