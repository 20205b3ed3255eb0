import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { getQuestionsAPI, type ConsultationQuery } from '@/app/api/consultations';
import { navigation } from '@/app/navigation/navigation';
import { sameId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import { CommonWithoutBottomLineNavBar, EventBus, FeedsWithAddBtnScreen, type Row } from '@/components/uiKit';
import { asOpened, QuestionItem } from './QuestionItem';

/** The consultations of the whole country. */
export class QuestionListScreen<State extends object = object> extends FeedsWithAddBtnScreen<
  never,
  Feed,
  State
> {
  protected readonly title: string = '';

  override onMount() {
    this.listen('consultationRead', (_id) =>
      this.accept(({ list }) => ({
        list: list.map((item) => (sameId(item._id, _id) ? asOpened(item) : item)),
      })),
    );
  }

  override getDataByApi(isMore: boolean, offset: number) {
    return getQuestionsAPI({ index: isMore ? offset : undefined, ...this.getFilter() });
  }

  override getListProps() {
    return { contentContainerStyle: styles.content };
  }

  override renderHeader(): ReactNode {
    return (
      <CommonWithoutBottomLineNavBar
        back
        title={this.title}
        rightTitle="提醒设置"
        rightEvent={() => navigation.push('RemindSetting')}
      />
    );
  }

  override renderItem = (row: Row<Feed>) => this.renderRow(row);

  protected getFilter(): ConsultationQuery {
    return {};
  }

  protected renderRow({ item, index }: Row<Feed>): ReactElement {
    return <QuestionItem data={item} index={index} onPress={this._markOpened} />;
  }

  private readonly _markOpened = (opened: number) => {
    const item = this.state.list[opened];
    if (item) EventBus.fire('consultationRead', item._id);
  };
}

/** The consultations of the user's own province. */
export class SameCityQuestionsScreen extends QuestionListScreen {
  protected override readonly title = '同省纹身咨询';

  protected override getFilter() {
    return { province: this.ownerInfo.province };
  }
}

const styles = StyleSheet.create({
  content: { paddingTop: 6 },
});
