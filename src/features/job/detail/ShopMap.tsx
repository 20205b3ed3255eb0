import { StyleSheet, View } from 'react-native';
import { openShopMap } from '@/app/navigation/openShopMap';
import type { Company } from '@/app/records/company';
import { StreetMap } from '@/assets/job/StreetMap';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { shopAddress } from './shopAddress';

/** The shop's address on a still picture. A tap opens the host's real map. */
export function ShopMap({ shop }: { shop: Company }) {
  return (
    <Touchable activeOpacity={0.85} style={styles.map} onPress={() => openShopMap(shop)}>
      <StreetMap width={windowWidth - 2 * pageMargin2} />
      <View style={styles.abovePin}>
        <Text numberOfLines={2} style={styles.callout}>
          {shopAddress(shop)}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  map: { marginHorizontal: pageMargin2, borderRadius: 6, overflow: 'hidden' },
  abovePin: { position: 'absolute', left: 10, right: 10, bottom: '42%', alignItems: 'center' },
  callout: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 5,
    fontSize: 12,
    lineHeight: 16,
    backgroundColor: colors.white,
    boxShadow: '0 1px 6px rgba(0,0,0,0.15)',
  },
});
