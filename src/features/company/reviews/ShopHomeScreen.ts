import { getCompanyHomeAPI, type CompanyHome } from '@/app/api/company';
import type { RouteName } from '@/app/navigation/routeParams';
import type { Id } from '@/app/records/common';
import { toastMessage } from '@/app/toast';
import { WhiteScreen } from '@/components/uiKit';

export type LoadedShop = Pick<CompanyHome, 'company' | 'clerks'>;

/** A page that stays empty until it has a shop and its tattooists. */
export abstract class ShopHomeScreen<
  Route extends RouteName,
  State extends LoadedShop = LoadedShop,
> extends WhiteScreen<Route, State> {
  protected abstract get companyId(): Id;

  override onMount() {
    void this.load();
  }

  private async load() {
    const res = await getCompanyHomeAPI(this.companyId);
    if (!res.isOk) return toastMessage(res);
    const { company, clerks } = res.data.data ?? {};
    this.setState({ company, clerks });
  }
}
