/*
 * Shows the shop's present address and lets the user keep it or go on to change it. Everything
 * shown comes from the route's parameters, and nothing is sent from here. Keeping the address just
 * closes the page.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { regionNames } from '@/app/regions';
import { colors, commonStyles } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';
import { LinedScreen } from '../components/LinedScreen';

export class ConfirmAddressScreen extends LinedScreen<'ConfirmAddress'> {
  override getHeaderProps() {
    return { title: '确认店铺地址' };
  }

  override renderBody() {
    // The codes are turned into names for display: 110000, 110000 and 110101 read 北京市东城区, with the
    // repeated city named once.
    const { province, city, area, address } = this.navigationParams;
    return (
      <View style={styles.page}>
        <View style={[commonStyles.row, styles.card]}>
          <MapPin size={28} color={colors.accent} strokeWidth={1.8} />
          <View style={styles.lines}>
            <Text style={styles.region}>{regionNames(province, city, area).join('')}</Text>
            <Text style={styles.street}>{address}</Text>
          </View>
        </View>
        <PillButton
          text="修改地址"
          height={46}
          color={colors.ink}
          onPress={() => navigation.push('ChangeAddress', this.navigationParams)}
        />
        <PillButton quiet text="继续使用此地址" height={46} onPress={this.nav.close} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 24 },
  card: { gap: 14, marginBottom: 24, padding: 20, borderRadius: 12, backgroundColor: colors.accentPale },
  lines: { flex: 1, gap: 6 },
  region: { fontSize: 16, fontWeight: '600', color: colors.ink },
  street: { fontSize: 14, lineHeight: 20, color: colors.secondary },
});
