/*
 * The list of entries by day, narrowed to the person in the navigation parameters. Paging, joining
 * and reloading are inherited; the title and the request are its own.
 */
import { CommonWithoutBottomLineNavBar } from '@/components/uiKit';
import { getClerkScheduleAllAPI } from '../api';
import { AllScheduleScreen } from './AllScheduleScreen';

export class ClerkScheduleScreen extends AllScheduleScreen<'ClerkSchedule'> {
  override renderHeader() {
    const title = `${this.navigationParams.choiceInfo?.nickname ?? ''}的所有日程`;
    return <CommonWithoutBottomLineNavBar back bottomLine title={title} />;
  }

  protected override requestEntries(action: number, time?: number) {
    return getClerkScheduleAllAPI(action, time, this.navigationParams.choiceInfo?.userId ?? '');
  }
}
