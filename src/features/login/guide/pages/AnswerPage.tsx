/*
 * Picks the page component for the answer that is being asked for and hands it the type and the
 * callback unchanged. It keeps no state: the chosen page reads the stored answer itself and
 * reports through nextAction.
 */
import { GuideChoice } from './GuideChoice';
import { GuideCity } from './GuideCity';
import { GuideGoals } from './GuideGoals';
import type { PageProps, AnswerType } from './GuidePage';
import { GuideQuestion } from './GuideQuestion';
import { GuideAvatar, GuideGender, GuideNickname, GuideWechat } from './profilePages';

/** The page that asks for one answer. */
export function AnswerPage({ type, nextAction }: PageProps<AnswerType>) {
  switch (type) {
    case 'duo1':
    case 'duo2':
      return <GuideChoice type={type} nextAction={nextAction} />;
    case 'huode':
      return <GuideGoals type={type} nextAction={nextAction} />;
    case 'xingbie':
      return <GuideGender type={type} nextAction={nextAction} />;
    case 'nicheng':
      return <GuideNickname type={type} nextAction={nextAction} />;
    case 'weixin':
      return <GuideWechat type={type} nextAction={nextAction} />;
    case 'touxiang':
      return <GuideAvatar type={type} nextAction={nextAction} />;
    case 'chengshi':
      return <GuideCity type={type} nextAction={nextAction} />;
    // Takes the types left over, wen1 to wen4. A new answer type without its own case lands here
    // and fails to compile until GuideQuestion has a question for it.
    default:
      return <GuideQuestion type={type} nextAction={nextAction} />;
  }
}
