/*
 * Loads the list of assistant tasks and shows it as a timeline. Pressing an open task leads to the
 * page where it is done, or starts the join-shop flow that floats on this screen. A change of the
 * user's info loads the list again, so a task finished elsewhere can show its new status.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getSmartAssistantInfo } from '@/app/api/profile';
import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import type { AssistantTask } from '@/app/records/user';
import { JoinShopFlow } from '@/components/approval/JoinShopFlow';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, InitScreen } from '@/components/uiKit';
import { APPROVE_FOR_SHOP, goToTask, isOpen } from './tasks';
import { TaskTimeline } from './TaskTimeline';

interface State {
  list?: AssistantTask[];
}

/** The smart assistant: a tattooist's checklist of set-up tasks. */
export class CuteHandScreen extends InitScreen<'CuteHand', State> {
  /**
   * Read once, when the screen is created; a setting that arrives later doesn't reach it.
   */
  private readonly officialWxNum = this.app.setting?.kefuWX;
  private readonly joinShop = createRef<JoinShopFlow>();

  override onMount() {
    this.listen('userInfoChange', this.reInit);
  }

  override getDataByApi() {
    return getSmartAssistantInfo();
  }

  override onRefreshSuccess({ data }: Envelope<Listed<AssistantTask>>) {
    // An answer without data leaves the list undefined, which is drawn as an empty timeline.
    return { list: data?.list };
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="纹身师智能助手" />;
  }

  override renderSuccessBody() {
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <TaskTimeline tasks={this.state.list ?? []} rowHeight={80} onTaskPress={this._goTask} />
      </ScrollView>
    );
  }

  override renderFloatViews() {
    // Stays mounted with the screen, since `_goTask` starts it through the ref.
    return <JoinShopFlow ref={this.joinShop} kefuWX={this.officialWxNum} approveTitle={APPROVE_FOR_SHOP} />;
  }

  private readonly _goTask = (task: AssistantTask) => {
    // Finished tasks keep a button that can be pressed, so the check is made here: only status 0
    // leads on.
    if (isOpen(task)) goToTask(task.type, () => this.joinShop.current?.start());
  };
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { paddingHorizontal: 20, paddingVertical: 8 },
});
