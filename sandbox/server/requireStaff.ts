/*
 * Refuses the call with a 403 unless isGM accepts the user.
 */
import { isGM } from '@/app/roles';
import type { Call } from './Call';
import { refuse } from './refuse';

export function requireStaff({ user }: Pick<Call, 'user'>) {
  if (!isGM(user)) refuse(403, '没有权限');
}
