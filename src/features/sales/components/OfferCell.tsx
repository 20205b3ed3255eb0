import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { Prices } from '@/components/listing/Prices';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import { openOffer } from '../open';

interface Props {
  offer: SpecialTattoo;
  /** Before the price. */
  sign?: string;
  /** Lies over the cover. */
  badge?: ReactNode;
  /** Drawn below, outside the part that opens the offer. */
  children?: ReactNode;
}

const GAP = 9;
const WIDTH = Math.trunc((windowWidth - 3 * GAP) / 2);

/** An offer's cover, title and prices, for a grid of two columns on a grey ground. */
export function OfferCell({ offer, sign = '¥ ', badge, children }: Props) {
  return (
    <View style={styles.cell}>
      <Touchable activeOpacity={0.85} style={styles.link} onPress={() => openOffer(offer._id)}>
        <NetImage source={offer.image_urls?.[0]} style={styles.cover} />
        <View style={styles.facts}>
          <Text numberOfLines={2} style={styles.title}>
            {offer.title}
          </Text>
          <Prices sign={sign} price={offer.price} cost={offer.cost} />
        </View>
        {badge}
      </Touchable>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: {
    width: WIDTH,
    marginLeft: GAP,
    marginTop: GAP,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  link: { flexGrow: 1 },
  cover: { width: WIDTH, height: WIDTH, backgroundColor: colors.line },
  facts: { flexGrow: 1, gap: 4, padding: 8 },
  // It grows with its row, so that prices side by side stay level.
  title: { flexGrow: 1, minHeight: 36, fontSize: 13, lineHeight: 18, color: colors.ink },
});
