/*
 * Draws one feed entry for a user: the header, then a strip of product tiles, then a closing
 * divider. The products come with the data, so nothing is fetched and no state is kept here. A
 * user whose product list is missing or empty gets the header and the divider alone, with no
 * padded gap where the strip would be.
 */
import { StyleSheet, View } from 'react-native';
import type { Product } from '@/app/records/product';
import type { UserInfo } from '@/app/records/user';
import { colors, pageMargin } from '../styles';
import { Divider } from '../widgets/Divider';
import { NetImage } from '../widgets/NetImage';
import { Strip } from '../widgets/Strip';
import { Text } from '../widgets/Text';
import { FeedUserHeader } from './FeedUserHeader';

interface Props {
  data: { userInfo?: UserInfo; products?: Product[] };
}

/**
 * Shared by the tile and its picture, so the one-line texts are cut at the picture's edge; change
 * both through this constant.
 */
const TILE_WIDTH = 200;

/** @public */
export function TattooerCard({ data: { userInfo, products = [] } }: Props) {
  return (
    <View style={styles.card}>
      <FeedUserHeader userInfo={userInfo} />
      {products.length > 0 && (
        <Strip contentContainerStyle={styles.strip}>
          {products.map(({ images, title, description }, index) => (
            <View key={index} style={styles.tile}>
              <NetImage source={images?.[0]} style={styles.picture} />
              <Text numberOfLines={1}>{title}</Text>
              <Text numberOfLines={1} style={styles.description}>
                {description}
              </Text>
            </View>
          ))}
        </Strip>
      )}
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white },
  strip: { gap: pageMargin, padding: pageMargin, paddingTop: 0 },
  tile: { width: TILE_WIDTH, gap: 5 },
  picture: { width: TILE_WIDTH, height: 140, borderRadius: 5 },
  description: { fontSize: 12, color: colors.muted },
});
