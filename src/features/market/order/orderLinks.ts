/*
 * Builds the web addresses that an order leads to: the carrier's tracking page and two pages of
 * the web shop, which both get the order's id through one helper.
 */
import { buildAddress } from '@/app/http/encoding';
import { settings } from '@/app/settings/settings';

/** `com` is the carrier's code. */
export const parcelLink = (com: string | undefined, postNo: string) =>
  buildAddress(settings.parcelTrackerUrl, '/index_all.html', { type: com ?? '', postid: postNo });

const orderPage = (path: string, orderId: string) =>
  buildAddress(settings.webUrl, path, { _id: orderId, type: 'order' });

export const lotteryLink = (orderId: string) => orderPage('/turntable/', orderId);

export const redPacketLink = (orderId: string) => orderPage('/share_red_packet/', orderId);
