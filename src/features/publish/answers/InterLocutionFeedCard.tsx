/*
 * Adapts the general feed card to a topic's screen by overriding its parts: author row, text
 * style, picture grid and action bar. The feed is read from the inherited `state`, and liking and
 * commenting go through the base class's handlers. The wrapped row at the end is what lists use,
 * since the class itself is not exported.
 */
import { StyleSheet } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { passesLogin } from '@/app/loginGate';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin, pageMargin2 } from '@/components/styles';
import { Grid, Touchable } from '@/components/uiKit';
import { shareFeed } from '@/features/feed/actions/share';
import { FeedActionButton } from '@/features/feed/components/FeedActionButton';
import { FeedAuthorHeader } from '@/features/feed/components/FeedAuthorHeader';
import { FeedCard } from '@/features/feed/components/FeedCard';
import { feedRow } from '@/features/feed/components/feedRow';
import { PictureTile } from '@/features/feed/components/PictureTile';

/**
 * The floor applies before the division, so a side may be fractional: at 375 it is 337 / 3, about
 * 112.33. Three to a row, with two gaps of 4, the tiles leave 30 of the 38 for the sides.
 */
const PICTURE_SIDE = Math.floor(windowWidth - 38) / 3;

/** An answer on its own topic's screen. */
class InterLocutionFeedCard extends FeedCard {
  override _renderHeader() {
    const { userInfo, topped } = this.state.feed;
    return <FeedAuthorHeader canPress userInfo={userInfo} topped={topped} style={styles.author} />;
  }

  /**
   * The extra bottom margin is added just when pictures follow the text. Otherwise the second
   * entry is false, which React Native skips in a style array.
   */
  override contentStyle() {
    return [styles.content, !!this.state.feed.image_urls?.length && styles.abovePictures];
  }

  /**
   * A missing list and an empty one both give null, so the grid's top margin does not remain as a
   * blank strip. The index serves as key, which also copes with the same address occurring twice.
   * The viewer gets the whole list and the tapped index, so it can open at that picture.
   */
  override renderPics() {
    const imageUrls = this.state.feed.image_urls;
    if (!imageUrls?.length) return null;
    return (
      <Grid style={styles.pictures}>
        {imageUrls.map((url, index) => (
          <PictureTile
            key={index}
            url={url}
            index={index}
            width={PICTURE_SIDE}
            height={PICTURE_SIDE}
            style={styles.picture}
            onPress={() => showImageViewer({ imageUrls, index })}
          />
        ))}
      </Grid>
    );
  }

  /**
   * Returning null leaves this part of the card empty, as the card already sits on its topic's own
   * screen.
   */
  override renderQA() {
    return null;
  }

  /**
   * Sharing checks the login here, and `shareFeed` is not called when the check fails. Like and
   * comment pass the inherited handlers directly. Missing counts are shown as 0.
   */
  override _renderBottomView() {
    const { feed } = this.state;
    return (
      // A tap that misses a button must not open the answer.
      <Touchable
        holdsButtons
        activeOpacity={1}
        style={[commonStyles.row, styles.bar]}
        onPress={() => undefined}
      >
        <FeedActionButton kind="share" size={22} onPress={() => passesLogin() && shareFeed(feed)} />
        <FeedActionButton
          kind="like"
          size={22}
          active={feed.liked}
          text={feed.like_count ?? 0}
          textStyle={styles.count}
          onPress={this._like}
        />
        <FeedActionButton
          kind="comment"
          size={22}
          text={feed.comment_count ?? 0}
          textStyle={styles.count}
          onPress={this._comment}
        />
      </Touchable>
    );
  }
}

export const InterLocutionFeedItem = feedRow(InterLocutionFeedCard);

const styles = StyleSheet.create({
  author: { marginTop: 20, marginBottom: 12 },
  content: { marginLeft: 17, marginRight: pageMargin, fontSize: 15, lineHeight: 25, color: '#1a1a1a' },
  abovePictures: { marginBottom: 10 },
  pictures: { columnGap: 4, rowGap: 10, marginTop: 3, marginLeft: pageMargin2 },
  picture: { borderRadius: 4, backgroundColor: '#f0f0f0' },
  count: { marginLeft: 8, fontSize: 12, color: colors.secondary },
  // The buttons are 44 high, which leaves 11 above and below their icons.
  bar: {
    justifyContent: 'space-between',
    marginTop: 9,
    paddingBottom: 1,
    paddingHorizontal: 20,
    borderBottomWidth: 0.5,
    borderColor: '#eaeaea',
  },
});
