/*
 * Holds the sections that make up the body of an offer: headline with prices, labelled facts,
 * reference pictures and the row of interested users. Each one is a plain function of its props,
 * without state or requests. The offer's kind changes only the wording and whether the remaining
 * places are shown.
 */
import Heart from 'lucide-react-native/icons/heart';
import { StyleSheet, View } from 'react-native';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { regionName } from '@/app/regions';
import { Prices } from '@/components/listing/Prices';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Grid, NetImage, Text } from '@/components/uiKit';
import { isSeckill } from '../kinds';

interface Props {
  offer: SpecialTattoo;
}

const PICTURE_GAP = 5;
/**
 * Three pictures and two gaps have to fit between the page margins. With a width of 375 and a
 * margin of 15, say, (375 - 30 - 10) / 3 is 111.67, cut to 111. Rounded up to 112, the row would
 * need 346 of the 345 available.
 */
const PICTURE_SIDE = Math.trunc((windowWidth - 2 * pageMargin2 - 2 * PICTURE_GAP) / 3);

/**
 * The remaining places are shown for a flash sale only, and a missing `stock` reads as 0.
 */
export function Headline({ offer }: Props) {
  return (
    <View style={styles.headline}>
      <Text style={styles.title}>{offer.title}</Text>
      <View style={[commonStyles.row, styles.priceLine]}>
        <Prices sign="¥ " size={22} price={offer.price} cost={offer.cost} />
        {isSeckill(offer.specialType) && <Text style={styles.places}>{`剩余${offer.stock ?? 0}个名额`}</Text>}
      </View>
    </View>
  );
}

export function Facts({ offer }: Props) {
  // Each label is also the React key of its row, so no two may be equal. A row stays in place even
  // when its value is missing, with the label alone.
  const rows = [
    ['图案颜色：', offer.color],
    ['图案尺寸：', offer.size],
    ['所在城市：', regionName(offer.companyInfo?.city)],
    [isSeckill(offer.specialType) ? '秒杀说明：' : '服务说明：', offer.content],
  ];
  return (
    <View style={styles.group}>
      {rows.map(([label, value]) => (
        <View key={label} style={styles.fact}>
          <Text style={[styles.factText, styles.label]}>{label}</Text>
          <Text style={[styles.factText, commonStyles.fill]}>{value}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The heading stays when there are no pictures. The index is the key because the same address
 * could occur twice in the list.
 */
export function ReferencePictures({ urls = [] }: { urls?: string[] }) {
  return (
    <View style={styles.group}>
      <Text style={[styles.factText, styles.label]}>[相关参考图片]</Text>
      <Grid style={styles.pictures}>
        {urls.map((url, index) => (
          <NetImage key={index} source={url} style={styles.picture} />
        ))}
      </Grid>
    </View>
  );
}

export function Interest({ offer: { like_count, like_users = [] } }: Props) {
  // `Number` lets the count be a number or its text: 0, "0", an empty text and a missing count all
  // hide the row.
  if (!Number(like_count)) return null;
  // The text uses `like_count`, not the length of `like_users`, so the two may differ. Faces that
  // don't fit are cut off by the `overflow` of `faces`.
  return (
    <View style={[commonStyles.row, styles.interest]}>
      <Text style={styles.interestText}>{`${like_count}个人对该活动感兴趣`}</Text>
      <Heart size={14} color={colors.red} fill={colors.red} />
      <View style={[commonStyles.row, styles.faces]}>
        {like_users.map(({ avatar }, index) => (
          <Avatar key={index} source={avatar} diameter={22} style={styles.face} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  headline: { gap: 8, padding: pageMargin2, backgroundColor: colors.white },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.ink },
  priceLine: { justifyContent: 'space-between' },
  places: { fontSize: 12, color: colors.accent },
  group: { gap: 8 },
  fact: { flexDirection: 'row' },
  factText: { fontSize: 14, lineHeight: 22 },
  label: { color: colors.muted },
  pictures: { gap: PICTURE_GAP },
  picture: { width: PICTURE_SIDE, height: PICTURE_SIDE, borderRadius: 4 },
  interest: { gap: 6, paddingTop: 14, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  interestText: { fontSize: 12, color: colors.secondary },
  faces: { flex: 1, overflow: 'hidden' },
  face: { marginRight: -3, borderWidth: 1, borderColor: colors.white },
});
