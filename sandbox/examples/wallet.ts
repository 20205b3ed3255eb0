import type { walletRoutes } from '@/features/wallet/routes';
import { TATTOOIST_CARD } from '../seed/users';
import type { Examples } from './example';

const user = 'tattooist';

export const walletExamples: Examples<typeof walletRoutes> = {
  AccountDetails: { title: '账户明细', user },
  BandingBankCard: { title: '绑定银行卡', user: 'owner', params: { backTime: 1 } },
  CanWithdrawCash: { title: '提现', user, params: { waitDrawAmount: 2860.5 } },
  CommonMember: { title: '普通会员权益', user },
  DismissAdCard: { title: '免广告卡', user: 'fan' },
  FanMyOrdersWrapper: { title: '爱好者的订单', user: 'fan' },
  HasWithdrawCash: { title: '已提现', user },
  InTrade: { title: '交易中', user },
  InWithdraw: { title: '提现中', user },
  MyBankCard: { title: '我的银行卡', user, params: { bankcard: TATTOOIST_CARD } },
  OpenCommonMember: { title: '开通普通会员', user },
  OpenSuperMember: { title: '开通超级会员', user },
  OrderAndIncome: { title: '订单与收入', user },
  OrderManage: { title: '订单管理', user },
  OrdersWrapper: { title: '我的订单', user },
  SelectMembership: { title: '会员领取', user: 'owner' },
  SuperMember: { title: '超级会员权益', user },
  UsedDismissAdCardList: { title: '用过的免广告卡', user: 'fan' },
};
