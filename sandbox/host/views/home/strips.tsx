/*
 * Draws two sideways strips of the home page, one of fan posts and one of special offers. Both
 * parse the same kind of JSON record, take their own list out of it and fill a shared scrolling
 * frame, and a tap opens a host page. A list that is missing or not an array leaves the strip
 * empty but in place.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { HostViewProps } from '@/app/host/views';
import { colors } from '@/assets/colors';
import { OfferLabel } from '@/assets/home/OfferLabel';
import { EmojiText } from '@/components/emoji/EmojiText';
import { windowWidth } from '@/components/metrics';
import { NetImage, Touchable } from '@/components/uiKit';
import type { HomeViewProps } from '@/features/home/page/hostViews';
import { listOf, useHomeRecord, useHostPages } from './homeRecord';
import { PostPicture } from './PostPicture';

/**
 * The caller's `style` sizes the outer view, while the gaps and side padding belong to the
 * scrolled content, so the cards can run to the very edge. `scrollsToTop` is off because iOS
 * answers a tap on the status bar only if a single scroll view on the screen has it on.
 */
function Strip({ style, children }: HostViewProps & { children: ReactNode }) {
  return (
    <View style={style}>
      <ScrollView
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {children}
      </ScrollView>
    </View>
  );
}

export function HomeFanShows({ data, style }: HomeViewProps) {
  const { fanShowFeeds } = useHomeRecord(data);
  const { show } = useHostPages();
  // A card leaves part of the next one in sight, which shows that the strip scrolls. In a window
  // of 375 it is 255 wide; with 12 of padding and a gap of 10, the second starts at 277. The tap
  // hands over the whole post, not just its id.
  return (
    <Strip style={style}>
      {listOf(fanShowFeeds).map((post, index) => (
        <PostPicture
          key={index}
          post={post}
          width={windowWidth * 0.68}
          height={windowWidth - 30}
          avatarSize={28}
          onPress={() => show('CycleDetail', post)}
        >
          <EmojiText numberOfLines={2} textContent={post.content} textStyles={styles.caption} />
        </PostPicture>
      ))}
    </Strip>
  );
}

/**
 * Unlike the fan posts, an offer passes on its `_id` alone.
 */
export function HomeOffers({ data, style }: HomeViewProps) {
  const { specialTattoo } = useHomeRecord(data);
  const { show } = useHostPages();
  // `cost` is turned into a boolean before the `&&`: a plain 0 would be drawn as a bare number
  // outside a `Text`, which React Native does not allow. Without a cost, the price stands alone.
  return (
    <Strip style={style}>
      {listOf(specialTattoo?.list).map(
        ({ _id, image_urls, specialType, title, companyInfo, price, cost }, index) => (
          <Touchable
            key={index}
            activeOpacity={0.85}
            style={styles.offer}
            onPress={() => show('SalesDetail', { _id })}
          >
            <NetImage source={image_urls?.[0]} style={styles.picture} />
            <View style={styles.kind}>
              <OfferLabel specialType={specialType} />
            </View>
            <View style={styles.facts}>
              <Text numberOfLines={1} style={styles.title}>
                {title}
              </Text>
              <Text style={styles.small}>{companyInfo?.name}</Text>
              <View style={styles.prices}>
                <Text style={styles.price}>￥{price}</Text>
                {!!cost && <Text style={[styles.small, styles.cost]}>￥{cost}</Text>}
              </View>
            </View>
          </Touchable>
        ),
      )}
    </Strip>
  );
}

/**
 * An offer's picture repeats the card's width of 152. The facts take the height left below it and
 * spread the title, the company and the prices over that space, so cards of unequal content still
 * line up.
 */
const styles = StyleSheet.create({
  cards: { gap: 10, paddingHorizontal: 12 },
  caption: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.white },
  offer: { width: 152, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.white },
  picture: { width: 152, height: 190 },
  kind: { position: 'absolute', top: 8, left: 8 },
  facts: { flex: 1, justifyContent: 'space-between', padding: 10 },
  title: { fontSize: 13, fontWeight: '600', color: colors.ink },
  small: { fontSize: 11, color: colors.muted },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  price: { fontSize: 17, fontWeight: 'bold', color: colors.red },
  cost: { textDecorationLine: 'line-through' },
});
