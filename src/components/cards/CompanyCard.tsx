/*
 * Draws a shop as a wide picture with a line below it that holds the logo, name, region and a few
 * clerks' avatars. It only displays the record it is given and handles no taps itself.
 */
import { StyleSheet, View } from 'react-native';
import type { Company } from '@/app/records/company';
import type { UserInfo } from '@/app/records/user';
import { regionName } from '@/app/regions';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { windowWidth } from '../metrics';
import { colors, commonStyles, pageMargin } from '../styles';
import { Avatar } from '../widgets/Avatar';
import { NetImage } from '../widgets/NetImage';
import { Text } from '../widgets/Text';

interface Props {
  /**
   * An absent `clerkList` counts as empty. The default covers undefined only, so leave the list
   * out instead of passing null.
   */
  data: Company & { clerkList?: UserInfo[] };
}

/**
 * With six clerks the first four appear, and nothing hints at the other two.
 */
const SHOWN_CLERKS = 4;

/** @public */
export function CompanyCard({ data: { environment, logo, name, area, clerkList = [] } }: Props) {
  // Only the first `environment` picture is used. A clerk without a `userId` is keyed by position
  // in the list.
  return (
    <View style={styles.card}>
      <NetImage source={environment?.[0]} style={styles.picture} />
      <View style={[commonStyles.row, styles.shop]}>
        <Avatar source={logo} diameter={42} defSource={DefaultShopLogo} />
        <View style={commonStyles.fill}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.district}>{regionName(area)}</Text>
        </View>
        <View style={commonStyles.row}>
          {clerkList.slice(0, SHOWN_CLERKS).map(({ userId, avatar }, index) => (
            <View key={userId ?? index} style={styles.ring}>
              <Avatar source={avatar} diameter={24} />
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * `ring` pads the 24-point avatar by 1 on each side, and half of the resulting 26 is the radius of
 * 13 that makes it a circle. The negative margin makes neighbours overlap by 6, with the white
 * edge keeping them apart.
 */
const styles = StyleSheet.create({
  card: { padding: pageMargin, backgroundColor: colors.white },
  picture: { width: windowWidth - 2 * pageMargin, height: 170, borderRadius: 5 },
  shop: { gap: pageMargin, marginTop: pageMargin },
  name: { fontSize: 15, fontWeight: '500' },
  district: { marginTop: 4, fontSize: 12, color: colors.muted },
  ring: { marginLeft: -6, padding: 1, borderRadius: 13, backgroundColor: colors.white },
});
