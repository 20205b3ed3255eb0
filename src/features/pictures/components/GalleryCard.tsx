/*
 * Draws one picture of a gallery grid with its author beneath. The caller decides the sizes and
 * the marks, while the card itself reads the signed-in user's city to tell whether the author is
 * from the same one. Its two touch areas are separate: the picture runs the caller's `onPress`,
 * the bar opens the author's profile.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import { sameId } from '@/app/records/common';
import type { GalleryItem } from '@/app/records/pictureSet';
import { useOwnerInfo } from '@/app/store/useAppState';
import { PlayMark } from '@/assets/feed/PlayMark';
import { CornerMark } from '@/assets/marks/CornerMark';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, NetImage, Text, Touchable } from '@/components/uiKit';

type Props = {
  item: GalleryItem;
  width: number;
  pictureHeight: number;
  isOriginal: boolean;
  isVideo?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
};

/**
 * Exported so that a layout can work out a card's height beforehand: a picture 200 high makes a
 * card of 248. The bar's style uses the same constant, which keeps the two in step.
 */
export const AUTHOR_BAR_HEIGHT = 48;

/** A gallery picture over a bar with its author. */
export function GalleryCard({ item, width, pictureHeight, isOriginal, isVideo, style, onPress }: Props) {
  const { city } = useOwnerInfo();
  // May be missing; the bar then still shows, without a name, and passes undefined on when
  // pressed.
  const author = item.userInfo;
  return (
    <View style={[styles.card, { width }, style]}>
      <Touchable accessibilityLabel="查看图片" activeOpacity={0.8} onPress={onPress}>
        <NetImage source={item.image_urls?.[0]} style={[styles.picture, { width, height: pictureHeight }]} />
        {isOriginal && <CornerMark kind="original" />}
        {isVideo && (
          <View style={[StyleSheet.absoluteFill, commonStyles.center]}>
            <PlayMark size={40} />
          </View>
        )}
      </Touchable>
      <Touchable style={[commonStyles.row, styles.author]} onPress={() => openProfile(author?.userId)}>
        <Avatar source={author?.avatar} diameter={26} />
        <Text numberOfLines={1} style={styles.nickname}>
          {author?.nickname}
        </Text>
        {!!city && sameId(city, author?.city) && <Text style={styles.sameCity}>同城</Text>}
      </Touchable>
    </View>
  );
}

/**
 * `overflow: 'hidden'` on the card is what clips the picture and the bar to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 4, overflow: 'hidden', backgroundColor: colors.white },
  picture: { backgroundColor: colors.line },
  author: { height: AUTHOR_BAR_HEIGHT, gap: 6, paddingHorizontal: 10, backgroundColor: colors.ground },
  nickname: { flex: 1, fontSize: 13 },
  sameCity: { fontSize: 13, color: colors.accent },
});
