/*
 * Builds the bubble menu behind a video's more button. The author is offered deletion and other
 * viewers a report, and a GM also gets the entry that leads to the staff menu. An entry closes the
 * menu first and runs its action only if the login gate lets the viewer through.
 */
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { AccuseType } from '@/app/records/accuseTypes';
import { sameId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import { isGM } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import { BubbleMenu } from '@/components/menus/BubbleMenu';
import { useDeleteOwnFeed } from '@/features/feed/actions/remove';
import { MORE_MENU_Y } from './VideoBlock';

interface Props {
  visible: boolean;
  feed: Feed;
  onManage: () => unknown;
  onClose: () => unknown;
}

function reportVideo({ _id: feedId, title, content, feed_video_cover_url }: Feed) {
  // The report page gets an empty string, not undefined, for a video without a cover.
  const image = feed_video_cover_url ?? '';
  navigation.push('Accuse', { accuseType: AccuseType.video, feedId, title, content, image });
}

/** What the more button offers: delete or report, and for staff their own menu. */
export function VideoMenu({ visible, feed, onManage, onClose }: Props) {
  const viewer = useOwnerInfo();
  const remove = useDeleteOwnFeed({ isFromDetail: true });
  // Must stay below the hooks, which React needs to run in the same order on each render, hidden
  // or not.
  if (!visible) return null;

  const entry = (title: string, action: () => unknown) => ({
    title,
    onPress() {
      onClose();
      if (passesLogin()) action();
    },
  });
  const entries = [
    sameId(feed.userInfo?.userId, viewer.userId)
      ? entry('删除', () => remove(feed._id))
      : entry('举报', () => reportVideo(feed)),
    ...(isGM(viewer) ? [entry('管理', onManage)] : []),
  ];
  return <BubbleMenu light pageY={MORE_MENU_Y} entries={entries} onCancel={onClose} />;
}
