/*
 * Lists the rights and conditions of the business certification and sends the user to the market's
 * checkout for the fee. The body waits for the loaded rights, while the plan to pay for comes from
 * the navigation params, so the pay button does not depend on the request.
 */
import { StyleSheet } from 'react-native';
import type { AuthenticationRights } from '@/app/api/certification';
import { navigation } from '@/app/navigation/navigation';
import { decodeUriText } from '@/app/uriText';
import { colors } from '@/components/styles';
import { Body, Text } from '@/components/uiKit';
import { getCompanyAuthenticationAPI } from '../companyApprovalApi';
import { ServiceLine } from '../components/service';
import { RightsScreen } from './FeeScreen';
import { PayFooter } from './PayFooter';
import { RightsNotes, RightsTable, RightsVideo } from './rightsParts';

/** What the business approval brings. The market's checkout takes its yearly fee. */
export class RNShopApproveScreen extends RightsScreen<'RNShopApprove'> {
  override getDataByApi() {
    return getCompanyAuthenticationAPI();
  }

  /**
   * Every part of `value` is read with optional chaining, so rights without it still draw the
   * title and the service line.
   */
  protected renderRights(rights: AuthenticationRights) {
    return (
      <Body>
        <Text style={styles.title}>营业认证</Text>
        <RightsNotes bulleted notes={rights.value?.authAwards} />
        <RightsNotes bulleted notes={rights.value?.noPass} />
        <RightsTable cost={rights.cost} value={rights.value} />
        <RightsVideo url={rights.value?.officialVideoUrl} />
        <ServiceLine arrow onPress={this.showKeFu} />
      </Body>
    );
  }

  /**
   * No `onWhy` is passed, as this screen holds no reason dialog to open.
   */
  override renderFooter() {
    return <PayFooter onPay={this._pay} />;
  }

  override renderFloatViews() {
    return this.renderKeFuTab();
  }

  /**
   * The param arrives URI-encoded and is decoded just once, here, before it goes on as `skus`.
   */
  private readonly _pay = () =>
    navigation.push('MarketToOrder', { skus: decodeUriText(this.navigationParams.param) });
}

const styles = StyleSheet.create({
  title: { marginBottom: 4, marginHorizontal: 20, fontSize: 26, fontWeight: 'bold', color: colors.ink },
});
