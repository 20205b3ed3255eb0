import { navigation } from '@/app/navigation/navigation';
import { Membership } from './types';

export const openMembership = () => navigation.push('SelectMembership');

/** The `rightTitle` of the membership tip for a user of this level. */
export const membershipLinkText = (membership: number | undefined) =>
  membership === Membership.super ? '查看权益' : '免费开通';
