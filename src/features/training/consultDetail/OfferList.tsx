/*
 * Lists the offers of one kind under a heading with their count, and each row opens the post
 * behind the offer. `showsRegion` chooses between the shop's region with a date and the time of
 * the offer alone, each worded by its own formatter. The list keeps no state and draws what the
 * detail gives it.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { regionName } from '@/app/regions';
import { feedMessageCreateDD, feedShowCreateTime } from '@/components/format';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, Text, Touchable } from '@/components/uiKit';
import { CardLabel } from '../components/CardFrame';
import { ThinDivider } from '../components/FactsBlock';
import { ShopLines } from '../components/ShopLines';
import type { Offer } from '../types';

interface Props {
  offers?: Offer[];
  /** Follows the count in the heading. */
  noun: string;
  /** Puts each shop's region before the offer's date. */
  showsRegion: boolean;
}

/**
 * Missing and empty offers both give null, so no heading with a 0 appears and no margin is left
 * behind. Otherwise the heading is joined from three pieces: three offers with the noun
 * 个纹身店留下了收徒信息 read 已有3个纹身店留下了收徒信息.
 */
export function OfferList({ offers = [], noun, showsRegion }: Props) {
  if (offers.length === 0) return null;
  return (
    <View style={styles.list}>
      <Text style={styles.heading}>
        已有<Text style={styles.count}>{offers.length}</Text>
        {noun}
      </Text>
      {offers.map((offer, place) => (
        <Touchable
          key={place}
          onPress={() => navigation.push('TrainingDetail', { _id: offer.cultivationId })}
        >
          <Divider />
          <View style={[commonStyles.row, styles.row]}>
            <ShopLines shop={offer.companyInfo}>
              {showsRegion ? (
                <RegionLine offer={offer} />
              ) : (
                <Text style={styles.small}>{feedShowCreateTime(offer.created)}</Text>
              )}
            </ShopLines>
            <CardLabel text="查看详情" />
          </View>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * A city named like its province is left out: 北京市 for both gives 北京市, the divider and the date,
 * while 浙江省 with 杭州市 shows both names around the divider. The `!!` turns an empty name into false,
 * since React Native does not allow a bare string inside a `View`.
 */
function RegionLine({ offer: { companyInfo, created } }: { offer: Offer }) {
  const province = regionName(companyInfo?.province);
  const city = regionName(companyInfo?.city);
  return (
    <View style={[commonStyles.row, styles.region]}>
      {!!province && <Text style={styles.small}>{province}</Text>}
      <ThinDivider />
      {!!city && city !== province && <Text style={styles.small}>{city}</Text>}
      <Text style={styles.small}>{feedMessageCreateDD(created)}</Text>
    </View>
  );
}

/**
 * `flexWrap` lets the date drop to a second line when the names of the region fill the first.
 */
const styles = StyleSheet.create({
  list: { marginTop: 10, paddingHorizontal: pageMargin2, backgroundColor: colors.white },
  heading: { fontSize: 15, lineHeight: 48, fontWeight: '600', color: colors.ink },
  count: { color: colors.accent },
  row: { gap: 8, paddingVertical: 14 },
  region: { flexWrap: 'wrap', columnGap: 5 },
  small: { fontSize: 11, color: colors.muted },
});
