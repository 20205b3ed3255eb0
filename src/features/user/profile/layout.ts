import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';

const HEADER_H = 331;

/** The scroll offset at which the header has passed under the top bar. */
export const fillThreshold = (user: UserInfo) => (isTattoo(user) ? HEADER_H : HEADER_H - 70);

/** The ground of buttons and chips that lie on the background picture. */
export const GLASS = 'rgba(62,66,80,0.88)';
export const SOFT_WHITE = 'rgba(255,255,255,0.8)';
