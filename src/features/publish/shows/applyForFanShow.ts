import { pickPictures } from '@/app/host/pickedPaths';
import { navigation } from '@/app/navigation/navigation';
import { asLocalPicture, MAX_PICTURES } from '@/app/upload/pictures';

/** Lets the user pick photos, then opens the application form with them. */
export async function applyForFanShow() {
  const paths = await pickPictures(MAX_PICTURES);
  if (paths.length > 0)
    navigation.push('RNIssueShow', { imagesData: JSON.stringify(paths.map(asLocalPicture)) });
}
