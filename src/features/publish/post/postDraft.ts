import type { FeedDraft } from '@/app/api/publishing';
import { FeedType } from '@/app/records/feed';
import type { Topic } from '@/app/records/topic';
import type { UserInfo } from '@/app/records/user';

interface PostParts {
  content: string;
  /** Upload keys; absent without pictures. */
  images?: string[];
  topic?: Topic;
  atUser?: UserInfo;
}

const CONTACT_WORDS = /微信|电话|手机号/;

export const holdsContactWords = (text: string) => CONTACT_WORDS.test(text);

function typeOf({ content, images, topic }: PostParts) {
  if (topic) return FeedType.circlePost;
  if (!content) return FeedType.mediaOnly;
  return images ? FeedType.textWithPictures : FeedType.text;
}

/** The record of a post, without the fields that it has nothing for. */
export function postDraft(parts: PostParts): FeedDraft {
  const { content, images, topic, atUser } = parts;
  return {
    type: typeOf(parts),
    ...(content && { content }),
    ...(images && { image_urls: images }),
    ...(topic && { topicId: topic.topicId }),
    ...(atUser?.userId !== undefined && { atUserIds: [atUser.userId] }),
  };
}
