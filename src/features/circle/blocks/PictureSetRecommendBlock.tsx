import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { PictureSet } from '@/app/records/pictureSet';
import { colors } from '@/components/styles';
import { SectionHeading, Strip, Text, Touchable } from '@/components/uiKit';
import { FactPair } from '../components/FactPair';
import { openPictureSet, StackedCover } from '../components/setParts';

export function PictureSetRecommendBlock({ sets }: { sets: PictureSet[] }) {
  return (
    <LinearGradient colors={[colors.accentPale, colors.white]} style={styles.panel}>
      <SectionHeading
        title="热门图集"
        style={styles.heading}
        onLink={() => navigation.push('NicePictures')}
      />
      <Strip contentContainerStyle={styles.strip}>
        {sets.map((set, index) => (
          <Touchable key={index} style={styles.cell} onPress={() => openPictureSet(set)}>
            <StackedCover cover={set.cover} size={121} />
            <Text numberOfLines={1} style={styles.title}>
              {set.title}
            </Text>
            <FactPair first={`${set.pictureCount ?? 0} 张图`} second={`${set.visitCount ?? 0}浏览`} />
          </Touchable>
        ))}
      </Strip>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  panel: { height: 249, paddingTop: 6 },
  heading: { paddingHorizontal: 15 },
  strip: { gap: 8, paddingHorizontal: 15 },
  cell: { width: 128 },
  title: { width: 91, marginTop: 10, marginBottom: 4, fontSize: 14, fontWeight: '500', color: colors.ink },
});
