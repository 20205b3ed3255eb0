/*
 * Explains the craft certification: how it is earned and what it brings. Everybody reads both
 * texts, but the links to apply and to the contest, like the customer service button, are drawn
 * for tattooists alone.
 */
import { navigation } from '@/app/navigation/navigation';
import { isTattoo } from '@/app/roles';
import { toast } from '@/app/toast';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';
import { openContest } from './applications';
import { CustomerService } from './CustomerService';
import { ExplainLink, ExplainPage, Heading, Paragraph } from './explainParts';

const HOW_TO_EARN =
  'Quorlin之“Vantero”纹身艺术大赛纹身组1-4名自动获得手艺认证标识。“Vantero”5-6名、廊坊纹身展1-3名及其他国内外展会比赛名次优秀者，可上传获奖资料，经平台综合评估后优选部分获奖者展示手艺认证标识。新人组、练习皮组、手稿组除外。';

const BENEFITS =
  '专属标识可以增加自己的曝光率，可获得首页作品推荐机会，同城排行靠前，签约保障计划签约资格，让你拥有更多客源。';

export class CraftExplainScreen extends WhiteScreen<'CraftExplain'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="认证说明" />;
  }

  override renderBody() {
    return (
      <ExplainPage banner="craftExplain">
        <Heading>如何获得手艺认证？</Heading>
        <Paragraph>{HOW_TO_EARN}</Paragraph>
        {isTattoo(this.ownerInfo) && (
          <>
            <ExplainLink name="craftCertification" onPress={this._apply} />
            <ExplainLink name="contest" onPress={openContest} />
          </>
        )}
        <Heading>专属标识有什么用？</Heading>
        <Paragraph>{BENEFITS}</Paragraph>
      </ExplainPage>
    );
  }

  /**
   * For other readers this returns false, which React draws as nothing.
   */
  override renderFloatViews() {
    return isTattoo(this.ownerInfo) && <CustomerService />;
  }

  /**
   * As an arrow property it can be passed straight to `onPress` without losing `this`. The owner's
   * record is read at the press, not when the page was drawn, and any truthy `handicraft_v` ends
   * in the toast instead of the application.
   */
  private readonly _apply = () =>
    this.ownerInfo.handicraft_v ? toast('已认证') : navigation.push('SkillApprove');
}
