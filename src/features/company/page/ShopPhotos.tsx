/*
 * Shows a shop's photos in a looping carousel that moves on every three seconds, with a small
 * progress bar over its lower edge. The carousel reports its index into state, which sets the
 * bar's width. Pressing a photo opens the viewer with the full list at that photo.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Store from 'lucide-react-native/icons/store';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { scaled, windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Carousel } from '@/components/tabs/Carousel';
import { NavBar, NetImage, Text, Touchable } from '@/components/uiKit';

/**
 * Rounded down to a whole number and shared by the carousel and its photos, which must be equally
 * high.
 */
const HEIGHT = Math.floor(scaled(232));
const TRACK_WIDTH = 35;

/** The photos of the premises, at the top of a shop's page. */
export function ShopPhotos({ banners = [] }: { banners?: string[] }) {
  const [scrollIndex, setScrollIndex] = useState(0);

  // Returning here also keeps the bar's width, which divides by the number of photos, from
  // dividing by zero.
  if (banners.length === 0) {
    return (
      <View style={[commonStyles.center, styles.photo, styles.empty]}>
        <Store size={44} color={colors.faint} strokeWidth={1.3} />
        <Text style={styles.emptyText}>还未上传店铺环境照</Text>
      </View>
    );
  }

  return (
    <View>
      <Carousel loop height={HEIGHT} autoplayMs={3000} onIndexChange={setScrollIndex}>
        {banners.map((photo, index) => (
          <Touchable
            key={index}
            accessibilityLabel="店铺环境照"
            activeOpacity={1}
            onPress={() => showImageViewer({ imageUrls: banners, index })}
          >
            <NetImage source={photo} style={styles.photo} />
            <LinearGradient colors={['#0008', '#0000', '#0004']} style={StyleSheet.absoluteFill} />
          </Touchable>
        ))}
      </Carousel>
      <View style={styles.track}>
        <View style={[styles.progress, { width: (TRACK_WIDTH / banners.length) * (scrollIndex + 1) }]} />
      </View>
    </View>
  );
}

/**
 * The fill grows by an equal share per photo: with five photos and index 2 it is 35 / 5 * 3 = 21
 * wide, and it reaches the full 35 at the last one.
 */
const styles = StyleSheet.create({
  photo: { width: windowWidth, height: HEIGHT },
  empty: { gap: 10, paddingTop: NavBar.statusBarH, backgroundColor: colors.night },
  emptyText: { fontSize: 13, color: colors.faint },
  track: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    width: TRACK_WIDTH,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: '#fff5',
  },
  progress: { height: 3, borderRadius: 2, backgroundColor: colors.white },
});
