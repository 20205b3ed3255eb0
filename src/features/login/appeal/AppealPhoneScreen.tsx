/*
 * Shows the old number with its middle left open and one input for each missing digit. Typing
 * fills `digits` in the state and moves the focus along; the button then compares the joined
 * digits with the number from the navigation parameters. That check happens on the device, without
 * a request. A match opens the input for the new number, and a mismatch shows a message.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles, pageBgColor } from '@/components/styles';
import { Input, Text } from '@/components/uiKit';
import { AccountPage } from '../components/AccountPage';
import { SubmitButton } from '../components/buttons';
import { Prompt } from '../components/texts';
import { ToastViewScreen } from '../components/ToastViewScreen';
import { replaceNonNumeric, splitPhoneNum } from '@/app/phoneText';

/** Asks for the four digits of the old number that the app hides. */
export class AppealPhoneScreen extends ToastViewScreen<'AppealPhone', { digits: string[] }> {
  /**
   * This initializer reads the state, so the base constructor must have set it already. That works
   * because `getInitState` is a prototype method; as an arrow field it would not exist yet at that
   * point.
   */
  private readonly inputs = this.state.digits.map(() => createRef<Input>());

  override getInitState() {
    // The length of this array sets the number of inputs and refs. It must equal the length of
    // `midNumStr`, or the comparison in `_next` cannot succeed.
    return { digits: ['', '', '', ''] };
  }

  override getHeaderProps() {
    return { back: true, title: '账号申诉', bottomLine: true };
  }

  override renderBody() {
    const { digits } = this.state;
    const { startNumStr, endNumStr } = splitPhoneNum(this.navigationParams.phoneNum);
    return (
      <AccountPage>
        <Prompt>请补充完整原注册手机号</Prompt>
        <View style={[commonStyles.row, styles.number]}>
          <Text style={styles.digits}>{startNumStr}</Text>
          {digits.map((digit, place) => (
            <Input
              key={place}
              ref={this.inputs[place]}
              accessibilityLabel={`隐藏的第${place + 1}位数字`}
              autoFocus={place === 0}
              keyboardType="numeric"
              maxLength={1}
              selectionColor={colors.red}
              style={[styles.digits, styles.input]}
              value={digit}
              onChangeText={(text) => this.onChangeDigit(place, text)}
            />
          ))}
          <Text style={styles.digits}>{endNumStr}</Text>
        </View>
        <SubmitButton text="下一步" disabled={digits.includes('')} onPress={this._next} />
      </AccountPage>
    );
  }

  /**
   * The updater form keeps two quick changes in different inputs from overwriting each other. A
   * non-digit is stored as an empty string, which disables the button again.
   */
  private onChangeDigit(place: number, text: string) {
    const typed = replaceNonNumeric(text);
    this.setState(({ digits }) => ({ digits: digits.map((digit, at) => (at === place ? typed : digit)) }));
    // Clearing an input leaves the focus where it is. After the last digit, place 3, there is no
    // ref at 4 and the optional chaining ends the move.
    if (typed) this.inputs[place + 1]?.current?.focus();
  }

  private readonly _next = () => {
    const { countryCode, phoneNum } = this.navigationParams;
    // The button is disabled while a digit is missing, so four digits are joined here. For
    // 13800010001 the hidden part is `0001`. After a mismatch the digits stay in place to be
    // corrected.
    if (this.state.digits.join('') === splitPhoneNum(phoneNum).midNumStr) {
      navigation.push('AppealNewPhoneInput', { countryCode, phoneNum });
    } else {
      this._showToastView('原手机号输入错误 请重新输入');
    }
  };
}

const styles = StyleSheet.create({
  number: { justifyContent: 'center', gap: 7 },
  digits: { fontSize: 22, fontWeight: '600', color: colors.ink },
  input: {
    width: 34,
    height: 44,
    padding: 0,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.mist,
    backgroundColor: pageBgColor,
    textAlign: 'center',
  },
});
