import { ids } from './ids';

const { fan, tattooist } = ids.users;

/** The money that the fan and the tattooist have in their conversation of the host's chat. */
export const SEEDED_TRANSFER = {
  order_id: '8020260001',
  payerId: fan,
  payeeId: tattooist,
  amount: '200',
  remark: '锦鲤小图定金',
};

export const SEEDED_RECEIPT = {
  order_id: '8020260002',
  payerId: fan,
  payeeId: tattooist,
  amount: '680',
  remark: '小臂锦鲤的尾款',
};
