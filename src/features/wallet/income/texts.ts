/*
 * Turns codes and times from the wallet's data into the Chinese words its rows show. Statuses are
 * looked up by number and role, movements by their kind, and a code without words gives empty
 * results instead of an error.
 */
import { dateStrFormat, type DateInput } from '@/components/dateFormat';
import { Movement, type AccountStreamItem } from '../types';

/** By `orderStatus`. The tattooist reads the customer's text unless there is a second. */
const STATUS_TEXTS: Record<number, [customer: string, tattooist?: string]> = {
  1: ['订单已取消', '用户已取消订单'],
  2: ['纹身师取消订单', '订单已取消'],
  4: ['等待付款', '等待用户付款'],
  7: ['等待纹身师确认', '待确认'],
  8: ['等待用户确认'],
  9: ['等待用户确认付款'],
  10: ['待服务'],
  11: ['商家强行确认'],
  12: ['商家确认且确认未超过1小时'],
  13: ['订单确认超时'],
  14: ['订单已拒绝'],
  15: ['付款超时'],
  20: ['服务结束'],
  30: ['等待商家处理', '等待处理'],
  32: ['已退款'],
  34: ['拒绝退款'],
  50: ['服务已完成'],
};

export function appointmentStatus(orderStatus: number | undefined, isTattoo: boolean) {
  // The second default reads the first, so their order matters. Status 8 has one text and gives
  // both sides "等待用户确认"; a missing status looks up 0, finds no entry and ends as ''.
  const [customer = '', tattooist = customer] = STATUS_TEXTS[orderStatus ?? 0] ?? [];
  return isTattoo ? tattooist : customer;
}

/** The day and its half, such as "2024-03-05 下午". */
export function halfDay(time: DateInput) {
  // Compares the hour alone: 11:59 gives 11 and is morning, 12:00 gives 12 and is afternoon.
  const isMorning = Number(dateStrFormat(time, 'H')) < 12;
  return dateStrFormat(time, `YYYY-MM-DD ${isMorning ? '上午' : '下午'}`);
}

interface MovementTexts {
  title?: string;
  /** Follows the title. */
  bankNote?: string;
  counterpart?: string;
}

/**
 * Missing people or card details become empty strings, so a label such as "转账人：" stays without a
 * name. A kind outside the four cases yields no texts at all.
 */
export function movementTexts({ type, from, to, bankcard = {} }: AccountStreamItem): MovementTexts {
  const payer = from?.userInfo?.nickname ?? '';
  const { name = '', bankName = '', anonymityNum = '' } = bankcard;
  switch (type) {
    case Movement.transferIn:
      return { title: '转账收款', counterpart: `转账人：${payer}` };
    case Movement.transferOut:
      return { title: '转账支付', counterpart: `收款人：${to?.userInfo?.nickname ?? ''}` };
    case Movement.orderPayment:
      return { title: '订单收款', counterpart: `付款人：${payer}` };
    case Movement.withdrawal:
      return { title: '提现', bankNote: `(${bankName} 尾号${anonymityNum})`, counterpart: `持卡人：${name}` };
    default:
      return {};
  }
}
