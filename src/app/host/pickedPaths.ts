import { isIOS } from '@/platform/os';
import { notePick } from './lastPick';
import { SelectImages } from './SelectImages';

/** The local paths in an answer of the host's picker. An empty answer holds none. */
export function pickedPaths(answer: string | null | undefined): string[] {
  return (answer ?? '').split(isIOS ? '#' : '##').filter(Boolean);
}

/** Waits for any pick of `SelectImages`. A cancelled or failed one gives an empty list. */
export function awaitPickedPaths(pick: Promise<string>): Promise<string[]> {
  return pick.then(pickedPaths, () => []);
}

/** Lets the user pick up to `count` pictures. Only iOS receives `flag`. `grid` tells apart the grids of one screen. */
export function pickPictures(count: number, flag = false, grid?: unknown): Promise<string[]> {
  notePick(grid);
  return awaitPickedPaths(SelectImages.select(count, flag));
}

/** Lets the user take a photo. */
export function takePhoto(): Promise<string[]> {
  notePick();
  return awaitPickedPaths(SelectImages.onClickCamera());
}

/** Lets the user pick and crop one picture. iOS answers its path alone, which may hold a "#". */
export async function pickCroppedPicture(): Promise<string | undefined> {
  notePick();
  const answer = await SelectImages.selectAndCrop(1).catch(() => undefined);
  return answer?.split('##').find(Boolean);
}
