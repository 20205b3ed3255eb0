/*
 * Turns an exhibition's raw fields into the strings shown for it, and takes the link out of a
 * description.
 */
import { dateStrFormat } from '@/components/dateFormat';
import type { Exhibition } from './api';

export const timeText = ({ stop_time }: Exhibition) => dateStrFormat(stop_time, 'MM-DD HH:mm');

export const placeText = ({ sponsorCity = '', sponsorName = '' }: Exhibition) =>
  `${sponsorCity}  ${sponsorName}`;

export const typeText = ({ exhibitionType }: Exhibition) => (exhibitionType === 1 ? '纹身展' : '交流会');

/**
 * The suffix is added only to a non-empty address; without images the result is undefined.
 */
export function coverOf({ image_urls }: Exhibition) {
  const url = image_urls?.[0];
  return url && `${url}?imageView2/2/w/252`;
}

/** A description's text around its one link, which is written between "<a>" and "</a>". */
export function splitLink(text: string) {
  // The closing tag is optional and the address is trimmed: 'see <a> x' gives 'see ', 'x' and ''.
  // Without '<a>' nothing matches and the result is undefined.
  const [, before, address, after = ''] = /^([\s\S]*?)<a>([\s\S]*?)(?:<\/a>([\s\S]*))?$/.exec(text) ?? [];
  return address === undefined ? undefined : { before, address: address.trim(), after };
}

export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);
