/*
 * Builds share links with the id in the URL fragment, which browsers do not send to the server.
 */
import { settings } from '@/app/settings/settings';

export const setShareLink = (_id: string) => `${settings.webUrl}/n/pictures#/${_id}`;

export const pictureShareLink = (_id: string) => `${settings.webUrl}/n/pictures#/detail/${_id}`;
