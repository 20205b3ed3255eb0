import { oneAtATime } from '@/app/oneAtATime';
import { SettingRow } from '@/components/forms/SettingRow';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import { CommonWithoutBottomLineNavBar, Switch, type Row } from '@/components/uiKit';
import { getAttentionCircleListAPI, postCircleAttentionSet } from '@/features/circle/api';
import type { CircleNoticeSetting } from '@/features/circle/types';

export class CircleAttentionRemindSetScreen extends OpenEndedListScreen<
  'CircleAttentionRemindSet',
  CircleNoticeSetting
> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="圈子动态设置" />;
  }

  override getDataByApi() {
    return getAttentionCircleListAPI(0);
  }

  override canLoadMore() {
    return false;
  }

  override renderItem = ({ item: { topicId, title, tip } }: Row<CircleNoticeSetting>) => (
    <SettingRow title={title} description="关闭后，此圈子中有新动态时不再提示">
      <Switch label={`${title ?? '圈子'}提示`} value={!!tip} onChange={(on) => this._change(topicId, on)} />
    </SettingRow>
  );

  private readonly _change = oneAtATime(
    async (topicId: string, tip: boolean) => {
      const res = await postCircleAttentionSet(topicId, tip);
      if (!res.isOk) return;
      this.accept(({ list }) => ({
        list: list.map((row) => (row.topicId === topicId ? { ...row, tip } : row)),
      }));
    },
    (topicId) => topicId,
  );
}
