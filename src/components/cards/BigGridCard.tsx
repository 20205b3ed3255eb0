/*
 * Lays out posts as a mosaic: a big tile beside two stacked small ones, and a row of three below.
 * Each place belongs to a fixed index in `feeds`, and a tap on a tile opens that post's detail
 * screen.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Feed } from '@/app/records/feed';
import { windowWidth } from '../metrics';
import { pageMargin } from '../styles';
import { NetImage } from '../widgets/NetImage';
import { Touchable } from '../widgets/Touchable';

interface Props {
  /** Up to six; the first gets the big tile. */
  feeds: readonly Feed[];
}

const GAP = 3;
/**
 * Rounded down so that three tiles and two gaps fit between the margins. With a window of 375 and
 * a margin of 15, (375 - 30 - 6) / 3 gives 113.
 */
const SMALL = Math.trunc((windowWidth - 2 * pageMargin - 2 * GAP) / 3);

function Tile({ feed, side = SMALL }: { feed?: Feed; side?: number }) {
  const size = { width: side, height: side };
  // An empty place keeps its size, so a short list does not shift the other tiles.
  if (!feed) return <View style={size} />;
  return (
    <Touchable accessibilityLabel="查看纹身秀" onPress={() => navigation.push('CycleDetail', { data: feed })}>
      <NetImage source={feed.image_urls?.[0]} style={[size, styles.picture]} />
    </Touchable>
  );
}

export function BigGridCard({ feeds }: Props) {
  // The big side spans two small tiles and their gap, 2 * 113 + 3 = 229 in the example above,
  // which keeps it level with the column beside it.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Tile feed={feeds[0]} side={2 * SMALL + GAP} />
        <View style={styles.column}>
          <Tile feed={feeds[1]} />
          <Tile feed={feeds[2]} />
        </View>
      </View>
      <View style={styles.row}>
        <Tile feed={feeds[3]} />
        <Tile feed={feeds[4]} />
        <Tile feed={feeds[5]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: GAP, paddingHorizontal: pageMargin },
  row: { flexDirection: 'row', gap: GAP },
  column: { gap: GAP },
  picture: { borderRadius: 5 },
});
