/*
 * Shows the media at the top of an offer's page, choosing by the kind of offer between a single
 * video and a looping carousel of pictures. The carousel reports its position for the counter in
 * the corner, and a tap opens the full-screen viewer at the same picture.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { VideoTile } from '@/components/forms/VideoTile';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Carousel } from '@/components/tabs/Carousel';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import { isOneOff } from '../kinds';

/**
 * Shared by the video and the pictures, so both kinds take the same room: 400 by 326.4 in a window
 * 400 wide.
 */
const SIZE = { width: windowWidth, height: windowWidth * 0.816 };

/** The manuscript's video for one design for one person, the pictures for the other kinds. */
export function DetailMedia({ offer }: { offer: SpecialTattoo }) {
  // Only the first video is used. The two defaults cover a missing list and an empty one, and
  // `video` is then an empty string.
  const { image_urls: banners = [], video_urls: [video = ''] = [] } = offer;
  if (isOneOff(offer.specialType)) return <VideoTile video={video} {...SIZE} style={styles.video} />;
  // The key is made of the addresses, so a changed list mounts a new carousel that starts at the
  // first picture. Otherwise a counter at 5 could read "5/2" after the list shrank to two.
  return banners.length > 0 && <Banners key={banners.join()} imageUrls={banners} />;
}

function Banners({ imageUrls }: { imageUrls: string[] }) {
  // Counts from 0; the counter adds 1, so the first of three pictures reads "1/3".
  const [selectIndex, setSelectIndex] = useState(0);
  return (
    <View>
      <Carousel loop autoplayMs={3000} height={SIZE.height} onIndexChange={setSelectIndex}>
        {imageUrls.map((url, index) => (
          <Touchable
            key={index}
            accessibilityLabel="查看大图"
            activeOpacity={1}
            onPress={() => showImageViewer({ imageUrls, index, showCover: false })}
          >
            <NetImage source={url} style={SIZE} />
          </Touchable>
        ))}
      </Carousel>
      <Text style={styles.position}>{`${selectIndex + 1}/${imageUrls.length}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  video: { borderRadius: 0 },
  position: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingHorizontal: 9,
    overflow: 'hidden',
    borderRadius: 10,
    fontSize: 12,
    lineHeight: 20,
    color: colors.white,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
