/*
 * Ties the wallet's route names to their screens and adds the types that go with them to three
 * app-wide interfaces. The `declare module` blocks exist only for the type checker, while
 * `walletRoutes` is the one value exported for use at run time. A new route needs an entry both in
 * `RouteParams` and in the table, under the same name.
 */
import type { RouteTable } from '@/app/navigation/routeTable';
import type { BankCard } from '@/app/records/user';
import { DismissAdCardScreen } from './adFree/DismissAdCardScreen';
import { UsedDismissAdCardListScreen } from './adFree/UsedDismissAdCardListScreen';
import { BandingBankCardScreen } from './bank/BandingBankCardScreen';
import { CanWithdrawCashScreen } from './bank/CanWithdrawCashScreen';
import { MyBankCardScreen } from './bank/MyBankCardScreen';
import {
  AccountDetailsScreen,
  HasWithdrawCashScreen,
  InTradeScreen,
  InWithdrawScreen,
} from './income/walletLists';
import { CommonMemberScreen } from './membership/CommonMemberScreen';
import { OpenCommonMemberScreen, OpenSuperMemberScreen } from './membership/openScreens';
import { SelectMembershipScreen } from './membership/SelectMembershipScreen';
import { SuperMemberScreen } from './membership/SuperMemberScreen';
import { FanMyOrdersWrapper } from './orders/FanMyOrdersWrapper';
import { OrderAndIncomeScreen } from './orders/OrderAndIncomeScreen';
import { OrderManageScreen } from './orders/OrderManageScreen';
import { OrdersWrapper } from './orders/OrdersWrapper';
import type { Yuan } from './types';

/**
 * Merges into the existing interface instead of replacing it. A route marked `undefined` takes no
 * parameters.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    AccountDetails: undefined;
    /** `backTime` is the number of screens to close after a binding. */
    BandingBankCard: { backTime?: number | string };
    /**
     * The amount is optional, so the screen has to cope with being opened without it.
     */
    CanWithdrawCash: { waitDrawAmount?: Yuan };
    CommonMember: undefined;
    DismissAdCard: undefined;
    FanMyOrdersWrapper: undefined;
    HasWithdrawCash: undefined;
    InTrade: undefined;
    InWithdraw: undefined;
    /**
     * The card may be absent, so the screen cannot count on having one.
     */
    MyBankCard: { bankcard?: BankCard };
    OpenCommonMember: undefined;
    OpenSuperMember: undefined;
    OrderAndIncome: undefined;
    OrderManage: undefined;
    OrdersWrapper: undefined;
    SelectMembership: undefined;
    SuperMember: undefined;
    UsedDismissAdCardList: undefined;
  }
}

/**
 * Both events carry no payload: a listener learns only that something happened and must fetch any
 * new figures itself.
 */
declare module '@/app/eventBus' {
  interface Events {
    /** The user has spent an ad-free card. */
    adFreeCardUsed: void;
    withdrawCashSuccess: void;
  }
}

declare module '@/app/host/hostEvents' {
  interface HostEvents {
    /** A task's video was watched to the end, and the server has credited it. */
    DismissAdCardRewardVideoWatchValidBack: void;
  }
}

/**
 * Each entry is a function that returns the component, not the component itself. `satisfies`
 * checks the table against `RouteTable` yet keeps the exact keys in its type, which a plain
 * annotation could widen.
 */
export const walletRoutes = {
  AccountDetails: () => AccountDetailsScreen,
  BandingBankCard: () => BandingBankCardScreen,
  CanWithdrawCash: () => CanWithdrawCashScreen,
  CommonMember: () => CommonMemberScreen,
  DismissAdCard: () => DismissAdCardScreen,
  FanMyOrdersWrapper: () => FanMyOrdersWrapper,
  HasWithdrawCash: () => HasWithdrawCashScreen,
  InTrade: () => InTradeScreen,
  InWithdraw: () => InWithdrawScreen,
  MyBankCard: () => MyBankCardScreen,
  OpenCommonMember: () => OpenCommonMemberScreen,
  OpenSuperMember: () => OpenSuperMemberScreen,
  OrderAndIncome: () => OrderAndIncomeScreen,
  OrderManage: () => OrderManageScreen,
  OrdersWrapper: () => OrdersWrapper,
  SelectMembership: () => SelectMembershipScreen,
  SuperMember: () => SuperMemberScreen,
  UsedDismissAdCardList: () => UsedDismissAdCardListScreen,
} satisfies RouteTable;
