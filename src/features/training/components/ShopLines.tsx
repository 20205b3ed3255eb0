/*
 * Lays a shop's logo beside a column with its name, a note on its staff, a badge if it is signed,
 * and then whatever the caller adds. It handles no press itself; a caller that wants one wraps it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isOne } from '@/app/records/common';
import type { Company } from '@/app/records/company';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { commonStyles } from '@/components/styles';
import { Avatar, NameLines } from '@/components/uiKit';

/** A shop's logo, name and head count. Children go under them. */
export function ShopLines({ shop = {}, children }: { shop?: Company; children?: ReactNode }) {
  // The default `{}` lets the reads below work when no shop is given, though it stands in for
  // undefined only, not for null. A `clerkNum` of 3 gives 3名纹身师; a missing one leaves just the
  // words.
  return (
    <View style={styles.shop}>
      <Avatar source={shop.logo} diameter={38} defSource={DefaultShopLogo} style={styles.logo} />
      <View style={[commonStyles.fill, styles.lines]}>
        <View style={commonStyles.row}>
          <NameLines name={shop.name} note={`${shop.clerkNum ?? ''}名纹身师`}>
            {isOne(shop.company_sign) && <BadgeLabel kind="signedShop" style={styles.mark} />}
          </NameLines>
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  shop: { flex: 1, flexDirection: 'row', gap: 10 },
  logo: { borderRadius: 6 },
  lines: { gap: 6 },
  mark: { marginLeft: 5 },
});
