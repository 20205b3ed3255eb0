import type { BankCard, UserInfo } from '@/app/records/user';
import type { DateInput } from '@/components/dateFormat';

/** Shown as the server sends it. */
export type Yuan = number | string;

export interface UserWallet {
  /** Of deals in trade. It can be withdrawn seven days after the deal. */
  unconfirmedAmount?: Yuan;
  /** Can be withdrawn now. */
  waitDrawAmount?: Yuan;
  /** On its way to the bank card. */
  drawingAmount?: Yuan;
  drawDoneAmount?: Yuan;
}

/** A tattoo that a customer has booked. */
export interface AppointmentOrder {
  _id?: string;
  orderStatus?: number;
  customerInfo?: Pick<UserInfo, 'avatar' | 'nickname'>;
  tattooistAvatar?: string;
  tattooistName?: string;
  /** What the customer wants. */
  remark?: string;
  /** The wanted date. */
  orderTime?: DateInput;
  createdTime?: DateInput;
}

/** One withdrawal. */
export interface DrawBillItem {
  /** The bills that it covers. */
  billIds?: string[];
  amount?: Yuan;
  createdTime?: DateInput;
}

export const Movement = { transferIn: 1, transferOut: 2, orderPayment: 3, withdrawal: 4 } as const;

/** The `recordType` of an income. Any other is an expense. */
export const INCOME = 1;

export interface AccountStreamItem {
  recordType?: number;
  /** One of `Movement`. */
  type?: number;
  amount?: Yuan;
  created?: DateInput;
  from?: { userInfo?: UserInfo };
  to?: { userInfo?: UserInfo };
  /** Where a withdrawal went. `anonymityNum` is the tail of the card number. */
  bankcard?: Pick<BankCard, 'name'> & { bankName?: string; anonymityNum?: string };
}
