/*
 * Shows one collected work as a card for a grid of two columns: picture, author and number of
 * visits. The card opens the product if the item has one, otherwise the gallery post, while the
 * author's row opens the profile.
 */
import Eye from 'lucide-react-native/icons/eye';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import type { GalleryItem } from '@/app/records/pictureSet';
import { CornerMark } from '@/assets/marks/CornerMark';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, NetImage, Text, Touchable } from '@/components/uiKit';
import { openGalleryPost } from '@/features/feed/actions/open';

interface Props {
  item: GalleryItem;
  /** The place in a grid of two columns. */
  index: number;
}

/**
 * The 28 are the left card's margin of 10, the right card's 8 and 10 left free at the right edge.
 * On a window 375 wide a card is 173.5, and 10 + 173.5 + 8 + 173.5 = 365.
 */
const WIDTH = (windowWidth - 28) / 2;

/**
 * The author's row is a touchable inside the card's own; the inner one takes the press, so the
 * work doesn't open as well. An odd `index` means the right column, with its narrower margin.
 */
export function CollectedWorkCard({ item, index }: Props) {
  const { _id, productId, userInfo, genre } = item;
  const open = () =>
    productId ? navigation.push('ProductDetail', { _id: productId }) : openGalleryPost(_id);
  return (
    <Touchable
      holdsButtons
      activeOpacity={0.85}
      style={[styles.card, index % 2 === 1 && styles.right]}
      onPress={open}
    >
      <NetImage accessibilityLabel="作品图片" source={item.image_urls?.[0]} style={styles.picture} />
      {genre === '0' && <CornerMark kind="original" />}
      <Touchable style={[commonStyles.row, styles.author]} onPress={() => openProfile(userInfo?.userId)}>
        <Avatar source={userInfo?.avatar} diameter={26} />
        <Text numberOfLines={1} style={styles.name}>
          {userInfo?.nickname}
        </Text>
        <Eye size={13} color={colors.muted} />
        <Text style={styles.visits}>{item.visitCount ?? 0}</Text>
      </Touchable>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    marginLeft: 10,
    marginBottom: 8,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  right: { marginLeft: 8 },
  picture: { width: WIDTH, height: 241, backgroundColor: colors.line },
  author: { height: 48, gap: 3, paddingHorizontal: 8 },
  name: { flex: 1, marginLeft: 3, fontSize: 12, color: colors.ink },
  visits: { fontSize: 11, color: colors.muted },
});
