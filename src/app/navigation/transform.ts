/*
 * Turns a link into a route path. The app's own scheme is cut off and the rest looked up in the
 * alias table, or kept as it is; a bare alias works too, but a bare unknown link gives undefined.
 */
import qs from 'qs';
import { appName } from '../globals';
import { settings } from '../settings/settings';

const LINKS = new Map([
  ['tattooPreferentialList', 'Sales'],
  ['circles/question', 'Questions'],
  ['circles/showFans', 'FanShow'],
  ['circles/secondHand', 'SecondHands'],
  ['circles/job', 'JobsWrapper'],
  ['circles/topics', 'TopicsMenu'],
]);

/** The route path of an in-app link, or nothing for a link that leads elsewhere. */
export function transform(link: string, params: { title?: string } = {}): string | undefined {
  const scheme = `${appName()}://`;
  if (link.startsWith(scheme)) {
    const rest = link.slice(scheme.length);
    return LINKS.get(rest) ?? rest;
  }

  // The query is split off first, so that the address compares equal with or without a closing
  // slash. With channelId=7 and the title "News" the path is "Articles/7/News".
  const [address, query = ''] = link.split('?');
  const { channelId } = qs.parse(query);
  if (address?.replace(/\/$/, '') === `${settings.webUrl}/articleList` && typeof channelId === 'string') {
    return `Articles/${channelId}/${params.title ?? ''}`;
  }
  return LINKS.get(link);
}
