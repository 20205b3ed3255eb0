/*
 * Shared ending of free and paid sign-ups: listeners hear of it first, then the form closes and
 * its callback pushes the success page.
 */
import { EventBus } from '@/app/eventBus';
import { navigation } from '@/app/navigation/navigation';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import { toast } from '@/app/toast';

/** The success page takes the form's place. */
export function finishSignUp(nav: ScreenNav, workVoteId: string) {
  EventBus.fire('saveProgress');
  toast('报名成功');
  nav.close(false, () => navigation.push('WorkVoteSignUpSuccess', { workVoteId }));
}
