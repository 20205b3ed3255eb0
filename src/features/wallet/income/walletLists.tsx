/*
 * Defines the four list pages behind the wallet summary. A shared base draws the title bar and
 * passes the list's offset to a page function, so that a concrete screen supplies just a title,
 * that function and a way to draw an item. Both withdrawal lists draw their items with the same
 * function.
 */
import type { Listed } from '@/app/http/paging';
import type { ApiResponse } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { isTattoo } from '@/app/roles';
import { CommonWithoutBottomLineNavBar, ListScreen, type Row } from '@/components/uiKit';
import { ManuscriptOrderCard } from '@/features/manuscript/orders/ManuscriptOrderCard';
import type { AccountStreamItem, DrawBillItem } from '../types';
import {
  getAccountStreamAPI,
  getWalletDrawDoneListAPI,
  getWalletUnconfirmedListAPI,
  getWalletWitDrawListAPI,
  type Deal,
} from '../walletApi';
import { AppointmentOrderItem } from './AppointmentOrderItem';
import { DrawBillRow } from './DrawBillRow';
import { StreamRow } from './StreamRow';

/**
 * Must be compared strictly with `orderType`; a deal without one is drawn as an appointment.
 */
const MANUSCRIPT_ORDER = 3;

abstract class WalletListScreen<Route extends RouteName, Item> extends ListScreen<Route, Item> {
  /**
   * Subclasses set these as fields, which don't exist yet while the base constructor runs. They
   * are therefore read inside methods, and a constructor here must not use them.
   */
  protected abstract readonly title: string;
  protected abstract readonly getPage: (index: number) => Promise<ApiResponse<Listed<Item>>>;

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title={this.title} />;
  }

  /**
   * The first page and later ones are fetched alike, as the offset tells them apart: 0 at first,
   * then 20 after a full page of 20.
   */
  override getDataByApi(_isMore: boolean, offset: number) {
    return this.getPage(offset);
  }
}

export class InTradeScreen extends WalletListScreen<'InTrade', Deal> {
  protected override readonly title = '交易中';
  protected override readonly getPage = getWalletUnconfirmedListAPI;

  /**
   * An arrow field keeps `this` bound when the list calls it, which is needed to read `ownerInfo`.
   * The role is worked out for each item drawn and picks the wording on the appointment card.
   */
  override renderItem = ({ item }: Row<Deal>) =>
    item.orderType === MANUSCRIPT_ORDER ? (
      <ManuscriptOrderCard data={item} />
    ) : (
      <AppointmentOrderItem data={item} isTattoo={isTattoo(this.ownerInfo)} />
    );
}

/**
 * Needs nothing from a screen, so it stands outside the classes and both share one function.
 */
const renderDrawBill = ({ item }: Row<DrawBillItem>) => <DrawBillRow bill={item} />;

export class InWithdrawScreen extends WalletListScreen<'InWithdraw', DrawBillItem> {
  protected override readonly title = '提现中';
  protected override readonly getPage = getWalletWitDrawListAPI;

  override renderItem = renderDrawBill;
}

export class HasWithdrawCashScreen extends WalletListScreen<'HasWithdrawCash', DrawBillItem> {
  protected override readonly title = '已提现';
  protected override readonly getPage = getWalletDrawDoneListAPI;

  override renderItem = renderDrawBill;
}

export class AccountDetailsScreen extends WalletListScreen<'AccountDetails', AccountStreamItem> {
  protected override readonly title = '账户明细';
  protected override readonly getPage = getAccountStreamAPI;

  /**
   * The first row gets the band above it and the others a divider, so the index has to be that of
   * the whole list.
   */
  override renderItem = ({ item, index }: Row<AccountStreamItem>) => (
    <StreamRow record={item} isFirst={index === 0} />
  );
}
