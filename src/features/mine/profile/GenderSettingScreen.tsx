/*
 * Lets the user choose a gender from two cards and saves it. The choice lives in the state alone
 * until the footer button sends it. A failed save keeps the screen open with a message; a
 * successful one confirms, closes the screen and renews the user's own record.
 */
import CircleIcon from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { saveUserInfo } from '@/app/api/profile';
import { renewOwnRecord } from '@/app/ownRecord';
import { Gender } from '@/app/records/user';
import { toast, toastMessage } from '@/app/toast';
import { GenderMark } from '@/assets/marks/GenderMark';
import { colors, commonStyles } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  FooterAction,
  Text,
  Touchable,
  WhiteScreen,
} from '@/components/uiKit';

/**
 * `as const` keeps `mark` as the literal 'male' rather than any string, and the type of
 * `renderChoice` is drawn from these two objects.
 */
const MALE = { value: Gender.male, label: '男生', mark: 'male' } as const;
const FEMALE = { value: Gender.female, label: '女生', mark: 'female' } as const;

export class GenderSettingScreen extends WhiteScreen<'GenderSetting', { gender: number }> {
  /**
   * One card is chosen from the start, so there is no state without a choice, and saving without a
   * tap sends `Gender.male`.
   */
  override getInitState() {
    return { gender: MALE.value };
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="选择性别" />;
  }

  override renderBody() {
    return (
      <>
        <View style={styles.choices}>{[MALE, FEMALE].map(this.renderChoice)}</View>
        <Text style={styles.hint}>性别只可修改一次哦，请谨慎选择！</Text>
      </>
    );
  }

  override renderFooter() {
    return <FooterAction text="保存" onPress={this._saveAction} />;
  }

  /**
   * An arrow function because `map` calls it detached from the instance. It reads the state, so
   * both cards are drawn anew after a tap.
   */
  private readonly renderChoice = ({ value, label, mark }: typeof MALE | typeof FEMALE) => {
    // Compares values instead of testing for truth, so a gender numbered 0 can be chosen like any
    // other.
    const chosen = value === this.state.gender;
    // The capital letter matters: JSX takes a lowercase tag for a built-in element, not for this
    // variable.
    const Radio = chosen ? CircleCheck : CircleIcon;
    return (
      <Touchable
        key={value}
        accessibilityRole="radio"
        aria-checked={chosen}
        style={[styles.choice, chosen && styles.chosen]}
        onPress={() => this.setState({ gender: value })}
      >
        <GenderMark gender={mark} size={64} />
        <View style={commonStyles.row}>
          <Radio size={18} color={chosen ? colors.accent : colors.faint} />
          <Text style={styles.label}>{label}</Text>
        </View>
      </Touchable>
    );
  };

  /**
   * The request reads the state when it runs, so it sends the card chosen at that moment. As a
   * field, the wrapped action is created once per screen rather than on each render.
   */
  private readonly _saveAction = this.nav.sendAndLeave(async () => {
    const res = await saveUserInfo({ gender: this.state.gender });
    // Leaves before the success toast and the closing, so the choice is still there for another
    // try.
    if (!res.isOk) return toastMessage(res);
    toast('保存成功');
    this.close();
    // Follows the successful save, so the fetched record can include the new gender. It is not
    // awaited, and `void` marks that as intended: closing does not depend on it.
    void renewOwnRecord();
  });
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: 15, margin: 24, marginTop: 40 },
  choice: {
    flex: 1,
    alignItems: 'center',
    gap: 18,
    paddingVertical: 28,
    borderWidth: 1.5,
    borderColor: colors.ground,
    borderRadius: 14,
    backgroundColor: colors.ground,
  },
  chosen: { borderColor: colors.accent, backgroundColor: colors.accentPale },
  label: { marginLeft: 6, fontSize: 16, fontWeight: '500', color: colors.ink },
  hint: { fontSize: 13, color: colors.muted, textAlign: 'center' },
});
