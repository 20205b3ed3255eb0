import type { RegionCode } from '@/app/records/common';

export interface AddressFields {
  receiver_name?: string;
  phone?: string;
  province?: RegionCode;
  /** Equal to `province` where that has no cities of its own. */
  city?: RegionCode;
  /** Street, number, building and room. */
  place?: string;
}

/** A delivery address. Both shops share the user's addresses. */
export interface MarketAddress extends AddressFields {
  _id?: string;
  /** 1 for the default address. */
  latestUse?: number;
}
