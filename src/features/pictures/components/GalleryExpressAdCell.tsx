import { StyleSheet, View } from 'react-native';
import { RCTAdExpressMarqueeView, RCTGDTAdExpressMarqueeView } from '@/app/host/views';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { GRID_ITEM_HEIGHT } from './galleryCells';

type Props = {
  /** The provider, 1 or 2. Any other value leaves the cell empty. */
  open?: number;
  /** The host event that removes this cell. */
  eventName?: string;
  index: number;
};

/** The size of the ad that the provider is asked for. */
const ASKED = { width: 161, height: GRID_ITEM_HEIGHT };

export function GalleryExpressAdCell({ open = 0, eventName = '', index }: Props) {
  const GalleryExpressAdView = [RCTAdExpressMarqueeView, RCTGDTAdExpressMarqueeView][open - 1];
  return (
    <View style={[styles.size, styles.cell]}>
      {GalleryExpressAdView && (
        <GalleryExpressAdView data={{ ...ASKED, eventName, index }} style={styles.size} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  size: { width: (windowWidth - 38) / 2, height: GRID_ITEM_HEIGHT },
  cell: { borderRadius: 4, overflow: 'hidden', backgroundColor: colors.ground },
});
