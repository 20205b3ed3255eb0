import type { Id } from '../../records/common';

/** "0" the payment has started, "1" paid, "-1" failed or cancelled; false when the payer closed the after-pay panel. */
export type ChatPayOutcome = '0' | '1' | '-1' | false;

/** One step of a transfer. The engine adds the message of that order, or updates it. */
export interface TransferMessage {
  /** The order's id. */
  _id?: string;
  /** The payee. */
  userId?: Id;
  /** Yuan, as typed. */
  price: string;
  remark: string;
  success: ChatPayOutcome;
}

/** A request for money. It travels as JSON text, with its fields in this order. */
export interface ReceiptMessage {
  /** Who is asked to pay. */
  userId?: Id;
  /** Yuan, as typed. */
  amount: string;
  remark: string;
  order_id?: string;
  status?: number;
}

/** The host's messaging engine. What is sent goes into the conversation that opened the calling screen. */
export interface HXUtilsModule {
  /** Answers "YES" when it is deleted. */
  deleteConversation(userId: string): Promise<string>;
  isInBlackList(userId: Id): Promise<unknown>;
  addUserToBlackList(userId: Id, option: unknown): Promise<unknown>;
  sendProducts?(works: object[]): void;
  sendUser?(card: object, note: string): void;
  sendSpecialtattoo?(offer: object, note: string): void;
  sendPay?(message: TransferMessage): void;
  createGroup?(): void;
  joinGroup?(groupId: string): void;
  /** Goes to this learner, whatever conversation is open. */
  sendRecruitApprenticeMessage?(learnerJson: string, admissionJson: string): void;
  sendReceiptMessage?(receiptJson: string): void;
  /** Marks that request as paid. */
  changeReceiptMessage?(orderId: string): void;
}
