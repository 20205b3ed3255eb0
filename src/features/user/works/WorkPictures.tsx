import { useRef, useState } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Product } from '@/app/records/product';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { Carousel, type CarouselHandle } from '@/components/tabs/Carousel';
import { NetImage, Strip, Touchable } from '@/components/uiKit';

const HEIGHT = 440;
const THUMBNAIL = 68;
const GAP = 8;
const AD_FROM_WORK = 7;

/** A work's pictures, one at a time, above a strip of them all. */
export function WorkPictures({ work: { _id, images = [] } }: { work: Product }) {
  const carousel = useRef<CarouselHandle>(null);
  const strip = useRef<ScrollView>(null);
  const [chosen, setChosen] = useState(0);
  // An edit may have removed the picture that was shown.
  const shown = Math.min(chosen, images.length - 1);

  function pageChanged(index: number) {
    setChosen(index);
    const centre = pageMargin2 + index * (THUMBNAIL + GAP) + THUMBNAIL / 2;
    strip.current?.scrollTo({ x: Math.max(0, centre - windowWidth / 2) });
  }

  const browse = (index: number) =>
    navigation.push('PicturesBrowser', {
      imageUrls: JSON.stringify(images),
      index,
      _id,
      isProduct: true,
      adTypeFrom: AD_FROM_WORK,
    });

  return (
    <>
      <Carousel ref={carousel} height={HEIGHT} style={styles.carousel} onIndexChange={pageChanged}>
        {images.map((image, index) => (
          <Touchable
            key={index}
            accessibilityLabel={`查看第${index + 1}张图片`}
            activeOpacity={1}
            onPress={() => browse(index)}
          >
            <NetImage source={image} style={styles.picture} />
          </Touchable>
        ))}
      </Carousel>
      <Strip ref={strip} contentContainerStyle={styles.strip}>
        {images.map((image, index) => (
          <Touchable
            key={index}
            accessibilityLabel={`第${index + 1}张缩略图`}
            aria-selected={index === shown}
            style={[styles.frame, index === shown && styles.shownFrame]}
            onPress={() => carousel.current?.scrollBy(index - shown)}
          >
            <NetImage source={image} style={styles.thumbnail} />
          </Touchable>
        ))}
      </Strip>
    </>
  );
}

const styles = StyleSheet.create({
  carousel: { backgroundColor: colors.ground },
  picture: { width: windowWidth, height: HEIGHT },
  strip: { gap: GAP, paddingHorizontal: pageMargin2, paddingTop: 12 },
  frame: { borderRadius: 7, borderWidth: 2, borderColor: 'transparent', opacity: 0.5 },
  shownFrame: { borderColor: colors.accent, opacity: 1 },
  thumbnail: { width: THUMBNAIL - 4, height: THUMBNAIL - 4, borderRadius: 5 },
});
