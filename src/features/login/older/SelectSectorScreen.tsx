/*
 * Asks whether the user is a fan or a tattooist and sends the registration that the navigation
 * parameters carry, together with that choice. The choice is the screen's one piece of state:
 * pressing an option sets `sector`, which redraws both options and is read again when the button
 * is pressed. A successful registration goes on into the app at the user's own home, while a
 * failure is shown as a toast.
 */
import { StyleSheet } from 'react-native';
import { toastFailure } from '@/app/toast';
import { IdentityPicture } from '@/assets/guide/IdentityPicture';
import { colors } from '@/components/styles';
import { Horizontal, Text, Touchable } from '@/components/uiKit';
import { register, thirdRegister } from '../actions';
import { AccountPage } from '../components/AccountPage';
import { AccountScreen } from '../components/AccountScreen';
import { SubmitButton } from '../components/buttons';
import { Note, Heading } from '../components/texts';
import { enterApp, ownHome } from '../enterApp';
import { attempt } from '../fields/checks';
import { registerOnce } from '../profile/submitRegister';
import { FORM_WIDTH } from './CaptchaForm';

// This screen's requests name a tattooist by 1, where the user record has 30.
const CHOICES = [
  { sector: 0, kind: 'fan', label: '我是爱好者' },
  { sector: 1, kind: 'tattooist', label: '我是纹身师' },
] as const;

/** Completes a registration with the choice between fan and tattooist. */
export class SelectSectorScreen extends AccountScreen<'SelectSector', { sector: number }> {
  /**
   * Sector 0 is the fan, so pressing the button without touching an option registers a fan.
   */
  override getInitState() {
    return { sector: 0 };
  }

  override getHeaderProps() {
    return {};
  }

  override renderBody() {
    return (
      <AccountPage width={FORM_WIDTH}>
        <Heading title="选择你的身份" />
        <Horizontal style={styles.choices}>{CHOICES.map((choice) => this.renderChoice(choice))}</Horizontal>
        <SubmitButton text="完 成" onPress={() => attempt(this._register)} />
        <Note style={styles.tip}>身份选择后仅有一次修改机会，请慎重选择</Note>
      </AccountPage>
    );
  }

  private renderChoice({ sector, kind, label }: (typeof CHOICES)[number]) {
    const selected = sector === this.state.sector;
    return (
      <Touchable
        key={kind}
        accessibilityRole="radio"
        aria-checked={selected}
        style={styles.choice}
        onPress={() => this.setState({ sector })}
      >
        <IdentityPicture size={90} identity={kind} selected={selected} />
        <Text style={[styles.label, selected && styles.selected]}>{label}</Text>
      </Touchable>
    );
  }

  /**
   * Presses during a pending request send nothing more, which `sendAndLeave` sees to: two quick
   * presses make one registration.
   */
  private readonly _register = this.nav.sendAndLeave(async () => {
    // A registration that began with an outside account needs a different action; the rest of the
    // path is the same for both.
    const action = this.navigationParams.isThird ? thirdRegister : register;
    const res = await registerOnce(this.nav, action, this.navigationParams, this.state.sector);
    // The home is worked out only here, after the registration has succeeded.
    if (res.isOk) enterApp(this.nav, ownHome(), '注册成功！');
    else toastFailure(res);
  });
}

const styles = StyleSheet.create({
  choices: { justifyContent: 'space-between', marginVertical: 20, paddingHorizontal: 8 },
  choice: { alignItems: 'center', gap: 12 },
  label: { fontSize: 15, color: colors.muted },
  selected: { fontWeight: '600', color: colors.ink },
  tip: { marginTop: 16, fontSize: 12, color: colors.accent },
});
