import { EventBus } from '@/app/eventBus';
import { navigation } from '@/app/navigation/navigation';
import { toast, toastError } from '@/app/toast';
import { deleteFeedAPI } from '../api';

export interface DeleteOrigin {
  /** The post's own screen is open, and closes. */
  isFromDetail?: boolean;
  /** A circle's page reloads in place of the community's lists. */
  isFromTopic?: boolean;
}

const CURRENT_TAB = -1;

export async function deleteOwnFeed(_id: string, { isFromDetail, isFromTopic }: DeleteOrigin) {
  const res = await deleteFeedAPI(_id);
  if (!res.isOk) return toastError('删除失败请重试！！！');
  if (isFromDetail) navigation.goBack();
  if (isFromTopic) EventBus.fire('TopicPublishReload');
  else EventBus.fire('PublishThenScrollTop', { tab: CURRENT_TAB });
  toast('删除成功');
}
