import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { dateStrFormat } from '@/components/dateFormat';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import { fittedImageUrl } from '../images';
import type { ManuscriptOrder } from '../types';

interface Props {
  data: ManuscriptOrder;
  /** For the buyer's view. The seller's shows the buyer. */
  isShowAuthor?: boolean;
}

const PICTURE = 85;

export function ManuscriptOrderCard({ data, isShowAuthor }: Props) {
  const { _id, pics, price } = data.commodityInfo ?? {};
  const party = isShowAuthor
    ? `作  者：${data.userInfo?.nickname ?? ''}`
    : `购买人：${data.buyerInfo?.nickname ?? ''}`;
  return (
    <Touchable
      activeOpacity={0.8}
      style={styles.card}
      onPress={() => _id && navigation.push('MSDetail', { _id })}
    >
      <NetImage source={fittedImageUrl(pics?.[0], 2 * PICTURE)} cut={false} style={styles.picture} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.number}>{`订单号：${data.billId ?? ''}`}</Text>
        <Text numberOfLines={1} style={styles.party}>
          {party}
        </Text>
        <View style={commonStyles.row}>
          <Text style={styles.date}>{dateStrFormat(data.createdTime, 'YYYY-MM-DD')}</Text>
          {price !== undefined && <Text style={styles.price}>{`¥${price}`}</Text>}
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: pageMargin2,
    borderTopWidth: 10,
    borderTopColor: pageBgColor,
    backgroundColor: colors.white,
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: 6, backgroundColor: colors.ground },
  lines: { flex: 1, justifyContent: 'space-between', paddingVertical: 2 },
  number: { fontSize: 14, color: colors.ink },
  party: { fontSize: 14, color: colors.secondary },
  date: { flex: 1, fontSize: 12, color: colors.muted },
  price: { fontSize: 17, fontWeight: '600', color: colors.accent },
});
