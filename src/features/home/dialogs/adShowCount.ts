import { storage } from '@/app/storage/storage';
import type { HomePageData } from '../homeApi';

/** Counts one load of the home page against the picture's limit. Answers whether this load may still show it. */
export async function takeAdShowing({ img, limit = 0 }: NonNullable<HomePageData['homeDialogBanner']>) {
  if (!img) return false;
  const shown = (await storage.findValue<number>(img)) ?? 0;
  const isDue = limit > shown;
  if (isDue) void storage.saveValue(img, shown + 1);
  return isDue;
}
