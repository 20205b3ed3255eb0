import { StyleSheet, View } from 'react-native';
import { commonStyles } from '@/components/styles';
import { FeedActionButton } from '../components/FeedActionButton';
import type { DetailFeed } from './detailFeed';

interface Props {
  feed: DetailFeed;
  onCollect: () => unknown;
  onLike: () => unknown;
}

export function PostButtons({ feed, onCollect, onLike }: Props) {
  const { visitCount, isFavorite, liked, like_count, comment_count } = feed;
  return (
    <View style={[commonStyles.row, styles.row]}>
      <FeedActionButton kind="visits" text={visitCount || ''} style={styles.cell} />
      <FeedActionButton
        kind="collect"
        active={isFavorite}
        text={isFavorite ? '已收藏' : '收藏'}
        style={styles.cell}
        onPress={onCollect}
      />
      <FeedActionButton
        kind="like"
        active={liked}
        text={like_count || ''}
        style={styles.cell}
        onPress={onLike}
      />
      <FeedActionButton kind="comment" text={comment_count} style={styles.cell} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 8, marginBottom: 2 },
  cell: { flex: 1, justifyContent: 'center' },
});
