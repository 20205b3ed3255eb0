/*
 * Loads the management record of one shop and lays it out as rows that lead to the editors, the
 * team, the pictures and the marketing pages. The editors report back through events: those that
 * carry the edited fields are merged into the record at once and then followed by a reload, the
 * others just reload. Overlapping loads are settled by `LatestRequest`, so only the current answer
 * reaches the state. Some rows check the user's or the shop's standing first and may open a dialog
 * instead of a page.
 */
import { StyleSheet, View } from 'react-native';
import { getCompanyManagementAPI, type CompanyManagement } from '@/app/api/company';
import { LatestRequest } from '@/app/LatestRequest';
import { navigation } from '@/app/navigation/navigation';
import { joinedLocation } from '@/app/navigation/openShopMap';
import { oneAtATime } from '@/app/oneAtATime';
import { CompanyRole, type Company } from '@/app/records/company';
import { toastError, toastMessage } from '@/app/toast';
import { SettingRow } from '@/components/forms/SettingRow';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import {
  Arrow,
  Body,
  CommonWithoutBottomLineNavBar,
  Dialog,
  NavBar,
  Text,
  Touchable,
  WhiteScreen,
} from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { ShopLogo } from '../components/ShopLogo';
import { addPictures } from '../pictures/addPictures';
import { canEditPictures, PREVIEW } from '../shopRules';
import { contactLabel } from '../team/teamRules';
import { AddressChangeNoticeDialog } from './AddressChangeNoticeDialog';
import { HubSection, StandingText, WorksStrip } from './hubParts';
import { addressText, certificationOf, membersText, signingOf, worksText } from './hubTexts';

/**
 * `companyInfo` stays undefined until the first successful load, and the body is blank until then.
 * One field names the open dialog, so the two can never show together.
 */
interface State {
  companyInfo?: CompanyManagement;
  dialog?: 'approve' | 'address';
}

const NOT_SET = '未设置';

/** The values of the user's `company_v` at which the address cannot simply be changed. */
const AddressLock = { inReview: -1, needsAdministrator: 2 };

export class CompanyManagerScreen extends WhiteScreen<'CompanyManager', State> {
  private readonly loads = new LatestRequest(this.lifetime);

  /**
   * The first two events bring the changed fields with them and go through `_takeChange`. The rest
   * go straight to `_getData`, which takes no argument and so ignores any payload.
   */
  override onMount() {
    void this._getData();
    this.listen('changeMessage', this._takeChange);
    this.listen('changeCompanyPhone', this._takeChange);
    this.listen('ChoicePersonNotification', this._getData);
    this.listen('changeSpecialTattoo', this._getData);
    this.listen('changeSpecialTattooList', this._getData);
    this.listen('EnrollmentRefresh', this._getData);
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        rightEvent={this._preview}
        renderRightView={() => (
          <View style={[commonStyles.row, styles.previewPill]}>
            <Text style={styles.previewPillText}>查看店铺效果</Text>
            <Arrow size={14} color={colors.white} />
          </View>
        )}
      />
    );
  }

  override renderBody() {
    const shop = this.state.companyInfo;
    // A first load that fails leaves the body empty under the header. A later failure keeps the
    // last record on the page, because `_getData` does not clear it.
    if (!shop) return null;
    return (
      <Body>
        {this.renderInfrastructure(shop)}
        {this.renderSeniorManagement(shop)}
        {this.renderContact(shop)}
        {this.renderMarketing(shop)}
        <Touchable style={[commonStyles.row, styles.previewLink]} onPress={this._preview}>
          <Text style={styles.previewLinkText}>查看店铺预览效果</Text>
          <Arrow color={colors.secondary} />
        </Touchable>
      </Body>
    );
  }

  override renderFloatViews() {
    const { dialog } = this.state;
    return (
      <>
        <Dialog
          visible={dialog === 'approve'}
          title="友情提示"
          content="您所在的店铺还未通过店铺营业认证"
          confirmText="立即认证"
          onCancel={this._closeDialog}
          onConfirm={this._approve}
        />
        <AddressChangeNoticeDialog
          visible={dialog === 'address'}
          wxKefu={this.app.setting?.signTattooistKefuWx}
          closeAlert={this._closeDialog}
        />
        {this.renderProgress()}
      </>
    );
  }

  private renderInfrastructure(shop: CompanyManagement) {
    const { logo, faith = '' } = shop;
    return (
      <HubSection title="基础设置">
        <SettingRow title="店铺logo" onPress={() => navigation.push('UploadLogo', { logo })}>
          <ShopLogo source={logo} size={36} radius={6} />
        </SettingRow>
        <SettingRow
          title="店铺简介"
          value={faith}
          onPress={() => navigation.push('EditCompanyDes', { faith })}
        />
        <SettingRow title="店铺地址" value={addressText(shop)} onPress={() => this.changeAddress(shop)} />
      </HubSection>
    );
  }

  /**
   * Both picture pages get the same params. The environment photos need a truthy `shop.v`: with
   * `v: 0` the row opens the approval dialog instead, while the works page opens either way.
   */
  private renderSeniorManagement(shop: CompanyManagement) {
    const album = { companyId: this.companyId, canEdit: canEditPictures(shop, this.ownerInfo) };
    return (
      <HubSection title="高级管理">
        <SettingRow title="店员管理" value={membersText(shop)} onPress={this._manageTeam} />
        <SettingRow
          title="店铺环境照"
          value={shop.environment ? '' : '未上传'}
          onPress={() =>
            shop.v ? navigation.push('RNShopEnv', album) : this.setState({ dialog: 'approve' })
          }
        />
        <SettingRow
          title="店铺作品"
          value={worksText(shop)}
          onPress={() => navigation.push('ShopWorks', album)}
        />
        <WorksStrip works={shop.worksList?.list} onAdd={this._onUploadPress} />
      </HubSection>
    );
  }

  /**
   * The defaults cover a missing value and `||` an empty one, so both read as not set. The editors
   * are given the raw value, never that placeholder, or it would turn up as text to edit.
   */
  private renderContact({ phoneNum = '', companyWxNum = '', hxMsgServiceUserInfo }: CompanyManagement) {
    return (
      <HubSection title="店铺联系人">
        <SettingRow
          title="客服电话"
          value={phoneNum || NOT_SET}
          onPress={() => navigation.push('EditCompanyPhone', { phoneNumber: phoneNum })}
        />
        <SettingRow
          title="客服微信"
          value={companyWxNum || NOT_SET}
          onPress={() => navigation.push('EditWx', { wx: companyWxNum })}
        />
        <SettingRow
          title="店铺私信联系人"
          value={contactLabel(hxMsgServiceUserInfo) ?? NOT_SET}
          onPress={() => navigation.push('CompanyMessage', { companyId: this.companyId })}
        />
      </HubSection>
    );
  }

  /**
   * The activity row depends on two sources: the app's setting decides whether it exists at all,
   * and the shop's own `companyActivity` only whether it reads as not enrolled.
   */
  private renderMarketing(shop: CompanyManagement) {
    return (
      <HubSection title="营销推广">
        <SettingRow title="营业认证" onPress={() => navigation.push('CompanyApproveExplain')}>
          <StandingText {...certificationOf(shop)} />
        </SettingRow>
        <SettingRow title="签约保障" onPress={() => navigation.push('SignTattoo')}>
          <StandingText {...signingOf(shop)} />
        </SettingRow>
        <SettingRow
          title="特价纹身"
          value={shop.specialTattoo ? '' : NOT_SET}
          onPress={() => navigation.push('MySaleTattooList')}
        />
        {this.app.setting?.companyActivity === 1 && (
          <SettingRow
            title="活动报名"
            value={shop.companyActivity ? '' : '未报名'}
            onPress={() => navigation.push('Enrollment')}
          />
        )}
      </HubSection>
    );
  }

  /**
   * The loaded record has the last word; the navigation param serves until it arrives, and an
   * empty string stands in when neither has an id.
   */
  private get companyId() {
    return this.state.companyInfo?.companyId ?? this.navigationParams.companyId ?? '';
  }

  private changeAddress(shop: CompanyManagement) {
    // The lock is read from the user's record, not from the shop. A value of 2 opens the notice,
    // -1 opens the status page, and any other value, such as 1, goes on to the editor.
    const { company_v } = this.ownerInfo;
    if (company_v === AddressLock.needsAdministrator) return this.setState({ dialog: 'address' });
    if (company_v === AddressLock.inReview) return navigation.push('AddressStatus');
    const { city, province, area, address } = shop;
    // iOS is given one joined string, such as `120.13|30.27`, where the other platform gets the
    // stored value, such as `[120.13, 30.27]`.
    const location = isIOS ? joinedLocation(shop) : shop.location;
    navigation.push(
      'ChangeAddress',
      { city, province, area, address, companyId: this.companyId, location },
      !isIOS,
    );
  }

  /** Else an editor opened before the reload, or after a failed one, would put the old text back. */
  private readonly _takeChange = (edited?: Company) => {
    // Before the first load there is no record to merge into, so `companyInfo` stays undefined and
    // the reload alone brings the edit. Otherwise the edited fields replace their old values and
    // the others stay: `{ faith }` leaves the phone number alone.
    this.setState(({ companyInfo }) => ({ companyInfo: companyInfo && { ...companyInfo, ...edited } }));
    void this._getData();
  };

  private readonly _getData = async () => {
    const isCurrent = this.loads.begin();
    // Asks with the navigation param and not the `companyId` getter, so each reload repeats the
    // request that the screen was opened with.
    const res = await getCompanyManagementAPI(this.navigationParams.companyId);
    // Must come straight after the wait: an older answer that arrives late would otherwise
    // overwrite the newer record or report an error nobody needs.
    if (!isCurrent()) return;
    if (!res.isOk) toastMessage(res);
    else if (res.data.data) this.setState({ companyInfo: res.data.data });
  };

  /**
   * Keeps a second press from starting another pick while one is still under way. The reload
   * follows only when `addPictures` reports success, so a cancelled pick costs no request.
   */
  private readonly _onUploadPress = oneAtATime(async () => {
    if (await addPictures('works', this.companyId, this.showProgress)) void this._getData();
  });

  /**
   * `PREVIEW` makes RNShopScreen add its preview prompt and tell its contacts that this is a
   * preview.
   */
  private readonly _preview = () => navigation.push('RNShop', { companyId: this.companyId, model: PREVIEW });

  private readonly _manageTeam = () => {
    if (this.ownerInfo.companyRole === CompanyRole.manager) toastError('只有主理人可以管理店员信息');
    navigation.push('ManageTeam');
  };

  private readonly _closeDialog = () => this.setState({ dialog: undefined });

  /**
   * Closes the dialog as well as leaving, since this screen stays mounted below and would still
   * show it on return.
   */
  private readonly _approve = () => {
    navigation.push('ShopApprove');
    this._closeDialog();
  };
}

const styles = StyleSheet.create({
  previewPill: {
    height: 28,
    marginHorizontal: pageMargin2,
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: 14,
    backgroundColor: colors.accent,
  },
  previewPillText: { fontSize: 12, fontWeight: '600', color: colors.white },
  previewLink: { alignSelf: 'center', padding: 24, marginBottom: NavBar.IphoneXTH },
  previewLinkText: { fontSize: 14, color: colors.secondary, textDecorationLine: 'underline' },
});
