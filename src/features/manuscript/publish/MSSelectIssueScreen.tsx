/*
 * Offers two ways to hand in a design, each as a card. Both presses pass through `_withPhone`,
 * which waits for the phone check before it goes on. The free card then closes this screen and
 * opens the form for a new design, while the selling card opens a dialog with the WeChat number of
 * customer service and stays here.
 */
import Gift from 'lucide-react-native/icons/gift';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import { createRef } from 'react';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { passesPhoneGate } from '@/app/phoneGate';
import { KindCard, KindGlyph } from '@/components/cards/KindCard';
import { CopyWeixinDialog } from '@/components/contact/CopyWeixinDialog';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';

/** Giving a design away leads to the form; selling one to the platform goes through customer service. */
export class MSSelectIssueScreen extends WhiteScreen<'MSSelectIssue'> {
  private readonly wxDialog = createRef<CopyWeixinDialog>();

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="选择发布" />;
  }

  /**
   * The push to the form is handed to `close` as a callback instead of being called beside it, so
   * closing and opening stay tied together. `isEdit: false` makes the form start from an empty
   * draft.
   */
  override renderBody() {
    return (
      <>
        <KindCard
          picture={<KindGlyph icon={Gift} color={colors.green} />}
          title="免费发布"
          line="展示个人信息可吸引粉丝关注你的账号"
          onPress={() =>
            this._withPhone(() => this.close(true, () => navigation.push('MSIssueNew', { isEdit: false })))
          }
        />
        <KindCard
          picture={<KindGlyph icon={HandCoins} color={colors.accent} />}
          title="手稿出售"
          line="出售给官方，Quorlin免费提供给用户下载"
          note="(版权将归Quorlin所有，手稿中不再展示作者信息)"
          onPress={() => this._withPhone(() => this.wxDialog.current?.show())}
        />
      </>
    );
  }

  override renderFloatViews() {
    // The number comes from the app settings and may be absent. The `&&` below then passes the
    // absent value on, so the text never reads "undefined" after its label.
    const kefuWX = this.app.setting?.freeManuscriptWX;
    return (
      <CopyWeixinDialog
        ref={this.wxDialog}
        title="添加客服微信号咨询"
        wxNum={kefuWX}
        content={kefuWX && `微信：${kefuWX}`}
      />
    );
  }

  /**
   * `proceed` runs only if the awaited check gives a truthy result; otherwise the press ends here
   * and the screen stays as it was.
   */
  private readonly _withPhone = oneAtATime(
    async (proceed: () => unknown) => (await passesPhoneGate(this.nav)) && proceed(),
  );
}
