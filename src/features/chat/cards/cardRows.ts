import type { RegionCode } from '@/app/records/common';
import { regionName } from '@/app/regions';
import type { UserCards } from '../cardApi';

const SHOP_CARD = 2;

/** What is read of a user's or a shop's card. The host is handed the whole record. */
export interface BusinessCard {
  type?: number;
  avatar?: string;
  nickname?: string;
  logo?: string;
  name?: string;
  province?: RegionCode;
  city?: RegionCode;
  address?: string;
}

/** A group's title, or a card. */
export interface CardRow {
  title?: string;
  card?: BusinessCard;
}

export const faceOf = ({ type, logo, name, avatar, nickname }: BusinessCard) =>
  type === SHOP_CARD ? { picture: logo, name } : { picture: avatar, name: nickname };

const withAddress = (shop: BusinessCard) => ({
  ...shop,
  address: `${regionName(shop.province)} · ${regionName(shop.city)}`,
});

export const followedRows = ({ follow = [] }: UserCards = {}): CardRow[] => follow.map((card) => ({ card }));

/** The rows of the first page. A group that the reply holds keeps its title even when it is empty. */
export function groupedRows(cards: UserCards = {}): CardRow[] {
  const { user, company, companyClerk, follow } = cards;
  const groups: [title: string, rows: CardRow[] | undefined][] = [
    ['我的名片', user && [{ card: user }]],
    ['店铺名片', company && [{ card: withAddress(company) }]],
    ['同店铺纹身师', companyClerk?.map((card) => ({ card }))],
    ['关注的人', follow && followedRows(cards)],
  ];
  return groups.flatMap(([title, rows]) => (rows ? [{ title }, ...rows] : []));
}
