/*
 * Lets a user report a shop by describing what it did wrong. The shop comes from the navigation
 * parameters and is shown at the top, while the description lives in the screen's state as it is
 * typed. Submitting reads both, sends the accusation and closes the screen once the server has
 * accepted it.
 */
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { StyleSheet, View } from 'react-native';
import { accuseAPI } from '@/app/api/feeds';
import { toast, toastError, toastFailure } from '@/app/toast';
import { CountedInput } from '@/components/inputs/CountedInput';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import { Body, FooterAction, NameLines, Text } from '@/components/uiKit';
import { LinedScreen } from '../components/LinedScreen';
import { ShopLogo } from '../components/ShopLogo';

/**
 * Sent as `accuseType` with every report from this screen.
 */
const SHOP_ACCUSATION = 9;

export class ShopReportScreen extends LinedScreen<'ShopReport', { description: string }> {
  override getInitState() {
    return { description: '' };
  }

  override getHeaderProps() {
    return { title: '举报详情' };
  }

  override rootStyle() {
    return styles.page;
  }

  override renderBody() {
    // The defaults keep the word "undefined" out of the note built below. City A, district B and
    // address C read "AB C".
    const { logo, name, cityName = '', areaName = '', address = '' } = this.shop;
    return (
      <Body automaticallyAdjustKeyboardInsets>
        <View style={styles.section}>
          <Text style={styles.heading}>举报店铺</Text>
          <View style={[commonStyles.row, styles.shop]}>
            <ShopLogo source={logo} size={55} />
            <NameLines name={name} note={`${cityName}${areaName} ${address}`} />
          </View>
        </View>
        <View style={styles.section}>
          <Text style={styles.heading}>违规行为描述（必填）</Text>
          <CountedInput
            limit={200}
            isLenient
            placeholder="请详细描述用户具体违规行为，您所描述的违规行为将作为处罚用户的依据"
            value={this.state.description}
            onChangeText={(description) => this.setState({ description })}
          />
        </View>
        <View style={[commonStyles.row, styles.promise]}>
          <ShieldCheck size={14} color={colors.muted} />
          <Text style={styles.promiseText}>我们将对您的个人信息严格保密</Text>
        </View>
      </Body>
    );
  }

  override renderFooter() {
    return <FooterAction text="提交" onPress={this._submit} />;
  }

  /**
   * Falls back to an empty object, so the body can still be drawn when the parameters carry no
   * company. Both the heading and the submitted `companyId` read from here, so the shop reported
   * is the one on display.
   */
  private get shop() {
    return this.navigationParams.data?.company ?? {};
  }

  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { description } = this.state;
    // Checked before the request, so an empty description costs no call and the screen stays open
    // for typing.
    if (!description) return toastError('请输入违规行为描述');
    const res = await accuseAPI({ companyId: this.shop.companyId, accuseType: SHOP_ACCUSATION, description });
    // On failure the screen stays open and the state is untouched, so the text needn't be typed
    // again.
    if (!res.isOk) return toastFailure(res);
    toast('举报成功！');
    this.close();
  });
}

const styles = StyleSheet.create({
  page: { backgroundColor: pageBgColor },
  section: { gap: 14, marginBottom: 10, padding: pageMargin2, backgroundColor: colors.white },
  heading: { fontSize: 15, fontWeight: '600', color: colors.ink },
  shop: { gap: 12 },
  promise: { justifyContent: 'center', gap: 4, padding: 8 },
  promiseText: { fontSize: 12, color: colors.muted },
});
