import { EventBus } from '@/app/eventBus';
import { useNav } from '@/app/navigation/ScreenNav';
import { toast, toastError } from '@/app/toast';
import { useOneAtATime, useSendAndLeave } from '@/components/hooks';
import { deleteFeedAPI } from '../api';

export interface DeleteOrigin {
  /** The post's own screen is open, and closes. */
  isFromDetail?: boolean;
  /** The circle's page reloads. */
  isFromTopic?: boolean;
}

const CURRENT_TAB = -1;

/** For whoever has deleted a post: it leaves every list. */
export const postDeleted = (_id: string) => EventBus.fire('PublishThenScrollTop', { tab: CURRENT_TAB, _id });

/** Answers the action that deletes one of the user's own posts. */
export function useDeleteOwnFeed({ isFromDetail, isFromTopic }: DeleteOrigin) {
  const nav = useNav();

  async function remove(_id: string) {
    const res = await deleteFeedAPI(_id);
    if (!res.isOk) return toastError('删除失败请重试！！！');
    if (isFromDetail) nav.close();
    if (isFromTopic) EventBus.fire('TopicPublishReload');
    postDeleted(_id);
    toast('删除成功');
  }

  const removeAndLeave = useSendAndLeave(remove);
  const removeRow = useOneAtATime(remove, (_id) => _id);
  return isFromDetail ? removeAndLeave : removeRow;
}
