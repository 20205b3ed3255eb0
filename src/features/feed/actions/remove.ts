import { EventBus } from '@/app/eventBus';
import { useNav } from '@/app/navigation/ScreenNav';
import { toast, toastError } from '@/app/toast';
import { useOneAtATime, useSendAndLeave } from '@/components/hooks';
import { deleteFeedAPI } from '../api';

export interface DeleteOrigin {
  /** The post's own screen is open, and closes. */
  isFromDetail?: boolean;
  /** A circle's page reloads in place of the community's lists. */
  isFromTopic?: boolean;
}

const CURRENT_TAB = -1;

/** Answers the action that deletes one of the user's own posts. */
export function useDeleteOwnFeed({ isFromDetail, isFromTopic }: DeleteOrigin) {
  const nav = useNav();

  async function remove(_id: string) {
    const res = await deleteFeedAPI(_id);
    if (!res.isOk) return toastError('删除失败请重试！！！');
    if (isFromDetail) nav.close();
    if (isFromTopic) EventBus.fire('TopicPublishReload');
    else EventBus.fire('PublishThenScrollTop', { tab: CURRENT_TAB });
    toast('删除成功');
  }

  const removeAndLeave = useSendAndLeave(remove);
  const removeRow = useOneAtATime(remove, (_id) => _id);
  return isFromDetail ? removeAndLeave : removeRow;
}
