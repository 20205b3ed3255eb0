import Flame from 'lucide-react-native/icons/flame';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import { MarkedTab } from '../components/MarkedTab';
import { GALLERY_TABS, type GalleryTab } from './galleryTabs';

type Props = {
  tabIndex: number;
  style?: StyleProp<ViewStyle>;
  onTab: (tab: GalleryTab) => unknown;
  onRanking: () => unknown;
};

export function GalleryTabRow({ tabIndex, style, onTab, onRanking }: Props) {
  return (
    <View style={[styles.row, style]}>
      <View accessibilityRole="tablist" style={[commonStyles.fill, commonStyles.row]}>
        {GALLERY_TABS.map((tab) => (
          <MarkedTab
            key={tab.title}
            title={tab.title}
            active={tab.tabIndex === tabIndex}
            onPress={() => onTab(tab)}
          />
        ))}
      </View>
      <Touchable style={[commonStyles.row, styles.ranking]} onPress={onRanking}>
        <Flame size={14} color={colors.accent} fill={colors.accent} />
        <Text style={styles.rankingText}>热门榜单</Text>
        <Arrow size={13} color={colors.muted} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row', paddingLeft: 10, backgroundColor: colors.white },
  ranking: { gap: 3, paddingHorizontal: 12 },
  rankingText: { fontSize: 13, fontWeight: '600', color: colors.accent },
});
