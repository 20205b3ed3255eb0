import { ListScreen, type Row } from '@/components/uiKit';
import { getSystemMessagesAPI, type SystemMessage } from '../cardApi';
import { SystemMessageCard } from './SystemMessageCard';

export class SystemMessagesScreen extends ListScreen<'SystemMessages', SystemMessage> {
  override getHeaderProps() {
    return { back: true, title: '系统消息' };
  }

  override getDataByApi(isMore: boolean) {
    return getSystemMessagesAPI(isMore ? this.state.list.at(-1)?.createdTime : undefined);
  }

  override renderItem = ({ item }: Row<SystemMessage>) => <SystemMessageCard message={item} />;
}
