/*
 * Puts one offer into a grid cell and, beneath a divider, the strip of the shop that has it. An
 * offer without shop data still draws, because the logo, city and area are read through optional
 * chaining.
 */
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { knownRegionNames } from '@/app/regions';
import { ShopStrip } from '@/components/cards/ShopStrip';
import { Divider } from '@/components/uiKit';
import { OfferCell } from '../components/OfferCell';
import { thumbnailOf } from '../offerRules';

/** An offer above its shop, for a grid of two columns. */
export function SaleServiceItem({ data }: { data: SpecialTattoo }) {
  const shop = data.companyInfo;
  return (
    <OfferCell offer={data} sign="¥">
      <Divider inset={8} />
      <ShopStrip
        offer={data}
        logo={thumbnailOf(shop?.logo)}
        address={knownRegionNames(shop?.city, shop?.area).join(' · ')}
      />
    </OfferCell>
  );
}
