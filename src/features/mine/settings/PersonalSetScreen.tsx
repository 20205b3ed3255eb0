/*
 * The page lists a signed-in user's settings and runs the switch between fan and tattooist. Rows
 * are drawn from ownerInfo, overlaid by what the screen learns itself: whether a password exists
 * and a number changed since. The switch goes from the dialog through _updateIdentity to
 * switchIdentity, and ends in a logout when it succeeds. Because one request toggles the identity,
 * a lost reply must be cleared up before another is sent.
 */
import ScanLine from 'lucide-react-native/icons/scan-line';
import { ScrollView, StyleSheet } from 'react-native';
import { getUserInfo } from '@/app/api/profile';
import { Logout } from '@/app/host/Logout';
import { UMSocial } from '@/app/host/UMSocial';
import { isReplyLost } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { watchUser } from '@/app/ownRecord';
import { withProgress } from '@/app/progress';
import { isBindPhone, isTattoo } from '@/app/roles';
import { settings } from '@/app/settings/settings';
import { toast, toastMessage } from '@/app/toast';
import { SettingGroup, SettingRow } from '@/components/forms/SettingRow';
import { colors, commonStyles } from '@/components/styles';
import {
  Avatar,
  CommonDialog,
  CommonWithoutBottomLineNavBar,
  IconButton,
  NavBar,
  Screen,
  Text,
  Touchable,
} from '@/components/uiKit';
import { getUserAccountInfo } from '@/features/login/api';
import { disposePhoneNum } from '@/app/phoneText';
import { DEFAULT_COUNTRY_CODE } from '@/features/login/countryCodes';
import { AccountQuery, type PhoneNumber } from '@/features/login/types';
import { updateIdentityAPI } from '../settingApi';
import { BoundAccounts } from './BoundAccounts';
import { appRows, privacyRows } from './sharedRows';

interface State {
  showChangeIdentityDialog: boolean;
  /**
   * Chooses between the titles '修改密码' and '设置密码'. It is true until the server says otherwise.
   */
  hasPassword: boolean;
  /** Set by a change, until the host's record has been renewed and beyond. */
  changedPhone?: PhoneNumber;
}

const recommendApp = () =>
  UMSocial.shareWeb({
    title: '推荐一款大家都在用的APP',
    desc: '终于有一款属于我们纹身师的手机应用啦，太好了，你也来试试吧！',
    link_url: settings.siteUrl,
  });

/** The settings of a signed-in user. */
export class PersonalSetScreen extends Screen<'PersonalSet', State> {
  /** The last identity switch brought no answer. It may have been made, and another request would undo it. */
  private isUnsure = false;

  override getInitState(): State {
    return { showChangeIdentityDialog: false, hasPassword: true };
  }

  /**
   * The listeners keep the phone rows right while flows opened from here change the password or
   * the number. The password check runs once, on mounting.
   */
  override onMount() {
    this.listen('updatePassword', () => this.setState({ hasPassword: true }));
    this.listen('changePhoneNum', (changedPhone) => this.setState({ changedPhone }));
    void this._getPassword();
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="个人设置" />;
  }

  override renderBody() {
    const user = this.ownerInfo;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <SettingGroup>
          <SettingRow title="个人信息" onPress={() => navigation.push('UserEdit')}>
            <Avatar source={user.avatar} diameter={36} />
          </SettingRow>
          <SettingRow
            title="我的身份"
            value={isTattoo(user) ? '纹身师  (点此改为爱好者)' : '爱好者  (点此改为纹身师)'}
            onPress={() => this.setState({ showChangeIdentityDialog: true })}
          />
        </SettingGroup>
        <SettingGroup>
          <SettingRow title="账号绑定" noArrow onPress={() => navigation.push('bindThird')}>
            <BoundAccounts user={user} />
          </SettingRow>
          {isBindPhone(user) && this.renderPhoneRows()}
          <SettingRow title="注销账号" onPress={() => Logout.push('logoutApply')} />
          <SettingRow title="推荐给朋友" onPress={recommendApp} />
          {privacyRows('FeatureSetting')}
        </SettingGroup>
        <SettingGroup>
          <SettingRow title="黑名单" onPress={() => Logout.push('blackList')} />
        </SettingGroup>
        <SettingGroup>{appRows()}</SettingGroup>
        <Touchable style={[commonStyles.center, styles.button]} onPress={Logout.logout}>
          <Text style={styles.signOut}>退出当前账号</Text>
        </Touchable>
        {!!user.allowScan && (
          <IconButton icon={ScanLine} label="扫一扫" style={styles.button} onPress={Logout.clickScan} />
        )}
      </ScrollView>
    );
  }

  override renderFloatViews() {
    return (
      <>
        <CommonDialog
          visible={this.state.showChangeIdentityDialog}
          title={'这是一项不可逆的操作\n是否修改身份'}
          onCancel={() => this.setState({ showChangeIdentityDialog: false })}
          onConfirm={this._updateIdentity}
        />
        {this.renderProgress()}
      </>
    );
  }

  /**
   * The number both phone flows start from. A changed number wins over the host's record, which
   * may still hold the old one. A missing country code becomes the default: { phoneNum:
   * '13900005678' } gives 86 with that number.
   */
  private get phone() {
    const { countryCode: ownCode, phonenum = '' } = this.ownerInfo;
    const { countryCode, phoneNum } = this.state.changedPhone ?? { countryCode: ownCode, phoneNum: phonenum };
    return { countryCode: countryCode || DEFAULT_COUNTRY_CODE, phoneNum };
  }

  /**
   * Both rows pass the same phone on, so the two flows cannot start from different numbers in one
   * drawing.
   */
  private renderPhoneRows() {
    const { phone } = this;
    return (
      <>
        <SettingRow
          title={this.state.hasPassword ? '修改密码' : '设置密码'}
          onPress={() => navigation.push('UpdatePasswordCaptchaInput', phone)}
        />
        <SettingRow
          title="修改手机号"
          value={disposePhoneNum(phone.phoneNum)}
          onPress={() => navigation.push('OldPhoneCaptchaInput', phone)}
        />
      </>
    );
  }

  private async _getPassword() {
    // An empty number cannot be encrypted, and asking would only show that failure.
    if (!this.phone.phoneNum) return;
    const res = await getUserAccountInfo({ type: AccountQuery.signedIn, ...this.phone });
    // Only a 1 counts as having a password. A reply without data therefore turns the title to
    // '设置密码', while a failed one leaves it as it was.
    if (res.isOk) this.setState({ hasPassword: res.data.data?.password === 1 });
    else toastMessage(res);
  }

  /**
   * Resolves to the response that decides what the caller does next: normally the switch's own,
   * but after a lost reply perhaps that of the profile lookup.
   */
  private async switchIdentity() {
    if (this.isUnsure) {
      const present = await getUserInfo();
      const user = present.isOk ? present.data.data?.userInfo : undefined;
      // The fetched identity is compared with the one the host still holds: a fan here who is a
      // tattooist on the server has been switched. A record without a sector proves nothing and
      // must not count as a switch.
      const isSwitched = user?.sector !== undefined && isTattoo(user) !== isTattoo(this.ownerInfo);
      // A lookup that shows the switch as made is returned as the success. A failed lookup also
      // ends here, with isUnsure still set, so the next confirmation looks again before it sends
      // anything.
      if (!present.isOk || isSwitched) return present;
    }
    const res = await updateIdentityAPI();
    // Any reply that did arrive, even a refusal, settles the question and clears the flag.
    this.isUnsure = isReplyLost(res);
    return res;
  }

  // A second request would switch the identity back.
  private readonly _updateIdentity = oneAtATime(async () => {
    // Taken before the request, so that the check below covers the whole wait.
    const isSameUser = watchUser();
    const res = await withProgress(this.showProgress, this.switchIdentity());
    // If another user is signed in by now, the result is not theirs, and the logout below would
    // hit the wrong account.
    if (!isSameUser()) return;
    // The dialog stays open after a failure, so the user can confirm again.
    if (!res.isOk) return toastMessage(res);
    // Awaited, so the dialog's closing comes before the toast and the logout.
    await this.setAsyncState({ showChangeIdentityDialog: false });
    toast('修改成功，开始重启app！');
    Logout.logout();
  });
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 + NavBar.IphoneXTH },
  button: { height: 52, marginTop: 10, backgroundColor: colors.white },
  signOut: { fontSize: 15, color: colors.red },
});
