/*
 * Draws the line that names an offer's shop and opens the `RNShop` screen on a tap. The name and
 * the signed mark come from the offer's `companyInfo`, whereas the caller supplies the logo and a
 * finished address.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isOne } from '@/app/records/common';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { colors, commonStyles } from '../styles';
import { Avatar } from '../widgets/Avatar';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

interface Props {
  /**
   * The link uses `companyId` and not `companyInfo`, so it does not depend on the shop's details
   * being loaded; without them the name is merely empty.
   */
  offer: SpecialTattoo;
  logo?: string;
  /**
   * Shown as given and cut to one line, so joining the region names is the caller's job.
   */
  address: string;
}

/** The foot of an offer's card, which leads to its shop. */
export function ShopStrip({ offer: { companyId, companyInfo: shop }, logo, address }: Props) {
  return (
    <Touchable
      style={[commonStyles.row, styles.shop]}
      onPress={() => navigation.push('RNShop', { companyId })}
    >
      <Avatar source={logo} diameter={28} defSource={DefaultShopLogo} />
      <View style={commonStyles.fill}>
        <View style={[commonStyles.row, styles.line]}>
          <Text numberOfLines={1} style={styles.shopName}>
            {shop?.name}
          </Text>
          {isOne(shop?.company_sign) && <BadgeLabel kind="signedShop" />}
        </View>
        <Text numberOfLines={1} style={styles.address}>
          {address}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The name shrinks and stops at 80 wide, which leaves room for the badge next to it in a narrow
 * card.
 */
const styles = StyleSheet.create({
  line: { gap: 4 },
  shop: { height: 48, gap: 6, paddingHorizontal: 8 },
  shopName: { flexShrink: 1, maxWidth: 80, fontSize: 12, color: colors.ink },
  address: { marginTop: 2, fontSize: 10, color: colors.muted },
});
