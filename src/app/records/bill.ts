/** What creating an order answers. */
export interface OrderBill {
  /** Polled for success. */
  order_id?: string;
  /** Charged. */
  bill_id?: string;
}

/** Handed unread to the host's payment module. */
export type PayCharge = object;

export type PayChannel = 'wx' | 'alipay';
