import { putHXServiceAPI } from '@/app/api/company';
import { getManageListAPI, type Clerk } from '@/app/api/companyTeam';
import { EventBus } from '@/app/eventBus';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import { toast, toastFailure } from '@/app/toast';
import { AtTattooerItem } from '@/components/cards/AtTattooerItem';
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Divider, type Row } from '@/components/uiKit';
import { contactLabel } from './teamRules';

/** Chooses who answers the shop's private messages. */
export class CompanyMessageScreen extends WhiteListScreen<'CompanyMessage', Clerk> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="选择店铺私信联系人" />;
  }

  override getDataByApi() {
    return getManageListAPI(this.navigationParams.companyId);
  }

  override canLoadMore() {
    return false;
  }

  override renderItem = ({ item }: Row<Clerk>) => (
    <>
      <AtTattooerItem user={item} onPress={() => this._choose(item)} />
      <Divider inset={pageMargin2} />
    </>
  );

  private readonly _choose = this.nav.sendAndLeave(async (member: Clerk) => {
    const { userId = '' } = member;
    const { companyId } = this.navigationParams;
    const res = await putHXServiceAPI(userId, companyId);
    if (!res.isOk) return toastFailure(res);
    const label = contactLabel(member) ?? '';
    EventBus.fire('ChoicePersonNotification', { label, userId, companyId });
    ReVoravaduz.choicePerson(label);
    this.close();
    toast('选择成功');
  });
}
