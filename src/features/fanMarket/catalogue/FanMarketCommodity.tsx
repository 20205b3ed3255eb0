/*
 * Draws a sticker as a card for a two-column grid, with its marks over the picture and the size
 * note, activity tags and price below. A tap opens the sticker and hands on the type that the card
 * was given.
 */
import { StyleSheet } from 'react-native';
import { windowWidth } from '@/components/metrics';
import { NetImage } from '@/components/uiKit';
import { Price } from '@/features/market/components/Price';
import { ActivityTags } from '@/features/market/components/tags';
import type { CommodityProps } from '@/features/market/goods/commodityCards';
import { GoodsCard, PictureMarks } from '@/features/market/goods/GoodsCard';
import { GoodsNote } from '@/features/market/goods/GoodsRow';
import { openSticker } from './stickerLinks';

/**
 * A window of 375 gives 168.5, for which stickerHeight returns 174.
 */
const WIDTH = (windowWidth - 38) / 2;

/** The height of a sticker's picture at this width. */
export const stickerHeight = (width: number) => Math.trunc((width * 174) / 168);

export function FanMarketCommodity({ data, type }: CommodityProps) {
  // The first of pics is preferred; a missing or empty one falls back to pic.
  const picture = (
    <>
      <NetImage
        source={data.pics?.[0] || data.pic}
        resizeMode="contain"
        quality={3}
        resizeModeValue={0}
        style={styles.picture}
      />
      <PictureMarks data={data} dark />
    </>
  );
  return (
    <GoodsCard title={data.title} width={WIDTH} picture={picture} onPress={() => openSticker(data, type)}>
      <GoodsNote text={data.sizeAndPartTag} />
      <ActivityTags goods={data} />
      <Price amount={data.price} style={styles.price} />
    </GoodsCard>
  );
}

const styles = StyleSheet.create({
  picture: { width: WIDTH, height: stickerHeight(WIDTH) },
  price: { marginTop: 'auto' },
});
