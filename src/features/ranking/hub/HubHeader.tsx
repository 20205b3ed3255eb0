/*
 * Draws the entries to the other rankings above the hub's list: a row of round icons, then three
 * picture tiles, then the list's title. Every press pushes a route, and all but the style tile
 * pass through `counted` with an event name. The component takes no props and is memoised, so a
 * redraw of the list around it does not redraw the header.
 */
import Crown from 'lucide-react-native/icons/crown';
import PenTool from 'lucide-react-native/icons/pen-tool';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Store from 'lucide-react-native/icons/store';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { counted } from '@/app/counted';
import { navigation } from '@/app/navigation/navigation';
import { metals } from '@/assets/colors';
import { RankEntryPicture, type RankEntryKind } from '@/assets/ranking/RankBanner';
import { scaled, windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

/**
 * `as const` keeps each route and event a literal type, so `navigation.push` gets an exact route
 * name and not just a string. The route is also the React key and must be unique.
 */
const ICON_ENTRIES = [
  { label: '店铺排行', Glyph: Store, color: colors.blue, event: 'rank_store', route: 'StoreRank' },
  {
    label: '纹身师排行',
    Glyph: PenTool,
    color: colors.accent,
    event: 'rank_tattooArtiste',
    route: 'TattooArtistsRank',
  },
  { label: 'Quorlin秀', Glyph: Crown, color: metals.gold.main, event: 'rank_magnate', route: 'Magnate' },
  {
    label: '纹艺新星',
    Glyph: Sparkles,
    color: colors.green,
    event: 'rank_literaryStar',
    route: 'LiteraryStar',
  },
] as const;

/**
 * Stands between the two columns, between the stacked tiles and inside the tall tile's height, so
 * all three change together.
 */
const GAP = 8;
/**
 * What remains after both page margins and the gap is halved. If the window were 390 wide and the
 * margin 15, a tile would be (390 - 30 - 8) / 2 = 176. It is worked out once, when the module
 * loads.
 */
const TILE_WIDTH = (windowWidth - 2 * pageMargin2 - GAP) / 2;
const TILE_HEIGHT = scaled(70);

const openStyles = () => navigation.push('StyleSelect');
/**
 * Wrapped once at module level, so the tile gets the same handler on every render.
 */
const openCraft = counted('rank_craft', () => navigation.push('CraftRanking'));
const openFemale = counted('rank_girlTattoo', () => navigation.push('GirlTattooArtist'));

/**
 * A tall tile covers two short ones and the gap between them, which makes both columns end at the
 * same height. With a short tile of 70 that is 2 * 70 + 8 = 148.
 */
function Tile({ kind, tall, onPress }: { kind: RankEntryKind; tall?: boolean; onPress: () => unknown }) {
  return (
    <Touchable activeOpacity={0.8} onPress={onPress}>
      <RankEntryPicture kind={kind} width={TILE_WIDTH} height={tall ? 2 * TILE_HEIGHT + GAP : TILE_HEIGHT} />
    </Touchable>
  );
}

/** The ways to every other ranking, and the title of the hub's own list. */
export const HubHeader = memo(function HubHeader() {
  return (
    <>
      <View style={styles.icons}>
        {ICON_ENTRIES.map(({ label, Glyph, color, event, route }) => (
          <Touchable key={route} style={styles.entry} onPress={counted(event, () => navigation.push(route))}>
            <View style={[commonStyles.center, styles.disc, { backgroundColor: color }]}>
              <Glyph size={23} color={colors.white} />
            </View>
            <Text style={styles.label}>{label}</Text>
          </Touchable>
        ))}
      </View>
      <View style={styles.tiles}>
        <Tile tall kind="style" onPress={openStyles} />
        <View style={styles.column}>
          <Tile kind="craft" onPress={openCraft} />
          <Tile kind="female" onPress={openFemale} />
        </View>
      </View>
      <Text style={styles.title}>{'附近推荐 '}</Text>
    </>
  );
});

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', paddingTop: 12, paddingBottom: 18 },
  entry: { flex: 1, alignItems: 'center', gap: 7 },
  disc: { width: 46, height: 46, borderRadius: 16 },
  label: { fontSize: 12 },
  tiles: { flexDirection: 'row', gap: GAP, paddingHorizontal: pageMargin2 },
  column: { gap: GAP },
  title: {
    marginTop: 20,
    marginHorizontal: pageMargin2,
    fontSize: 17,
    fontWeight: 'bold',
    color: colors.ink,
  },
});
