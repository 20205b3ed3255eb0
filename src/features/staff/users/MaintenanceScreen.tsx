/*
 * Lists the users whom the staff member looks after, for the plan in the route's params.
 * `WhiteListScreen` asks for pages and this class supplies the request, the title and the rows.
 */
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { CommonNavBar, type Row } from '@/components/uiKit';
import { getThousandUserTPList } from '../api';
import { planWords } from '../plan';
import type { MaintainedUser } from '../types';
import { MaintenanceItem } from './MaintenanceItem';

/** The users in the staff member's own charge. */
export class MaintenanceScreen extends WhiteListScreen<'Maintenance', MaintainedUser> {
  override renderHeader() {
    return <CommonNavBar back title={planWords(this.navigationParams.type).ownUsers} />;
  }

  /**
   * The offset goes out only for a further page; a first load leaves `index` undefined.
   */
  override getDataByApi(isMore: boolean, offset: number) {
    return getThousandUserTPList({ type: this.navigationParams.type, index: isMore ? offset : undefined });
  }

  /**
   * No sort is passed, so the rows show the last login.
   */
  override renderItem = ({ item }: Row<MaintainedUser>) => (
    <MaintenanceItem data={item} type={this.navigationParams.type} />
  );
}
