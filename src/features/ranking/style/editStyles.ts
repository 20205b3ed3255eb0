import { goEditByStep } from '@/app/navigation/openProfileStep';
import type { UserInfo } from '@/app/records/user';

const STYLES_STEP = 9;

/** Opens the profile wizard where a tattooist names their styles, which is the way into those styles' rankings. */
export const editStyles = (user: UserInfo) => goEditByStep(user, STYLES_STEP);
