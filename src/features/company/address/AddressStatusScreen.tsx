/*
 * Tells the user that the address change is with an administrator; its text is fixed and does not
 * follow the outcome of the review.
 */
import { FooterAction } from '@/components/uiKit';
import { VerdictNotice } from '@/components/widgets/VerdictNotice';
import { LinedScreen } from '../components/LinedScreen';

export class AddressStatusScreen extends LinedScreen<'AddressStatus'> {
  override getHeaderProps() {
    return { title: '店铺地址修改' };
  }

  override renderBody() {
    return <VerdictNotice title="管理员审核中" lines={['（审核结果一般1个工作日，请耐心等候）']} />;
  }

  override renderFooter() {
    return <FooterAction text="完成" onPress={() => this.closeScreens(-1)} />;
  }
}
