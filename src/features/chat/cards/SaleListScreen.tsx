/*
 * Lists the special offers of the owner's shop and sends one of them into the host's chat. A tap
 * puts the offer into the `chosen` state of `CardPickerScreen`, which then draws the dialog with
 * the line from `describe`. Confirming there leads back to `send` with the offer and the note.
 */
import { StyleSheet, View } from 'react-native';
import { HXUtils } from '@/app/host/HXUtils';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { colors, pageMargin2 } from '@/components/styles';
import { BlackCommonNavBar, NetImage, Text, Touchable, type Row } from '@/components/uiKit';
import { getSpecialtattoosAPI } from '../cardApi';
import { CardPickerScreen } from './CardPickerScreen';

export class SaleListScreen extends CardPickerScreen<'SaleList', SpecialTattoo, SpecialTattoo> {
  override renderHeader() {
    return <BlackCommonNavBar back title="特价" />;
  }

  override getDataByApi(isMore: boolean, offset: number) {
    // The offers are looked up by shop, not by user. A reload sends no index.
    return getSpecialtattoosAPI({ companyId: this.ownerInfo.companyId, index: isMore ? offset : undefined });
  }

  override getEmptyText() {
    return '您还未发布特价纹身';
  }

  /**
   * The default keeps the word "undefined" out of the line when an offer has no title.
   */
  override describe({ title = '' }: SpecialTattoo) {
    return `[特价纹身] ${title}`;
  }

  /**
   * The base class calls this inside `handOver`, which closes the screen afterwards, so closing
   * does not belong here.
   */
  override send(offer: SpecialTattoo, note: string) {
    HXUtils.sendSpecialtattoo(offer, note);
  }

  /**
   * A missing cost becomes NaN, which is not above 0, so no old price is drawn. `remainNum` goes
   * through Number because the string "0" would count as true, and through `!!` because a bare 0
   * or NaN must not end up as a child of a View.
   */
  override renderItem = ({ item }: Row<SpecialTattoo>) => (
    <Touchable style={styles.row} onPress={() => this.choose(item)}>
      <NetImage source={item.image_urls?.[0]} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {item.title}
        </Text>
        <Text numberOfLines={3} style={styles.content}>
          {item.content}
        </Text>
        <View style={styles.prices}>
          <Text style={styles.price}>{`¥ ${item.price ?? ''}`}</Text>
          {Number(item.cost) > 0 && <Text style={[styles.small, styles.cost]}>{`原价¥${item.cost}`}</Text>}
        </View>
        {!!Number(item.remainNum) && <Text style={styles.small}>{`剩余名额 ${item.remainNum}`}</Text>}
      </View>
    </Touchable>
  );
}

/**
 * The automatic top margin of `prices` takes up the spare height, so short texts still leave the
 * prices at the foot of the column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginTop: 8, padding: pageMargin2, backgroundColor: colors.white },
  picture: { width: 120, height: 120, borderRadius: 6, backgroundColor: colors.ground },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, fontWeight: '600', color: colors.ink },
  content: { fontSize: 12, lineHeight: 17, color: colors.secondary },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8, marginTop: 'auto' },
  price: { fontSize: 17, fontWeight: '700', color: colors.red },
  small: { fontSize: 11, color: colors.muted },
  cost: { textDecorationLine: 'line-through' },
});
