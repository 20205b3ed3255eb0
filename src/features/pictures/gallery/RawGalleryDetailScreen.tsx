import { StyleSheet } from 'react-native';
import { AdBanner } from '@/components/ads/AdBanner';
import { pageMargin2 } from '@/components/styles';
import { tattooQuotation } from '@/features/feed/actions/enquiry';
import { FeedAuthorHeader } from '@/features/feed/components/FeedAuthorHeader';
import { FeedTagsView } from '@/features/feed/components/FeedTagsView';
import { AuthorPill } from '@/features/feed/detail/authorRows';
import { RawFeedDetailScreen } from '@/features/feed/detail/RawFeedDetailScreen';

/** A post as the gallery shows it: with its tags, and a way to ask the author for a price. */
export class RawGalleryDetailScreen extends RawFeedDetailScreen {
  override getFrom() {
    return 'gallery';
  }

  override renderAuthor(inBar: boolean) {
    const compact = inBar && { nameMaxWidth: 80, subNameMaxWidth: 100, avatarStyle: styles.flush };
    return <FeedAuthorHeader canPress userInfo={this.state.userInfo} {...compact} />;
  }

  override renderAuthorButtons() {
    return (
      <>
        <AuthorPill text="查看报价" onPress={this._ask} />
        {this.renderFollowButton('关注')}
      </>
    );
  }

  override renderGalleryTags() {
    const { tag, userInfo } = this.state;
    return tag ? <FeedTagsView tags={tag} city={userInfo?.city} style={styles.tags} /> : null;
  }

  override _showAdBannerViewWithLogic() {
    return <AdBanner slot="galleryDetailAdType" />;
  }

  private readonly _ask = () => tattooQuotation(this.state.userInfo);
}

const styles = StyleSheet.create({
  flush: { marginLeft: 0 },
  tags: { marginTop: 10, marginHorizontal: pageMargin2 },
});
