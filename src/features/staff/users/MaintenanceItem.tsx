/*
 * Draws one user of a staff list: who they are, who is in charge, when they were last active and
 * when their remarks last changed. The button and the remark line share one handler, so both lead
 * to the same thread.
 */
import { View } from 'react-native';
import { Divider } from '@/components/uiKit';
import { activityColors, activityTime } from '../activity';
import { ActivityLine } from '../components/ActivityLine';
import { StaffAuthorRow } from '../components/StaffAuthorRow';
import { openRemarks, RemarkActions, RemarkLine } from '../remarks/remarkParts';
import type { MaintainedUser, PlanType } from '../types';
import { timeForSort } from './userFilters';

interface Props {
  data: MaintainedUser;
  type: PlanType;
  /**
   * A code from the sort filter: '3' shows the last post and '4' the last work. Without it, or
   * with another code, the row shows the last login.
   */
  sort?: string;
}

export function MaintenanceItem({ data, type, sort }: Props) {
  // `latestFeed` appears only when `latestLogin` is there as well, and the remark line needs both
  // its time and its author. An empty `name` falls through to the nickname, because the choice is
  // made with `||`.
  const { userInfo, adminInfo, latestLogin, latestFeed, remarksTime, remarksTimeUser } = data;
  const toRemarks = () => openRemarks(userInfo, type);
  return (
    <View>
      {userInfo && (
        <StaffAuthorRow userInfo={userInfo}>
          <RemarkActions maintainer={adminInfo?.name || adminInfo?.nickname} onPress={toRemarks} />
        </StaffAuthorRow>
      )}
      <ActivityLine
        height={30}
        parts={[
          { text: activityTime(timeForSort(data, sort)) },
          { text: latestLogin, color: activityColors.red },
          { text: latestLogin && latestFeed, color: activityColors.orange },
        ]}
      />
      {!!remarksTime && !!remarksTimeUser && (
        <RemarkLine text={`${remarksTimeUser} 更新了新的备注`} time={remarksTime} onPress={toRemarks} />
      )}
      <Divider />
    </View>
  );
}
