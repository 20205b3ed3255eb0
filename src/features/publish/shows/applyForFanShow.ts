import { pickPictures } from '@/app/host/pickedPaths';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import { asLocalPicture, MAX_PICTURES } from '@/app/upload/pictures';

/** Lets the user pick photos, then opens the application form with them. */
export async function applyForFanShow(nav: ScreenNav) {
  const paths = await pickPictures(MAX_PICTURES);
  if (paths.length > 0) nav.push('RNIssueShow', { imagesData: JSON.stringify(paths.map(asLocalPicture)) });
}
