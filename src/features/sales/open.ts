/*
 * Pushes the screen of an offer or of a shop, given its id.
 */
import { navigation } from '@/app/navigation/navigation';
import type { Id } from '@/app/records/common';

export const openOffer = (_id: string) => navigation.push('SalesDetail', { _id });

export const openShop = (companyId: Id | undefined) => navigation.push('RNShop', { companyId });
