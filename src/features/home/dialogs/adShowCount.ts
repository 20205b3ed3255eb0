import type { HomePageData } from '@/app/api/home';
import { storage } from '@/app/storage/storage';

/** Counts one load of the home page against the picture's limit. Answers whether this load may still show it. */
export async function takeAdShowing({ img, limit = 0 }: NonNullable<HomePageData['homeDialogBanner']>) {
  if (!img) return false;
  const shown = (await storage.find<{ value?: number } | null>(img))?.value ?? 0;
  const isDue = limit > shown;
  if (isDue) void storage.save({ key: img, data: { value: shown + 1 } });
  return isDue;
}
