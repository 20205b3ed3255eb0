import type { Call } from './Call';
import { refuse } from './refuse';

const ADMINISTRATOR = 110;

export function requireStaff({ user }: Pick<Call, 'user'>) {
  if ((user.role ?? 0) < ADMINISTRATOR) refuse(403, '没有权限');
}
