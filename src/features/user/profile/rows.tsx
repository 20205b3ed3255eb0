import { StyleSheet, View } from 'react-native';
import { FeedType, type Feed } from '@/app/records/feed';
import type { PictureSet } from '@/app/records/pictureSet';
import type { Product } from '@/app/records/product';
import { CircleFeedItem } from '@/features/feed/components/CircleFeedItem';
import { JobItem } from '@/features/job/components/JobItem';
import { PictureSetCard } from '@/features/pictures/components/PictureSetCard';
import { ProductCard } from '../works/ProductCard';

export function PostRow({ post, isMine }: { post: Feed; isMine: boolean }) {
  if (post.type === FeedType.jobWish || post.type === FeedType.recruitment) {
    return <JobItem notHideName data={post} showContactBtn={false} />;
  }
  return <CircleFeedItem key={post._id} isUser data={post} hiddenMenu={isMine} />;
}

export function WorksRow({ works, isMine }: { works: Product[]; isMine: boolean }) {
  return (
    <View style={styles.pair}>
      {works.map((work, index) => (
        <ProductCard key={work._id || index} data={work} index={index} isMine={isMine} />
      ))}
    </View>
  );
}

export function PictureSetsRow({ sets }: { sets: PictureSet[] }) {
  return (
    <View style={styles.pair}>
      {sets.map((set, index) => (
        <PictureSetCard key={set._id || index} data={set} index={index} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row' },
});
