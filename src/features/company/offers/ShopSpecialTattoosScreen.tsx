/*
 * Lists one shop's group buys in two columns and pages through them by offset. Either offer event
 * starts the list over, so a published or changed offer appears without leaving the screen. Owning
 * the shop adds a floating button for publishing.
 */
import { StyleSheet } from 'react-native';
import { getShopSalesList } from '@/app/api/specialOffers';
import { navigation } from '@/app/navigation/navigation';
import { sameId } from '@/app/records/common';
import { SpecialType, type SpecialTattoo } from '@/app/records/specialTattoo';
import { PublishButton } from '@/assets/brand/PublishButton';
import { CommonWithoutBottomLineNavBar, ListScreen, NavBar, Touchable, type Row } from '@/components/uiKit';
import { ShopSpecialCard } from './offerCards';

/** A shop's group buys. Its other kinds of offer show on its page alone. */
export class ShopSpecialTattoosScreen extends ListScreen<'ShopSpecialTattoos', SpecialTattoo> {
  override onMount() {
    this.listen('changeSpecialTattoo', this.reInit);
    this.listen('changeSpecialTattooList', this.reInit);
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="特价纹身" />;
  }

  /**
   * The offset alone selects the page, so a first load and a further one make the same call.
   */
  override getDataByApi(_isMore: boolean, offset: number) {
    return getShopSalesList(this.navigationParams.companyId, SpecialType.groupBuy, offset);
  }

  override renderNumColumns() {
    return 2;
  }

  override renderItem = ({ item, index }: Row<SpecialTattoo>) => (
    <ShopSpecialCard data={item} index={index} />
  );

  override renderFloatViews() {
    // Compares the user's shop with the one being shown, so visitors and members of other shops
    // get no button.
    if (!sameId(this.ownerInfo.companyId, this.navigationParams.companyId)) return null;
    return (
      <Touchable
        accessibilityLabel="发布特价纹身"
        style={styles.publish}
        onPress={() => navigation.push('SalesSelectList')}
      >
        <PublishButton size={60} />
      </Touchable>
    );
  }
}

const styles = StyleSheet.create({
  publish: { position: 'absolute', right: 20, bottom: 30 + NavBar.IphoneXTH },
});
