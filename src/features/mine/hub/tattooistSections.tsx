/*
 * Renders the cards of the tattooist's hub: shortcuts, open assistant tasks, personal services,
 * then tools and help. The grid cards build arrays of entries from shared `looks` and `entries`,
 * add marks, conditions and press handlers where these depend on the user, and hand them to
 * `MineGrid`. Counts and user come in as props, while the owner and app records are read from the
 * store. A user without a shop is led to `joinShop` from the shop shortcut, and the assistant's
 * tasks receive the same callback.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { offersAdFreeApproval } from '@/app/ads/adFree';
import { navigation } from '@/app/navigation/navigation';
import { useNav } from '@/app/navigation/ScreenNav';
import { CompanyRole } from '@/app/records/company';
import type { AssistantTask, UserInfo } from '@/app/records/user';
import { hasShop, isGM } from '@/app/roles';
import { useAppState, useOwnerInfo } from '@/app/store/useAppState';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import { goToTask, isOpen, TaskType } from '../assistant/tasks';
import { TaskTimeline } from '../assistant/TaskTimeline';
import { runGatedEntry } from '../entry';
import { MineGrid, type MineEntry } from './cells';
import { entries, looks } from './entries';
import { CountMark, StateMark } from './marks';
import { approvalTag, shopTag, type Count, type HostCounts } from './rules';

interface Props {
  user: UserInfo;
  /** Starts the dialogs for a tattooist without a shop. */
  joinShop: () => unknown;
}

/** The shortcut card lies over this much of the header. */
export const TATTOOIST_OVERLAP = 44;

/**
 * The heading pushes its children apart, so `corner` ends up at the right edge; without one the
 * title stands alone at the left.
 */
function Card({ title, corner, children }: { title: string; corner?: ReactNode; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <View style={[commonStyles.row, styles.heading]}>
        <Text style={styles.title}>{title}</Text>
        {corner}
      </View>
      {children}
    </View>
  );
}

export function TattooistShortcuts({ user, joinShop, messageCount }: Props & { messageCount: Count }) {
  // The approval tag is worked out from the owner record in the store, whereas the shop tag and
  // the page parameters use the `user` prop.
  const ownerInfo = useOwnerInfo();

  function _clickShop() {
    // This has to come first: past this line the user has a shop, so `companyId` can be sent
    // along.
    if (!hasShop(user)) return joinShop();
    // The owner gets the management page, and any other role gets the shop's own page.
    const page = user.companyRole === CompanyRole.owner ? 'CompanyManager' : 'RNShop';
    navigation.push(page, { companyId: user.companyId });
  }

  // What follows a spread overrides it. `entries.messages` is taken whole and gains a mark, while
  // the `looks` are completed here with their `usage` and `open`.
  const shortcuts: MineEntry[] = [
    {
      ...looks.works,
      usage: ['mine_works'],
      // A missing id must not turn into the text 'undefined', hence the fallback inside `String`.
      open: () =>
        navigation.push('User', { userId: String(user.userId ?? ''), showWorks: true, isMine: true }),
    },
    { ...entries.messages, mark: <CountMark count={messageCount} /> },
    { ...looks.shop, mark: <StateMark tag={shopTag(user)} />, usage: ['mine_shop'], open: _clickShop },
    {
      ...looks.approval,
      mark: <StateMark tag={approvalTag(ownerInfo)} />,
      needsPhone: true,
      usage: ['mine_approve'],
      // The record travels as JSON text, so fields that are undefined drop out on the way.
      open: () => navigation.push('RNAppointment', { userInfo: JSON.stringify(user) }),
    },
  ];
  return (
    <View style={[styles.card, styles.shortcuts]}>
      <MineGrid entries={shortcuts} />
    </View>
  );
}

/** The smart assistant's unfinished tasks. */
export function AssistantCard({ user, joinShop }: Props) {
  // The hook stands before the early return below because React needs the same hooks to run on
  // every render.
  const nav = useNav();
  // A missing assistant or list counts as no tasks, and then the whole card is left out, heading
  // included.
  const tasks = user.smartAssistant?.list?.filter(isOpen) ?? [];
  if (tasks.length === 0) return null;

  // Each task passes through `runGatedEntry`. The profile task opens the editor with `showEnd`,
  // which makes it scroll to its end. The others go to `goToTask`, and of those just the name
  // approval asks for a phone number first.
  function _goTask({ type }: AssistantTask) {
    runGatedEntry(
      nav,
      type === TaskType.profile
        ? { usage: ['mine_complete_data'], open: () => navigation.push('UserSettingRN', { showEnd: true }) }
        : { needsPhone: type === TaskType.nameApproval, open: () => goToTask(type, joinShop) },
    );
  }

  // This goes into the card's corner and opens the full list, including what `isOpen` has filtered
  // out of the timeline.
  const progress = (
    <Touchable
      accessibilityLabel="查看全部任务"
      style={[commonStyles.row, styles.progress]}
      onPress={() => navigation.push('CuteHand')}
    >
      <Text style={styles.percentage}>{user.smartAssistant?.percentage}</Text>
      <Arrow />
    </Touchable>
  );
  return (
    <Card title="纹身师智能助手" corner={progress}>
      <View style={styles.tasks}>
        <TaskTimeline tasks={tasks} rowHeight={56} onTaskPress={_goTask} />
      </View>
    </Card>
  );
}

export function TattooistServices(props: { counts: HostCounts; orderManagementMode?: number }) {
  const { counts, orderManagementMode } = props;
  // The marks here are `dotOnly`, unlike the message count among the shortcuts.
  const services: MineEntry[] = [
    entries.purchases,
    { ...entries.pictureSets, mark: <CountMark dotOnly count={counts.pictureSetCount} /> },
    {
      ...looks.income,
      mark: <CountMark dotOnly count={counts.orderCount} />,
      needsPhone: true,
      usage: ['mine_income'],
      // A mode that is missing or 0 opens 'OrderAndIncome'; any other number, such as 1, opens
      // 'OrderManage'.
      open: () => navigation.push(orderManagementMode ? 'OrderManage' : 'OrderAndIncome'),
    },
    entries.collections,
    entries.popularity,
    entries.posts,
    entries.visits,
  ];
  return (
    <Card title="个人服务">
      <MineGrid plain entries={services} />
    </Card>
  );
}

export function ToolsAndHelp() {
  const app = useAppState();
  const needShowDislodgeAd = offersAdFreeApproval(app);
  // The conditional spreads add one entry or none, so `entries.service` stays first and
  // `entries.settings` last whichever of the two middle entries apply.
  const help = [
    entries.service,
    ...(needShowDislodgeAd ? [entries.removeAds] : []),
    ...(isGM(app.userInfo) ? [entries.moderation] : []),
    entries.settings,
  ];
  return (
    <>
      <Card title="纹身师工具">
        <MineGrid plain entries={[entries.timer, entries.exam, entries.calendar]} />
      </Card>
      <Card title="帮助与设置">
        <MineGrid plain entries={help} />
      </Card>
    </>
  );
}

/**
 * `shortcuts` is applied after `card`, and its negative top margin of 44 pulls that card up over
 * the header. The value comes from the exported constant, so card and header can agree on the
 * overlap.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: pageMargin2,
    marginBottom: 10,
    paddingVertical: 6,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  shortcuts: { marginTop: -TATTOOIST_OVERLAP, boxShadow: '0 4px 14px rgba(23, 26, 34, 0.07)' },
  heading: { height: 34, justifyContent: 'space-between', paddingHorizontal: pageMargin2 },
  title: { fontSize: 15, fontWeight: 'bold', color: colors.ink },
  progress: { alignSelf: 'stretch', gap: 2, marginRight: -4, paddingLeft: 30 },
  percentage: { fontSize: 13, fontWeight: '600', color: colors.accent },
  tasks: { paddingHorizontal: 12 },
});
