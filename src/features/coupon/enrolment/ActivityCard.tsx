/*
 * Draws one activity as a banner with its countdown, and picks from the shop's participation what
 * a tap does: show the details, show the exit page, or hand the item to `signUp`. It has no clock
 * of its own, so it counts down only when the parent passes a newer `now`.
 */
import { navigation } from '@/app/navigation/navigation';
import { Touchable } from '@/components/uiKit';
import { ActivityBanner } from '../components/ActivityBanner';
import { TimeToEnrol } from '../components/TimeToEnrol';
import { secondsToEnrol } from '../timeLeft';
import { Participation, type CompanyActivity } from '../types';

interface Props {
  item: CompanyActivity;
  /** The page's clock, in milliseconds. */
  now: number;
  signUp: (item: CompanyActivity) => unknown;
}

/** A running activity. It is gone once its time is over. */
export function ActivityCard({ item, now, signUp }: Props) {
  const seconds = secondsToEnrol(item, now);
  if (seconds === 0) return null;
  // Anything but enrolled or exited, a missing value included, leads to `signUp`.
  const part = Number(item.participate);

  function open() {
    if (part === Participation.enrolled) navigation.push('ActivityDetail', { activitiesId: item._id });
    else if (part === Participation.exited) navigation.push('ExitDetail', { data: item });
    else signUp(item);
  }

  return (
    <Touchable activeOpacity={0.8} onPress={open}>
      <ActivityBanner activity={item} veiled={part === Participation.exited}>
        <TimeToEnrol seconds={seconds} />
      </ActivityBanner>
    </Touchable>
  );
}
