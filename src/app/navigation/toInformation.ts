import { navigation } from './navigation';

type ArticleLink = Partial<Record<'_id' | 'url' | 'title' | 'img', string>>;

/** Has the host show an article. */
export function toInformation({ url, _id, title, img }: ArticleLink) {
  navigation.push('webViewArticle', { url, _id, title, img, image_urls: [img] }, true);
}
