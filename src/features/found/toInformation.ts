import { navigation } from '@/app/navigation/navigation';
import type { ArticleSummary } from './types';

/** Has the host show an article. */
export function toInformation({ url, _id, title, img }: Partial<ArticleSummary>) {
  navigation.push('webViewArticle', { url, _id, title, img, image_urls: [img] }, true);
}
