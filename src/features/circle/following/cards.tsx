import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { CouponTicket } from '@/assets/circle/CouponTicket';
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { dateStrFormat } from '@/components/dateFormat';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Avatar, NetImage, Text, Touchable } from '@/components/uiKit';
import { couponWording } from '@/features/coupon/couponWording';
import { INDENT, INDENTED_WIDTH } from '../components/indentedCard';
import type { AttentionMessage } from '../types';

type Props = { data: AttentionMessage };

type CardProps = { picture?: string; logo?: ReactNode; source: string; when: string; onPress: () => unknown };

const minuteOf = (time: string | undefined) => dateStrFormat(time, 'YYYY-MM-DD HH:mm');

function PictureCard({ picture, logo, source, when, onPress }: CardProps) {
  return (
    <Touchable activeOpacity={0.9} style={[styles.indented, styles.card]} onPress={onPress}>
      <NetImage source={picture} style={styles.picture} />
      <View style={[commonStyles.row, styles.caption]}>
        {logo}
        <View style={commonStyles.fill}>
          <Text numberOfLines={1} style={styles.source}>
            {source}
          </Text>
          <Text style={styles.when}>{when}</Text>
        </View>
        <Arrow />
      </View>
    </Touchable>
  );
}

export function NewPictureCard({ data: { pictureSetInfo: set, pictureSetPicInfo: picture } }: Props) {
  if (!picture) return null;
  return (
    <PictureCard
      picture={picture.image_url}
      source={`来自图集：${set?.title ?? ''}`}
      when={`${minuteOf(picture.updated)} 更新了图片`}
      onPress={() => navigation.push('ImageDetail', { _id: picture._id })}
    />
  );
}

export function ShopWorksCard({ data: { companyInfo: shop, productInfo: works } }: Props) {
  return (
    <PictureCard
      picture={works?.images?.[0]}
      logo={<Avatar source={shop?.logo} defSource={DefaultShopLogo} diameter={32} />}
      source={`店铺：${shop?.name ?? ''}`}
      when={`${minuteOf(works?.updated)} 更新作品`}
      onPress={() => navigation.push('ShopWorks', { companyId: shop?.companyId, canEdit: false })}
    />
  );
}

export function CouponCard({ data: { activityInfo: coupon } }: Props) {
  if (!coupon) return null;
  const { subtitle, availableNum = 0, receiveNum = 0, received } = coupon;
  return (
    <View style={styles.indented}>
      <CouponTicket received={!!received}>
        <Text numberOfLines={1} style={styles.offer}>
          {couponWording(coupon).short}
        </Text>
        <Text numberOfLines={1} style={styles.remainder}>
          {`${subtitle ? `${subtitle}  ` : ''}剩${availableNum - receiveNum}张`}
        </Text>
      </CouponTicket>
    </View>
  );
}

const styles = StyleSheet.create({
  indented: { width: INDENTED_WIDTH, marginLeft: INDENT },
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: colors.ground },
  picture: {
    width: INDENTED_WIDTH,
    height: Math.trunc((345 * INDENTED_WIDTH) / 300),
    backgroundColor: colors.line,
  },
  caption: { gap: 10, padding: 12 },
  source: { fontSize: 14 },
  when: { marginTop: 4, fontSize: 11, color: colors.muted },
  offer: { fontSize: 19, fontWeight: '700', color: colors.white },
  remainder: { fontSize: 12, color: colors.white },
});
