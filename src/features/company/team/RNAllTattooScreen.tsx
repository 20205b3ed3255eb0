/*
 * Lists the clerks of one company as cards and lets the signed-in user leave that shop. The card,
 * the sheet and the screen are joined by a ref and a callback: a card's request toggles the sheet,
 * and its confirmation runs the exit here. A successful exit announces the team change before the
 * screens close.
 */
import { createRef } from 'react';
import { deleteCompanyClerkAPI, getClerksListAPI, type Clerk } from '@/app/api/companyTeam';
import { toast, toastMessage } from '@/app/toast';
import { CommonWithoutBottomLineNavBar, ListScreen, type Row } from '@/components/uiKit';
import { ShopClerkCard } from './ShopClerkCard';
import { ShopLeaveSheet } from './ShopLeaveSheet';
import { teamChanged } from './teamChanged';

export class RNAllTattooScreen extends ListScreen<'RNAllTattoo', Clerk> {
  private readonly leaveSheet = createRef<ShopLeaveSheet>();

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="旗下纹身师" />;
  }

  override getDataByApi() {
    return getClerksListAPI(this.navigationParams.companyId);
  }

  /**
   * `getDataByApi` takes no page, so loading more would only ask for the same list again.
   */
  override canLoadMore() {
    return false;
  }

  override _getSeparatorHeight() {
    return 8;
  }

  /**
   * The id that the card hands to `showSheet` is dropped, because the exit takes the user from
   * `ownerInfo`.
   */
  override renderItem = ({ item }: Row<Clerk>) => (
    <ShopClerkCard item={item} showSheet={() => this.leaveSheet.current?.toggle()} />
  );

  override renderFloatViews() {
    return <ShopLeaveSheet ref={this.leaveSheet} question="您确认要退出本店" exit={this._exitShop} />;
  }

  private readonly _exitShop = this.nav.sendAndLeave(async () => {
    // A failed reply shows its message and returns, so nothing is announced and no screen closes.
    const res = await deleteCompanyClerkAPI(this.navigationParams.companyId, this.ownerInfo.userId ?? '');
    if (!res.isOk) return toastMessage(res);
    toast('退出成功');
    teamChanged();
    // The shop's page beneath would still show the member.
    this.closeScreens(2);
  });
}
