import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { knownRegionNames } from '@/app/regions';
import { toastError } from '@/app/toast';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { Arrow, Avatar, Text, Touchable } from '@/components/uiKit';
import { infoStyles } from './InfoSection';

interface Props {
  user: UserInfo;
  isOwner: boolean;
  /** The owner has pressed the row that says they have no shop. */
  clickShop: () => unknown;
}

export function ShopRow({ user: { companyInfo: shop, companyId }, isOwner, clickShop }: Props) {
  const openShop = () => (companyId ? navigation.push('RNShop', { companyId }) : toastError('找不到该店铺'));
  const canPress = !!shop || isOwner;
  const district = knownRegionNames(shop?.city, shop?.area).join(' · ');
  return (
    <Touchable disabled={!canPress} style={infoStyles.panel} onPress={shop ? openShop : clickShop}>
      <Avatar source={shop?.logo} diameter={48} defSource={DefaultShopLogo} style={styles.logo} />
      <View style={infoStyles.panelTexts}>
        {shop ? (
          <>
            <Text numberOfLines={1} style={infoStyles.panelTitle}>
              {shop.name}
            </Text>
            <Text numberOfLines={1} style={infoStyles.panelLine}>
              {`${district}  ${shop.address ?? ''}`}
            </Text>
          </>
        ) : (
          <Text style={infoStyles.text}>{isOwner ? '还未加入任何店铺 ' : '该纹身师还未加入任何店铺'}</Text>
        )}
      </View>
      {canPress && <Arrow />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  logo: { borderRadius: 8 },
});
