import { ids } from './ids';

export type SandboxUser = 'fan' | 'tattooist' | 'owner' | 'staff' | 'tourist';

/** The password of every seeded account. */
export const PASSWORD = 'quorlin123';

/** The code that every text message and voice call would carry. */
export const CAPTCHA = '123456';

/** Its value is the signed-in user's id. */
export const SESSION_COOKIE = 'quorlin_session';

/** User 10001 has the number 13800010001, and so on. */
export const phoneOf = (userId: string) => `138000${userId}`;

const accountOf = (userId: string) => ({ userId, phone: phoneOf(userId), password: PASSWORD });

export const personas = {
  fan: accountOf(ids.users.fan),
  tattooist: accountOf(ids.users.tattooist),
  owner: accountOf(ids.users.owner),
  staff: accountOf(ids.users.staff),
} satisfies Record<Exclude<SandboxUser, 'tourist'>, object>;
