/*
 * Offers two cards, one that applies for the fan show and one that opens the buyer show form. Both
 * run through the same phone check before they lead anywhere.
 */
import Camera from 'lucide-react-native/icons/camera';
import UserStar from 'lucide-react-native/icons/user-star';
import { navigation } from '@/app/navigation/navigation';
import { passesPhoneGate } from '@/app/phoneGate';
import { KindCard, KindGlyph } from '@/components/cards/KindCard';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';
import { applyForFanShow } from './applyForFanShow';

/** A tattooist chooses between the fan show and the buyer show. */
export class ReleaseChooseScreen extends WhiteScreen<'ReleaseChoose'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="选择发布" />;
  }

  override renderBody() {
    return (
      <>
        <KindCard
          picture={<KindGlyph icon={UserStar} color={colors.pink} />}
          title="Quorlin粉秀"
          line="仅限投稿本人照片"
          onPress={() => this.withPhone(() => applyForFanShow(this.nav))}
        />
        <KindCard
          picture={<KindGlyph icon={Camera} color={colors.accent} />}
          title="买家秀"
          line="需客人出境，且可看到纹身作品"
          badge="可提升人气"
          onPress={() => this.withPhone(() => navigation.push('BuyShowRelease'))}
        />
      </>
    );
  }

  /**
   * Waits for the phone gate and runs `proceed` only if it passes; otherwise the user stays on
   * this screen. The work comes as a function so that nothing starts before the answer. It is
   * awaited too, so the returned promise covers both steps.
   */
  private async withPhone(proceed: () => unknown) {
    if (await passesPhoneGate(this.nav)) await proceed();
  }
}
