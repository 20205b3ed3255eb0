import { knownRegionNames, regionNames } from '@/app/regions';
import type { AddressFields } from './types';

export const PHONE_LENGTH = 11;

/** A city that is its own province is named once. */
export const regionText = ({ province, city }: AddressFields) => regionNames(province, city).join('');

/** The line that an order shows, which always names the city. */
export const deliveryLine = ({ province, city, place = '' }: AddressFields) =>
  [...knownRegionNames(province, city), place].join('');

const isBlank = (text = '') => text.trim() === '';

/** What stops an address from being saved, if anything. */
export function addressFault({ receiver_name, phone = '', province, city, place }: AddressFields) {
  if (isBlank(receiver_name)) return '请填写收货人姓名';
  if (String(phone).length !== PHONE_LENGTH) return '请填写正确的手机号';
  if (!province) return '请选择省份';
  if (!city) return '请选择城市';
  return isBlank(place) ? '请填写详细街道地址' : undefined;
}

/** Takes the line breaks out of a text. Any other value comes back as it is. */
export const replaceLineBreak = <Value>(text: Value) =>
  typeof text === 'string' ? text.replace(/[\r\n]/g, '') : text;
