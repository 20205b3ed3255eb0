/*
 * Shows the user's record history in two levels of tabs and lets the user clear the kind in view.
 * Tab changes are noted in plain fields, and the clear button combines them to find the kind. That
 * kind waits in state while the confirm is open, then goes to the server, and its list is told to
 * reload after a success.
 */
import Trash from 'lucide-react-native/icons/trash';
import { toast, toastMessage } from '@/app/toast';
import { colors } from '@/components/styles';
import { UnderlinedTabs } from '@/components/tabs/UnderlinedTabs';
import { CommonWithoutBottomLineNavBar, OrangeDialog, Screen } from '@/components/uiKit';
import { deleteRecordHistoryAPI } from '@/features/feed/api';
import { FeedMenuHolder } from '@/features/feed/menus/FeedMenuHolder';
import { VISIT_TABS, type VisitKind } from './visitKinds';
import { VisitSubTabs } from './VisitSubTabs';

interface State {
  /** What the open confirm asks about. */
  clearing?: { kind: VisitKind; deleteTipTitle: string };
}

/** What the user browsed, commented on and liked, kind by kind. */
export class VisitListScreen extends Screen<'VisitList', State> {
  /**
   * A plain field, not state: a tab change needs no new render, as the value is first read when
   * the clear button is pressed.
   */
  private index = 0;
  /** The sub-tab that each top tab shows. */
  private readonly subIndexArr = VISIT_TABS.map(() => 0);

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        title="浏览记录"
        renderRightView={() => <Trash size={19} color={colors.ink} />}
        rightLabel="清空记录"
        rightEvent={this._askToClear}
      />
    );
  }

  override renderBody() {
    return (
      <UnderlinedTabs
        lazy
        tabs={VISIT_TABS.map(({ title, kinds }, top) => ({
          title,
          scene: <VisitSubTabs tabs={kinds} onChangeTab={(sub) => (this.subIndexArr[top] = sub)} />,
        }))}
        onIndexChange={(index) => (this.index = index)}
      />
    );
  }

  override renderFloatViews() {
    const { clearing } = this.state;
    return (
      <>
        <FeedMenuHolder event="FeedMenuDialogNotice" />
        {clearing && (
          <OrangeDialog
            visible
            content={clearing.deleteTipTitle}
            onCancel={this._closeConfirm}
            onConfirm={() => this.clear(clearing.kind)}
          />
        )}
      </>
    );
  }

  /**
   * With top tab 1 and sub-tab 1 this finds 评论 and 文章, so the confirm names 评论文章 and will clear
   * type 5. The fallback to 0 covers a top index without an entry.
   */
  private readonly _askToClear = () => {
    const tab = VISIT_TABS[this.index];
    const kind = tab?.kinds[this.subIndexArr[this.index] ?? 0];
    if (tab && kind)
      this.setState({ clearing: { kind, deleteTipTitle: `确定清空${tab.title}${kind.title}记录吗？` } });
  };

  private readonly _closeConfirm = () => this.setState({ clearing: undefined });

  /**
   * Closes the confirm before the request, so it cannot be confirmed twice. A refusal shows the
   * server's message and leaves the lists as they are; the reload is announced only after a
   * success.
   */
  private async clear(kind: VisitKind) {
    this._closeConfirm();
    const res = await deleteRecordHistoryAPI(kind.type);
    if (!res.isOk) return toastMessage(res);
    toast('删除成功');
    kind.announceCleared();
  }
}
