import { UMSocial } from '@/app/host/UMSocial';
import { feedLink, workLink } from '@/app/links';
import { FeedType, type Feed } from '@/app/records/feed';

type SharedWork = Pick<Feed, 'title' | 'image_urls' | 'userInfo'> & { productId: string };

/** A post that shows one of its author's portfolio works. */
export const isWorkPost = (feed: Feed): feed is Feed & { productId: string } =>
  feed.type === FeedType.textWithPictures && Boolean(feed.productId);

export function shareWork({ productId, title, image_urls, userInfo }: SharedWork) {
  void UMSocial.shareWeb({
    title,
    desc: `${userInfo?.nickname ?? ''}的纹身作品集`,
    img_url: image_urls?.[0],
    link_url: workLink(userInfo?.userId, productId),
  });
}

/** Shares the post's own page, whatever it shows. */
export function sharePost({ _id, content, image_urls, userInfo }: Feed) {
  void UMSocial.shareWeb({
    title: content || '纹身图案分享',
    desc: '点击查看Quorlin最新动态详情',
    img_url: image_urls?.[0] || userInfo?.avatar,
    link_url: feedLink(_id),
  });
}

export const shareFeed = (feed: Feed) => (isWorkPost(feed) ? shareWork(feed) : sharePost(feed));
