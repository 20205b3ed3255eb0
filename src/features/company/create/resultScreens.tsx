/*
 * Shows where a shop application stands: in review, or rejected with the reason and a way to apply
 * again. The first page takes its status from the route's parameters, and body and footer both
 * branch on it, so they must agree on each status. The second page shows the review notice without
 * looking at any status.
 */
import { StyleSheet, View } from 'react-native';
import type { ShopApplication } from '@/app/api/company';
import { parseRecord } from '@/app/json';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles } from '@/components/styles';
import { FooterAction, KeFuWxDialog, Text, Touchable } from '@/components/uiKit';
import { VerdictNotice } from '@/components/widgets/VerdictNotice';
import { LinedScreen } from '../components/LinedScreen';

/**
 * Status 0 is what the creation form passes on right after filing.
 */
const IN_REVIEW = [0, 1];
const REJECTED = 2;

const InReviewNotice = () => (
  <VerdictNotice title="提交成功，正在审核中" lines={['（审核结果一般1个工作日，请您耐心等候）']} />
);

export class ShopCheckStateScreen extends LinedScreen<'ShopCheckState', { showService?: boolean }> {
  override getHeaderProps() {
    return { title: '创建店铺' };
  }

  override renderBody() {
    if (IN_REVIEW.includes(this.status)) return <InReviewNotice />;
    // Any other status, or none, leaves the body and the footer empty under the header.
    if (this.status !== REJECTED) return null;
    return (
      <VerdictNotice
        rejected
        title="创建店铺审核不通过"
        lines={['失败原因：', this.application.remark ?? '']}
      />
    );
  }

  override renderFooter() {
    if (IN_REVIEW.includes(this.status))
      return <FooterAction text="完成" onPress={() => this.closeScreens(-1)} />;
    if (this.status !== REJECTED) return null;
    return (
      <>
        <View style={[commonStyles.row, styles.help]}>
          <Text style={styles.question}>若有疑问，请联系</Text>
          <Touchable hitSlop={10} onPress={() => this.setState({ showService: true })}>
            <Text style={styles.link}>官方客服</Text>
          </Touchable>
        </View>
        <FooterAction text="重新提交申请" onPress={this._applyAgain} />
      </>
    );
  }

  /**
   * The dialog is opened by the link in the rejection footer, and its WeChat id comes from the
   * app's settings.
   */
  override renderFloatViews() {
    return (
      <KeFuWxDialog
        visible={this.state.showService}
        value={this.app.setting?.kefuWX}
        onCancel={() => this.setState({ showService: false })}
      />
    );
  }

  private get application(): ShopApplication {
    const { checkInfo } = this.navigationParams;
    // The parameter may be the record itself or its JSON text, depending on who opened the page.
    return typeof checkInfo === 'object' ? checkInfo : parseRecord<ShopApplication>(checkInfo);
  }

  private get status() {
    // Turns the text '2' into 2, as the comparisons are strict. A missing status becomes NaN,
    // which matches none of them.
    return Number(this.application.applicationStatus);
  }

  private readonly _applyAgain = () => {
    // The form is pushed from the callback of `close`, so it takes this page's place: the stack
    // ends as `createShop` alone, and going back does not return to the rejection.
    this.close(false, () => navigation.push('createShop'));
  };
}

export class CreateShopSuccessScreen extends LinedScreen<'CreateShopSuccess'> {
  override getHeaderProps() {
    return { title: '创建成功' };
  }

  override renderBody() {
    return <InReviewNotice />;
  }

  override renderFooter() {
    return <FooterAction text="完成" onPress={() => this.closeScreens(2)} />;
  }
}

const styles = StyleSheet.create({
  help: { justifyContent: 'center', marginBottom: 4 },
  question: { fontSize: 13, color: colors.muted },
  link: { fontSize: 13, color: colors.accent, textDecorationLine: 'underline' },
});
