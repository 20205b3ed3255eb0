/*
 * Shows a short menu of cards, each of which opens one of the user's record pages. The cards come
 * from a constant table, so a new one needs just a new entry there.
 */
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import SquarePen from 'lucide-react-native/icons/square-pen';
import Star from 'lucide-react-native/icons/star';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { metals } from '@/assets/colors';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Screen, Text, Touchable } from '@/components/uiKit';
import { IconTile } from '../components/IconTile';

/**
 * The const assertion keeps each page as a literal route name, which lets navigation.push check
 * it. The page also serves as the React key, so it must not repeat.
 */
const RECORD_PAGES = [
  { label: '收藏记录', icon: Star, tint: metals.gold.main, page: 'MyCollections' },
  { label: '发布记录', icon: SquarePen, tint: colors.blue, page: 'MyFeeds' },
  { label: '购买记录', icon: ShoppingBag, tint: colors.accent, page: 'MarketOrder' },
] as const;

export class MineNotesScreen extends Screen<'MineNotes'> {
  override getHeaderProps() {
    return { title: '我的记录', back: true };
  }

  /**
   * Returns the cards as a bare array, with no wrapper, so the spacing comes from each card's own
   * margins.
   */
  override renderBody() {
    return RECORD_PAGES.map(({ label, icon, tint, page }) => (
      <Touchable key={page} style={[commonStyles.row, styles.card]} onPress={() => navigation.push(page)}>
        <IconTile icon={icon} tint={tint} size={42} />
        <Text style={styles.label}>{label}</Text>
        <Arrow />
      </Touchable>
    ));
  }
}

const styles = StyleSheet.create({
  card: {
    gap: 14,
    marginTop: 12,
    marginHorizontal: pageMargin2,
    padding: 18,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  label: { flex: 1, fontSize: 16, fontWeight: '500', color: colors.ink },
});
