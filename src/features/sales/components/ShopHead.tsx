/*
 * Draws a row that presents a shop and opens its page when tapped. The caller supplies the shop's
 * record, the id to open and the finished address line, and may add content at the end of the row.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isOne, type Id } from '@/app/records/common';
import type { Company } from '@/app/records/company';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import { openShop } from '../open';

interface Props {
  shop: Company;
  /**
   * Passed apart from the record because a caller may have to take it from elsewhere: the detail
   * page falls back to the offer's own `companyId` when the shop has none.
   */
  companyId: Id | undefined;
  /**
   * Shown as it stands on one line, so the caller joins its parts.
   */
  address: string;
  /** Ends the row. */
  children?: ReactNode;
}

/** A shop's logo, name, standing and address. A tap opens its page. */
export function ShopHead({ shop, companyId, address, children }: Props) {
  // The children lie inside the touchable, so a plain text among them, such as the detail page's
  // "查看此店", opens the shop too.
  return (
    <Touchable style={[commonStyles.row, styles.head]} onPress={() => openShop(companyId)}>
      <Avatar source={shop.logo} diameter={44} defSource={DefaultShopLogo} />
      <View style={styles.lines}>
        <View style={[commonStyles.row, styles.line]}>
          <Text numberOfLines={1} style={styles.name}>
            {shop.name}
          </Text>
          <BadgeLabel kind={isOne(shop.company_sign) ? 'guaranteePill' : 'businessPill'} height={17} />
        </View>
        <View style={[commonStyles.row, styles.line]}>
          <MapPin size={12} color={colors.muted} />
          <Text numberOfLines={1} style={styles.address}>
            {address}
          </Text>
        </View>
      </View>
      {children}
    </Touchable>
  );
}

/**
 * `flexShrink` on the name lets a long one be cut while the badge beside it keeps its place.
 */
const styles = StyleSheet.create({
  head: { gap: 10, padding: pageMargin2, backgroundColor: colors.white },
  lines: { flex: 1, gap: 6 },
  line: { gap: 4 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: colors.ink },
  address: { flex: 1, fontSize: 11, color: colors.muted },
});
