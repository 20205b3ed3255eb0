/*
 * Lays out the page of one special-price offer: a review notice, the media, the headline, the
 * facts, the shop and a grid of further offers. Everything comes from the one `detail` record,
 * which is handed on as an offer to the parts. Before an offer reaches the headline or the grid,
 * `priced` drops its regular price unless it is a group buy. Parts whose data is missing are left
 * out.
 */
import { StyleSheet, View } from 'react-native';
import { ReviewState } from '@/app/records/feed';
import type { SpecialTattoo, SpecialTattooDetail } from '@/app/records/specialTattoo';
import { colors, pageMargin2 } from '@/components/styles';
import { Body, Grid, Text } from '@/components/uiKit';
import { OfferCell } from '../components/OfferCell';
import { ShopHead } from '../components/ShopHead';
import { isGroupBuy } from '../kinds';
import { shopAddress } from '../offerRules';
import { DetailMedia } from './DetailMedia';
import { Facts, Headline, Interest, ReferencePictures } from './detailParts';

/** On this page only a group buy shows its regular price. */
const priced = (offer: SpecialTattoo) =>
  isGroupBuy(offer.specialType) ? offer : { ...offer, cost: undefined };

/**
 * Gives the text for the strip at the top, or undefined for any state other than in review or
 * rejected, and then no strip is drawn. A rejected offer with the remark "图片模糊" reads
 * "审核不通过。拒绝理由：图片模糊"; without a remark the sentence ends at the colon.
 */
function reviewNotice({ application, remark = '' }: SpecialTattoo) {
  if (application === ReviewState.inReview) return '审核中';
  return application === ReviewState.rejected ? `审核不通过。拒绝理由：${remark}` : undefined;
}

/**
 * `priced` copies the record instead of changing it: for a one-off with price 300 and cost 500 the
 * headline gets no cost, while `Facts`, `Interest` and `DetailMedia` still receive the full
 * detail.
 */
export function DetailBody({ detail }: { detail: SpecialTattooDetail }) {
  // Without a `companyInfo` the shop's block is skipped, and a missing list becomes an empty grid.
  const { companyInfo: shop, specialTattooList: others = [] } = detail;
  const notice = reviewNotice(detail);
  return (
    <Body contentContainerStyle={styles.page}>
      {!!notice && <Text style={styles.notice}>{notice}</Text>}
      <DetailMedia offer={detail} />
      <Headline offer={priced(detail)} />
      <View style={styles.block}>
        <Facts offer={detail} />
        {isGroupBuy(detail.specialType) && <ReferencePictures urls={detail.image_urls} />}
        <Interest offer={detail} />
      </View>
      {shop && (
        <View style={styles.shop}>
          <ShopHead
            shop={shop}
            companyId={shop.companyId ?? detail.companyId}
            address={shopAddress(shop, ' | ')}
          >
            <Text style={styles.visit}>查看此店</Text>
          </ShopHead>
        </View>
      )}
      <Grid>
        {others.map((offer, index) => (
          <OfferCell key={index} offer={priced(offer)} />
        ))}
      </Grid>
    </Body>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 10 },
  notice: {
    paddingVertical: 10,
    paddingHorizontal: pageMargin2,
    fontSize: 13,
    lineHeight: 19,
    textAlign: 'center',
    color: colors.accentDeep,
    backgroundColor: colors.accentPale,
  },
  block: { gap: pageMargin2, marginTop: 10, padding: pageMargin2, backgroundColor: colors.white },
  shop: { marginTop: 10 },
  visit: {
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 13,
    borderColor: colors.accent,
    fontSize: 12,
    lineHeight: 24,
    color: colors.accent,
  },
});
