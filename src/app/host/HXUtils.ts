/*
 * Hands messaging requests to the host's module, in two ways. The first three calls need the
 * module, and being async they turn even an immediate throw into a rejection that the caller can
 * catch. The others go through `hostIfAny`, and answer undefined when there is nothing to call.
 */
import type { Id } from '../records/common';
import { hostModule, optionalHostModule } from './hostModule';
import type { TransferMessage } from './modules/messaging';

const host = () => hostModule('HXUtils');
const hostIfAny = () => optionalHostModule('HXUtils');

/** The host's messaging engine. All but the first three are skipped on a host that lacks them. */
export const HXUtils = {
  deleteConversation: async (userId: string) => host().deleteConversation(userId),
  isInBlackList: async (userId: Id) => host().isInBlackList(userId),
  addUserToBlackList: async (userId: Id, option: unknown) => host().addUserToBlackList(userId, option),

  // Module and method are checked separately, since a host may have the module and still lack this
  // method. Undefined therefore can mean that nothing was sent.
  sendProducts: (works: object[]) => hostIfAny()?.sendProducts?.(works),
  sendUser: (card: object, note: string) => hostIfAny()?.sendUser?.(card, note),
  sendSpecialtattoo: (offer: object, note: string) => hostIfAny()?.sendSpecialtattoo?.(offer, note),
  sendPay: (message: TransferMessage) => hostIfAny()?.sendPay?.(message),
  createGroup: () => hostIfAny()?.createGroup?.(),
  joinGroup: (groupId: string) => hostIfAny()?.joinGroup?.(groupId),
  // Both arguments are JSON text already; nothing is serialised here.
  sendRecruitApprenticeMessage: (learnerJson: string, admissionJson: string) =>
    hostIfAny()?.sendRecruitApprenticeMessage?.(learnerJson, admissionJson),
  sendReceiptMessage: (receiptJson: string) => hostIfAny()?.sendReceiptMessage?.(receiptJson),
  changeReceiptMessage: (orderId: string) => hostIfAny()?.changeReceiptMessage?.(orderId),
};
