/*
 * Offers the kinds of special-price tattoo with their texts for browsing, and pushes the offer
 * list for the tapped kind without checking the user's rights.
 */
import { navigation } from '@/app/navigation/navigation';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';
import { KindCards } from './KindCards';

/** The choice of the kind to browse. */
export class SalesTattooFilterScreen extends WhiteScreen<'SalesTattooFilter'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="特价纹身" />;
  }

  override renderBody() {
    return (
      <KindCards
        purpose="browse"
        onChoose={(specialType) => navigation.push('SalesTattooList', { specialType })}
      />
    );
  }
}
