/*
 * Shows how far the user has come with each certification and leads on to the matching page. The
 * states come from one request and are read by the cards when drawn, and a change of the user's
 * data starts the loading again. Two cards first check what the user already holds; if the
 * real-name approval is lacking they set a dialog title in the state, and that title is what makes
 * the dialog appear.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { hasShop } from '@/app/roles';
import { DashedRule } from '@/assets/approve/DashedRule';
import { NameApproveDialog } from '@/components/approval/NameApproveDialog';
import { colors, pageMargin2 } from '@/components/styles';
import { Body, IconButton, NavBar, Text } from '@/components/uiKit';
import { approvalsApi } from '../api';
import { ApprovalScreen } from '../components/ApprovalScreen';
import type { ApproveInfo, CertificationStatus } from '../types';
import { CertificationCard } from './CertificationCard';

interface State {
  certificationStatus: CertificationStatus;
  signTattooRemain: number;
  /**
   * Starts as true and is set to false by the tip's close button.
   */
  showTip: boolean;
  /** Set while the real-name dialog shows. */
  dialogTitle?: string;
}

/**
 * Ends with a colon because the contact is appended when the tip is drawn.
 */
const TIP = '为保障纹身服务安全，享受更优质的纹身服务，请尽快提交认证信息。如有疑问请添加官方微信：';

/** The five certifications, each with its state and the road to it. */
export class RNAppointmentScreen extends ApprovalScreen<'RNAppointment', State> {
  override getInitState(): State {
    return { certificationStatus: {}, signTattooRemain: 0, showTip: true };
  }

  override onMount() {
    // The user's data can change on the pages opened from here, and the cards would otherwise keep
    // showing the old states.
    this.listen('userInfoChange', this.reInit);
  }

  override getHeaderProps() {
    // The line under the header is left out while the coloured tip lies directly below it.
    return { title: '认证管理', bottomLine: !this.state.showTip };
  }

  override getDataByApi() {
    return approvalsApi.getApproveInfoAPI();
  }

  override onRefreshSuccess({ data }: Envelope<ApproveInfo>) {
    // Missing data becomes an empty status and 0 places, so the cards read as not held and no
    // strip is drawn, instead of the drawing failing.
    return {
      certificationStatus: data?.certificationStatus ?? {},
      signTattooRemain: data?.signTattooRemain ?? 0,
    };
  }

  override renderSuccessBody() {
    // A state missing from the status reaches its card as undefined and counts as 0 there. The
    // sign card gets 0 places once the shop has signed: with company_sign 1 and 4 places left, the
    // strip stays away.
    const { certificationStatus: held, signTattooRemain, showTip } = this.state;
    return (
      <Body contentContainerStyle={styles.page}>
        {showTip && this.renderTip()}
        <Text style={styles.heading}>纹身师</Text>
        <CertificationCard
          kind="realName"
          state={held.v}
          onPress={() => navigation.push('NameApproveExplainRN')}
        />
        <CertificationCard kind="skill" state={held.handicraft_v} onPress={this._openSkill} />
        <View style={styles.rule}>
          <DashedRule />
        </View>
        <Text style={styles.heading}>营业店铺</Text>
        <CertificationCard kind="shop" state={held.company_v} onPress={this._openShop} />
        <CertificationCard
          kind="sign"
          state={held.company_sign}
          placesLeft={held.company_sign === 1 ? 0 : signTattooRemain}
          onPress={() => navigation.push('SignTattoo')}
        />
        <View style={styles.rule}>
          <DashedRule />
        </View>
        <Text style={styles.heading}>培训招生</Text>
        <CertificationCard
          kind="training"
          state={held.company_training}
          onPress={() => navigation.push('RecruitStudentExplain')}
        />
      </Body>
    );
  }

  override renderFloatViews() {
    const { dialogTitle } = this.state;
    // Visibility follows from the title alone, so the two cannot disagree. Both buttons clear it.
    return (
      <NameApproveDialog
        visible={!!dialogTitle}
        title={dialogTitle}
        onCancel={this._hideDialog}
        onConfirm={this._hideDialog}
      />
    );
  }

  private renderTip() {
    // The close button is 40 by 40 around an icon of 16, which makes it easier to hit, and it is
    // placed absolutely so that it takes no room from the text.
    return (
      <View style={styles.tip}>
        <Text style={styles.tipTitle}>温馨提示</Text>
        <Text style={styles.tipText}>{TIP + this.kefuWx}</Text>
        <IconButton
          icon={X}
          label="关闭提示"
          size={16}
          color={colors.muted}
          style={styles.close}
          onPress={() => this.setState({ showTip: false })}
        />
      </View>
    );
  }

  private readonly _openSkill = () => {
    // Any state but 0 or a missing one is enough here: with -1 or 2, when the yearly review is
    // due, the skill page still opens.
    if (this.state.certificationStatus.v) navigation.push('SkillApprove');
    else this.setState({ dialogTitle: '为保证信息真实性\n通过实名认证才可手艺认证' });
  };

  private readonly _openShop = () => {
    // The order of the tests matters. A user with a shop goes to its approval whatever the
    // real-name state is. Without a shop, v must be exactly 1 to create one, so 2 leads to the
    // dialog, unlike for the skill card.
    if (hasShop(this.ownerInfo)) navigation.push('CompanyApproveExplain');
    else if (this.state.certificationStatus.v === 1) navigation.push('createShop');
    else this.setState({ dialogTitle: '为保障交易安全\n通过实名认证才可创建店铺' });
  };

  private readonly _hideDialog = () => this.setState({ dialogTitle: undefined });
}

const styles = StyleSheet.create({
  page: { paddingBottom: 20 + NavBar.IphoneXTH },
  tip: { gap: 4, padding: pageMargin2, backgroundColor: colors.accentPale },
  tipTitle: { fontSize: 14, fontWeight: '600', color: colors.accentDeep },
  tipText: { fontSize: 12, lineHeight: 19, color: colors.secondary },
  close: { position: 'absolute', top: 2, right: 2, width: 40, height: 40 },
  heading: { margin: pageMargin2, fontSize: 17, fontWeight: 'bold', color: colors.ink },
  rule: { marginTop: 6 },
});
