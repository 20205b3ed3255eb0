import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import type { Row } from '@/components/uiKit';
import { getChatArticlesAPI, type OfficialArticleMessage } from '../cardApi';
import { ChatArticleCard } from './ChatArticleCard';

export class ChatArticleListScreen extends OpenEndedListScreen<'ChatArticleList', OfficialArticleMessage> {
  override getHeaderProps() {
    return { back: true, title: '文章历史记录' };
  }

  override getDataByApi(isMore: boolean, offset: number) {
    return getChatArticlesAPI(isMore ? offset : undefined);
  }

  override renderItem = ({ item }: Row<OfficialArticleMessage>) => <ChatArticleCard message={item} />;
}
