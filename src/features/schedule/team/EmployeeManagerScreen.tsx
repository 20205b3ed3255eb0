import { SectionList } from 'react-native';
import {
  deleteManageClerkAPI,
  getManageClerkListAPI,
  getManagePartClerkListAPI,
  putManageClerkAPI,
} from '@/app/api/companyTeam';
import type { ApiResponse } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { toastFailure } from '@/app/toast';
import { ChoiceListDialog } from '@/components/dialogs/ChoiceListDialog';
import { colors } from '@/components/styles';
import { Dialog, FooterAction, PillButton, Screen } from '@/components/uiKit';
import { teamChanged } from '@/features/company/team/teamChanged';
import { TeamAction } from '@/features/company/team/teamRules';
import { shareInvitation } from './shareInvitation';
import { MemberRow, ShopHeading } from './teamRows';
import { memberAction, roleChoices, teamSections, type Member, type TeamSection } from './teamSections';

interface State {
  list: TeamSection[];
  /** The open dialog, and the member whose button opened it. */
  asking?: { step: 'manage' | 'transfer' | 'leave'; member: Member };
}

export class EmployeeManagerScreen extends Screen<'EmployeeManager', State> {
  private readonly loads = new LatestRequest(this.lifetime);

  override getInitState(): State {
    return { list: [] };
  }

  override onMount() {
    void this.load();
  }

  override getHeaderProps() {
    return { title: '店员管理', back: true };
  }

  override renderBody() {
    return (
      <SectionList<Member, TeamSection>
        sections={this.state.list}
        keyExtractor={(_member, index) => String(index)}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => <ShopHeading section={section} />}
        renderItem={({ item }) => this.renderMember(item)}
      />
    );
  }

  override renderFooter() {
    return this.isFullTime && <FooterAction text="邀请纹身师" onPress={this._invite} />;
  }

  override renderFloatViews() {
    const { asking, list } = this.state;
    if (!asking) return null;
    const { step, member } = asking;
    const question = { visible: true, onCancel: this._hide };
    if (step === 'transfer')
      return <Dialog {...question} title="是否转让主理人" onConfirm={() => this._transfer(member)} />;
    if (step === 'leave')
      return (
        <Dialog
          {...question}
          title="是否退出店铺"
          content="本操作不可逆"
          onConfirm={() => this._leave(member)}
        />
      );
    const choices = roleChoices(member, Boolean(list[0]?.company_sign));
    return (
      <ChoiceListDialog
        {...question}
        title="修改身份"
        itemArray={choices.map((choice) => ({ ...choice, type: 'change' }))}
        onPress={(_text, action) => this.choose(member, action)}
      />
    );
  }

  private renderMember(member: Member) {
    const step = memberAction(member, this.isOwner, this.isFullTime);
    const opensSchedule = this.isOwner && !this.navigationParams.isShop;
    return (
      <MemberRow
        member={member}
        onPress={opensSchedule ? () => navigation.push('ClerkSchedule', { choiceInfo: member }) : undefined}
      >
        {step && (
          <PillButton
            outlined
            text={step === 'manage' ? '管理' : '退出店铺'}
            color={this.isFullTime ? colors.accent : colors.muted}
            onPress={() => this.setState({ asking: { step, member } })}
          />
        )}
      </MemberRow>
    );
  }

  private get isFullTime() {
    return Boolean(this.navigationParams.isFullTime);
  }

  private get isOwner() {
    return this.state.list.at(-1)?.isOwner ?? false;
  }

  private async load() {
    const isCurrent = this.loads.begin();
    const res = await (this.isFullTime ? getManageClerkListAPI() : getManagePartClerkListAPI());
    if (!isCurrent() || !res.isOk) return;
    this.setState({
      list: teamSections(res.data.data ?? [], this.ownerInfo.userId, !this.navigationParams.isShop),
    });
  }

  private async reloadAfter(res: ApiResponse) {
    if (!res.isOk) return toastFailure(res);
    teamChanged();
    await this.load();
  }

  private choose(member: Member, action: number) {
    if (action === TeamAction.transfer) return this.setState({ asking: { step: 'transfer', member } });
    this._hide();
    return this._change(member, action);
  }

  private readonly _hide = () => this.setState({ asking: undefined });

  private readonly _change = oneAtATime(
    async ({ userId = '', companyId = '' }: Member, action: number) =>
      this.reloadAfter(await putManageClerkAPI(userId, action, companyId)),
    ({ userId }) => userId,
    (_member, action) => action,
  );

  private readonly _transfer = oneAtATime(async ({ userId = '', companyId = '' }: Member) => {
    const res = await putManageClerkAPI(userId, TeamAction.transfer, companyId);
    this._hide();
    await this.reloadAfter(res);
  });

  private readonly _leave = (member: Member) => {
    this._hide();
    return this._sendLeave(member);
  };

  private readonly _sendLeave = oneAtATime(
    async ({ companyId = '' }: Member) => this.reloadAfter(await deleteManageClerkAPI(companyId)),
    ({ companyId }) => companyId,
  );

  private readonly _invite = oneAtATime(() => shareInvitation(this.ownerInfo, this.nav));
}
