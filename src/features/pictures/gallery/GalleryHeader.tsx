import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Manuscript } from '@/app/records/manuscript';
import { FeaturedSetsBanner } from '@/assets/pictures/banners';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Strip, Text, Touchable } from '@/components/uiKit';
import { ManuscriptResult } from '@/features/manuscript/components/ManuscriptResult';

type Props = {
  manuscripts: Manuscript[];
  onBannerPress: () => unknown;
  /** The row of tabs. */
  children: ReactNode;
};

const SIDE = 169;

export function GalleryHeader({ manuscripts, onBannerPress, children }: Props) {
  return (
    <View>
      <Text style={styles.title}>纹身手稿</Text>
      <Strip style={styles.strip} contentContainerStyle={styles.stripContent}>
        {manuscripts.map((manuscript, index) => (
          <ManuscriptResult
            key={index}
            manuscript={manuscript}
            width={SIDE}
            height={SIDE}
            style={styles.manuscript}
          />
        ))}
      </Strip>
      <Touchable
        accessibilityLabel="精选图集"
        activeOpacity={0.85}
        style={styles.banner}
        onPress={onBannerPress}
      >
        <FeaturedSetsBanner width={windowWidth - 10} height={((windowWidth - 20) * 160) / 718} />
      </Touchable>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginLeft: 13, fontSize: 17, lineHeight: 40, fontWeight: 'bold', color: colors.ink },
  strip: { height: SIDE },
  stripContent: { gap: 8, paddingHorizontal: 13 },
  manuscript: { borderRadius: 8 },
  banner: { alignSelf: 'center', marginTop: 20 },
});
