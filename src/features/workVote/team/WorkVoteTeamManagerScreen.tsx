/*
 * Lists a team's members and lets them be kicked, made captain, or quit, and the team be
 * dissolved. A change travels as a TeamChange: it is put into pending, which opens the
 * confirmation, and carryOut sends it once confirmed. All but a kick first go through ask, where
 * the server's check comes before the question. Afterwards the list is loaded again, or the
 * screens close if the team is gone.
 */
import { StyleSheet, View } from 'react-native';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { sameId, type Id } from '@/app/records/common';
import { toast, toastFailure } from '@/app/toast';
import { ChoiceListDialog } from '@/components/dialogs/ChoiceListDialog';
import { navBarMetrics } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { BlackCommonNavBar, EventBus, ListScreen, PillButton, type Row } from '@/components/uiKit';
import { ContestService, SERVICE_CLEARANCE } from '../components/ContestService';
import { WorkVoteTipDialog } from '../components/WorkVoteTipDialog';
import { TeamAction, type Player, type TeamCheck, type WorkVoteTeam } from '../types';
import {
  checkDeleteTeam,
  checkDemiseTeam,
  deleteQuitTeam,
  getCheckTeamAPI,
  getWorkVoteTeamManagementAPI,
  putManagementTeam,
} from '../workVoteApi';
import { dissolving, kicking, quitting, transferring, type TeamChange } from './teamChanges';
import { WorkVoteTeamMemberItem } from './WorkVoteTeamMemberItem';

interface State {
  team?: WorkVoteTeam;
  /** The member whose change dialog is open. */
  chosen?: Player;
  /** The change whose confirmation is open. */
  pending?: TeamChange;
}

/**
 * The ids are TeamAction values, which _choose receives as its action.
 */
const CHANGES = [
  { text: '踢出战队', id: TeamAction.kick, type: 'change' },
  { text: '转让队长', id: TeamAction.transfer, type: 'change' },
];

/**
 * Both keys are spelled out because setState merges: an empty object would leave the dialogs open.
 */
const NO_DIALOGS = { chosen: undefined, pending: undefined };

export class WorkVoteTeamManagerScreen extends ListScreen<'WorkVoteTeamManager', Player, State> {
  override renderHeader() {
    return <BlackCommonNavBar back title="战队管理" />;
  }

  override getDataByApi() {
    return getWorkVoteTeamManagementAPI(this.teamId);
  }

  /**
   * A refresh also closes an open dialog, since its member may no longer be in the new list. A
   * reply without a member list gives an empty one.
   */
  override onRefreshSuccess({ data }: Envelope<WorkVoteTeam>) {
    return { ...NO_DIALOGS, team: data, list: data?.workVoteTeamInfo?.teamMemberList ?? [] };
  }

  override _getHeaderComponent() {
    return <View style={styles.space} />;
  }

  override renderListFooter() {
    return <View style={styles.clearance} />;
  }

  /**
   * The captain's own row gets neither button. A member can have both: one if the team's owner
   * flag is set, the other if the row is the viewer's.
   */
  override renderItem = ({ item }: Row<Player>) => {
    const isCaptain = this.isCaptain(item.userId);
    const isViewer = sameId(item.userId, this.ownerInfo.userId);
    return (
      <WorkVoteTeamMemberItem
        member={item}
        isCaptain={isCaptain}
        onChange={!isCaptain && this.state.team?.owner ? () => this.setState({ chosen: item }) : undefined}
        onQuit={!isCaptain && isViewer ? () => this.ask(getCheckTeamAPI, quitting) : undefined}
      />
    );
  };

  override renderFooter() {
    const { userId } = this.ownerInfo;
    // Null as well until the team has loaded with the viewer as its captain.
    if (!this.isCaptain(userId)) return null;
    return (
      <View style={[commonStyles.center, styles.footer]}>
        <PillButton
          text="注销战队"
          height={44}
          color={colors.ink}
          style={styles.dissolve}
          onPress={() => this.ask(checkDeleteTeam, (check) => dissolving(userId, check))}
        />
      </View>
    );
  }

  /**
   * The confirm button sends the change of the render it belongs to, so the question that was read
   * and the change that is carried out match.
   */
  override renderFloatViews() {
    const { pending, chosen } = this.state;
    return (
      <>
        <WorkVoteTipDialog
          visible={!!pending}
          content={pending?.question}
          cancelText="我再想想"
          custom={() => pending && this._request(() => this.carryOut(pending))}
          onCancel={this._closeDialogs}
        />
        <ChoiceListDialog
          visible={!!chosen}
          title="修改战队"
          itemArray={CHANGES}
          onPress={this._choose}
          onCancel={this._closeDialogs}
        />
        <ContestService />
      </>
    );
  }

  /**
   * The first load has only the navigation parameter; later ones use the id of the loaded team.
   */
  private get teamId() {
    return this.state.team?.workVoteTeamId ?? this.navigationParams.workVoteTeamId;
  }

  private isCaptain(userId: Id | undefined) {
    return sameId(userId, this.state.team?.workVoteTeamInfo?.ownerId);
  }

  /** Runs a check, and then asks for the confirmation that its answer calls for. */
  private ask(
    check: (teamId: Id) => Promise<ApiResponse<TeamCheck>>,
    change: (answer?: TeamCheck) => TeamChange,
  ) {
    return this._request(async () => {
      // Remembered before the wait. If the user closes the dialog or picks another member
      // meanwhile, the comparison below fails and the answer is dropped.
      const { chosen } = this.state;
      const res = await check(this.teamId);
      if (!res.isOk) toastFailure(res);
      // The user may have turned to something else meanwhile.
      if (this.nav.isGone || this.state.chosen !== chosen || this.state.pending) return;
      // One update swaps the choice for the confirmation, so the two dialogs are not open
      // together. A failed check closes the choice and leaves just the toast.
      this.setState({ chosen: undefined, pending: res.isOk ? change(res.data.data) : undefined });
    });
  }

  /**
   * Must run inside _request, as the confirmation does, or a second press could send the change
   * again.
   */
  private async carryOut({ action, userId, done }: TeamChange) {
    const res = await (action ? putManagementTeam(this.teamId, userId, action) : deleteQuitTeam(this.teamId));
    // The confirmation closes on failure too; trying again means starting over from the list.
    await this.setAsyncState({ pending: undefined });
    if (!res.isOk) return toastFailure(res);
    // Quitting has no text of its own, so it ends without a toast.
    if (done) toast(done);
    EventBus.fire('teamManageChange');
    // A dissolved team has nothing left to show, so the screen beneath closes as well; any other
    // change loads the list again.
    if (action === TeamAction.dissolve) this.closeScreens(2);
    else this.reInit();
  }

  /** All checks and changes share one lock. */
  private readonly _request = this.nav.sendAndLeave((run: () => Promise<unknown>) => run());

  private readonly _closeDialogs = () => this.setState(NO_DIALOGS);

  /**
   * A kick needs no check and goes straight to its confirmation. A transfer keeps the member's id
   * in its closure and leaves chosen set, because ask compares it after the reply.
   */
  private readonly _choose = (_text: string, action: number) => {
    const userId = this.state.chosen?.userId;
    if (action === TeamAction.kick) this.setState({ chosen: undefined, pending: kicking(userId) });
    else void this.ask(checkDemiseTeam, () => transferring(userId));
  };
}

/**
 * The same metric is added to the footer's height and to its bottom padding, so the button keeps
 * 70 either way: with a metric of 34 the footer is 104 high.
 */
const styles = StyleSheet.create({
  space: { height: 10 },
  clearance: { height: SERVICE_CLEARANCE },
  footer: {
    height: 70 + navBarMetrics.IphoneXTH,
    paddingBottom: navBarMetrics.IphoneXTH,
    backgroundColor: colors.white,
  },
  dissolve: { width: '56%' },
});
