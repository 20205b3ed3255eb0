/*
 * Lists undated entries, which cannot be paged by time. The number already held serves as the
 * position instead: with 20 held, the next page starts at index 20.
 */
import { CommonWithoutBottomLineNavBar, type Row } from '@/components/uiKit';
import { getScheduleUncertainListAPI, type DaySectionsBody, type ScheduleEntry } from '../api';
import { AllScheduleScreen } from './AllScheduleScreen';
import { UncertainScheduleRow } from './scheduleRows';

/** The entries without a time, by the day of their creation. */
export class RemindScheduleScreen extends AllScheduleScreen<'RemindSchedule'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="待定日程" />;
  }

  override getDataByApi(isMore: boolean) {
    return getScheduleUncertainListAPI(isMore ? this.state.listCount : 0);
  }

  /**
   * A refresh starts at index 0 again, so its answer replaces the list; joining it would show held
   * entries twice.
   */
  override onRefreshSuccess({ data = [], hasMore, listCount }: DaySectionsBody) {
    return { list: data, hasMore: !!hasMore, listCount };
  }

  override _getSeparatorHeight() {
    return 0;
  }

  override renderItem = ({ item }: Row<ScheduleEntry>) => <UncertainScheduleRow item={item} isSection />;
}
