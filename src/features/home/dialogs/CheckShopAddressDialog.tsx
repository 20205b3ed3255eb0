/*
 * Shows a tattooist the shop's address as the server has it and asks for confirmation. The caller
 * owns visibility and passes the company record when it arrives. Confirming carries the address
 * fields to the ConfirmAddress page, where nothing is saved by this dialog itself; either way out
 * goes through `closeAlert`.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Company } from '@/app/records/company';
import { regionName, regionNames } from '@/app/regions';
import { AddressMap } from '@/assets/home/AddressMap';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors, commonStyles } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';

interface Props {
  visible: boolean;
  data?: Company;
  closeAlert: () => void;
}

export function CheckShopAddressDialog({ visible, data, closeAlert }: Props) {
  // The caller may set `visible` before its request has answered. Without a record there is no
  // address to check, so nothing is drawn, which also covers a failed request.
  if (!data) return null;
  const { city, province, area, address, companyId } = data;

  // Confirming also calls `closeAlert`, so the caller treats it just like a dismissal.
  const confirm = () => {
    navigation.push('ConfirmAddress', { city, province, area, address, companyId });
    closeAlert();
  };

  // The address line joins the region names and the street without separators. With province and
  // city both 310000 and area 310104, it reads 上海市徐汇区安福路1号, so the municipality is named once.
  return (
    <DialogFrame visible={visible} dim={0.3} style={styles.card} onClose={closeAlert}>
      <Text style={styles.title}>核对店铺营业地址</Text>
      <View style={styles.picture}>
        <AddressMap style={StyleSheet.absoluteFill} />
        <View style={styles.plate}>
          <View style={[commonStyles.row, styles.cityLine]}>
            <Text style={styles.caption}>城市</Text>
            <Text style={styles.city}>{regionName(city)}</Text>
          </View>
          <Text numberOfLines={2} style={styles.address}>
            {[...regionNames(province, city, area), address].join('')}
          </Text>
        </View>
      </View>
      <Text style={styles.line}>请保证营业店铺地址准确</Text>
      <Text style={styles.line}>以便获得更多精准用户客源</Text>
      <PillButton text="确认店铺地址" height={44} style={styles.button} onPress={confirm} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  card: { width: 294, height: 370, alignItems: 'center' },
  title: { marginTop: 28, fontSize: 18, lineHeight: 25, fontWeight: '600', color: colors.ink },
  picture: { width: 208, height: 147, justifyContent: 'flex-end', marginVertical: 18 },
  plate: { height: 68, margin: 8, padding: 8, borderRadius: 6, backgroundColor: colors.white },
  cityLine: { gap: 6 },
  caption: { fontSize: 12, color: colors.muted },
  city: { fontSize: 13, lineHeight: 20, fontWeight: '600', color: colors.ink },
  address: { fontSize: 11, lineHeight: 16, color: colors.secondary },
  line: { fontSize: 14, lineHeight: 22, color: colors.secondary },
  button: { width: 208, marginTop: 20 },
});
