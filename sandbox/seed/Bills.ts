import type { Id } from '@/app/records/common';
import { refuse } from '../server/refuse';

export interface BillDraft {
  /** What the cashier shows. */
  subject: string;
  yuan: number | string;
  /** For an order that has its ids already, as a seeded one has. */
  order_id?: string;
  bill_id?: string;
  /** Makes the order's own record follow. Runs once. */
  onPaid?: (bill: Bill) => unknown;
}

export interface Bill extends BillDraft {
  order_id: string;
  bill_id: string;
  status: 'open' | 'paid' | 'closed';
  /** Of the latest charge. */
  channel?: string;
}

/** The one book of every order that is paid for, whichever server sold it. */
export class Bills {
  /** Oldest first. */
  readonly all: Bill[] = [];

  /** Answers what a request that creates an order answers. */
  open(draft: BillDraft) {
    const serial = 202600001 + this.all.length;
    const { order_id = `81${serial}`, bill_id = `92${serial}` } = draft;
    this.all.push({ ...draft, order_id, bill_id, status: 'open' });
    return { order_id, bill_id };
  }

  get(billId: Id | undefined) {
    return this.all.find(({ bill_id }) => bill_id === String(billId)) ?? refuse(404, '账单不存在');
  }

  /** Refuses a bill that can no longer be paid. */
  getOpen(billId: Id | undefined) {
    const bill = this.get(billId);
    if (bill.status !== 'open') refuse(400, bill.status === 'paid' ? '订单已支付' : '订单已关闭');
    return bill;
  }

  ofOrder(orderId: Id | undefined) {
    return this.all.findLast(({ order_id }) => order_id === String(orderId));
  }

  pay(billId: Id | undefined) {
    const bill = this.getOpen(billId);
    bill.status = 'paid';
    bill.onPaid?.(bill);
  }

  /** For a cancelled order. */
  close(orderId: Id | undefined) {
    const bill = this.ofOrder(orderId);
    if (bill?.status === 'open') bill.status = 'closed';
  }
}
