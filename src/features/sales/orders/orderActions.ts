import { specialOrderConfirm, specialOrderRefund, type SpecialTattooOrder } from '@/app/api/specialOrders';
import { EventBus } from '@/app/eventBus';
import { isReplyLost, type ApiResponse } from '@/app/http/response';
import { oneAtATime } from '@/app/oneAtATime';
import { toast, toastFailure } from '@/app/toast';

/** Records that a change has overtaken. Their buttons show until the reload has come, and load again should it have failed. */
const outdated = new WeakSet<SpecialTattooOrder>();

const reloadOrders = () => EventBus.fire('specialTattooCommentSubmitSuccess');

// One lock for each order, which its card and its detail share.
const change = oneAtATime(
  async (order: SpecialTattooOrder, request: () => Promise<ApiResponse>, doneText: string) => {
    if (outdated.has(order)) return reloadOrders();
    const res = await request();
    if (!res.isOk) {
      toastFailure(res);
      // The other side may have changed the order meanwhile.
      if (!isReplyLost(res)) reloadOrders();
      return;
    }
    outdated.add(order);
    toast(doneText);
    reloadOrders();
  },
  (order) => order._id,
);

export const finishOrder = (order: SpecialTattooOrder, sector?: number) =>
  change(order, () => specialOrderConfirm(order._id, sector), '完成订单成功');

export const orderRefund = (order: SpecialTattooOrder) =>
  change(order, () => specialOrderRefund(order._id), '主动退款成功');
