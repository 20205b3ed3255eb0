import { NativeSameCityDialog } from '@/app/host/NativeSameCityDialog';
import { sales } from '@/app/host/sales';
import { regionName } from '@/app/regions';
import { isFirstSight } from '@/app/storage/seenMarks';
import { getOwnerInfo } from '@/app/store/store';

const SEEN_WITHOUT_LOCATION = 'OPENLOCATION';
const INVITED = 'RELEASEDYNAMICS';

/** The city to name in the invitation, or nothing while it is too early for one. */
async function cityToInviteTo(locatedCity: () => string | undefined) {
  if (await sales.location()) return locatedCity();
  // The first visit without a location is left to the banner that asks for one.
  return (await isFirstSight(SEEN_WITHOUT_LOCATION)) ? undefined : regionName(getOwnerInfo().city);
}

/** Has the host invite the user to post in their city, once on each device. */
export async function inviteOnce(locatedCity: () => string | undefined) {
  const city = await cityToInviteTo(locatedCity);
  if (city !== undefined && (await isFirstSight(INVITED))) NativeSameCityDialog.showReleaseDynamic(city);
}
