/*
 * Base for the pages that show groups beside entries. The loaded record yields `groups`;
 * `afterRef` chooses the first one to show, and later taps go through the same `choose`, which
 * marks the row, empties the entries and loads the group. Subclasses give the jury's size, may set
 * the first position and extra query fields, and place the two rendered columns on their page.
 */
import { StyleSheet } from 'react-native';
import { LatestRequest } from '@/app/LatestRequest';
import { navigation } from '@/app/navigation/navigation';
import { navBarMetrics } from '@/components/metrics';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { colors } from '@/components/styles';
import type { ProductQuery, VoteGroup, VoteHome } from '../voteTypes';
import { getVoteInfo } from '../workVoteNewApi';
import { VoteProductItem } from './VoteProductItem';
import { GroupHeaderCard, GroupRow, GROUPS_WIDTH } from './votingParts';
import { groupStateLines } from './votingRules';

interface State {
  /**
   * Index into `groups`, undefined until the first choice.
   */
  position?: number;
  /** The group at `position`, once it has arrived. */
  group?: VoteGroup;
}

/** A contest's groups in one column, and the entries of the chosen one in another. */
export abstract class VotingScreen<Route extends 'VoteList' | 'PastGame'> extends RecordScreen<
  Route,
  VoteHome,
  State
> {
  private readonly groupLoads = new LatestRequest(this.lifetime);

  /**
   * Undefined or 0 leaves the jury's vote count out of the header card.
   */
  protected abstract getJudgesNum(): number | undefined;

  protected getFirstPosition(): number {
    return 0;
  }

  /** What an entry's page is told beside the group's `popularity`. */
  protected getEntryQuery(): ProductQuery {
    return {};
  }

  /**
   * Needs `data` in the state, as `groups` is empty without it. With no groups at all, `choose(0)`
   * finds no id and sends nothing.
   */
  override afterRef() {
    const wanted = this.getFirstPosition();
    void this.choose(this.groups[wanted] ? wanted : 0);
  }

  protected get groups() {
    return this.state.data?.list ?? [];
  }

  protected renderGroups() {
    return this.groups.map(({ title }, position) => (
      <GroupRow
        key={position}
        title={title}
        isCurrent={position === this.state.position}
        onPress={() => this.choose(position)}
      />
    ));
  }

  protected renderEntries() {
    const { group = {} } = this.state;
    // The subclass's fields come last, so they win over the group's own `popularity`.
    const param = { popularity: group.popularity, ...this.getEntryQuery() };
    return (
      <>
        <GroupHeaderCard title={group.title} lines={groupStateLines(group, this.getJudgesNum())} />
        {group.list?.map((entry, index) => (
          <VoteProductItem
            key={index}
            status={group.status}
            data={entry}
            onItemPress={() => navigation.push('WorksDetail', { _id: entry.workVoteFeedId, param })}
          />
        ))}
      </>
    );
  }

  /**
   * `begin` runs before the early return, so even a group without an id outdates a reply still on
   * its way. Clearing `group` together with the new position keeps the old entries from showing
   * under the new row.
   */
  private async choose(position: number) {
    const isCurrent = this.groupLoads.begin();
    this.setState({ position, group: undefined });
    const workVoteId = this.groups[position]?.workVoteId;
    if (!workVoteId) return;
    const res = await getVoteInfo(workVoteId);
    // After a failure the row stays lit without entries; tapping it again repeats the request.
    if (res.isOk && isCurrent()) this.setState({ group: res.data.data });
  }
}

export const columnStyles = StyleSheet.create({
  columns: { flexGrow: 1, flexDirection: 'row', backgroundColor: colors.ground },
  groups: { width: GROUPS_WIDTH, flexGrow: 0, backgroundColor: colors.ink },
  entries: { padding: 10, paddingBottom: 10 + navBarMetrics.IphoneXTH },
});
