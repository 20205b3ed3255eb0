/*
 * Collects the name and identity card number and hands in the appeal. The old and new numbers come
 * from the earlier screens as navigation parameters and are joined with the typed values for one
 * request. Success closes the form and opens the waiting screen, while a refusal is shown as a
 * toast and leaves the input as it was.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { toastFailure } from '@/app/toast';
import { colors } from '@/components/styles';
import { appealAPI } from '../api';
import { AccountPage } from '../components/AccountPage';
import { SubmitButton } from '../components/buttons';
import { KeFuScreen } from '../components/KeFuScreen';
import { Note } from '../components/texts';
import { FieldInput, FieldRow } from '../fields/parts';

interface State {
  name: string;
  idCard: string;
}

export class AppealUserInfoInputScreen extends KeFuScreen<'AppealUserInfoInput', State> {
  override getInitState() {
    return { name: '', idCard: '' };
  }

  override getHeaderProps() {
    return { back: true, title: '身份证验证', bottomLine: true };
  }

  override renderBody() {
    const { name, idCard } = this.state;
    return (
      <AccountPage>
        <View style={styles.notes}>
          <Note style={styles.note}>*请确保身份证未申诉过其他账号</Note>
          <Note style={styles.note}>*请输入申诉手机号绑定的身份证和姓名</Note>
        </View>
        <FieldRow>
          <FieldInput
            placeholder="请输入姓名"
            value={name}
            onChangeText={(text) => this.setState({ name: text })}
          />
        </FieldRow>
        <FieldRow>
          <FieldInput
            placeholder="请输入身份证号"
            value={idCard}
            onChangeText={(text) => this.setState({ idCard: text })}
          />
        </FieldRow>
        <SubmitButton text="确定" disabled={!name || !idCard} onPress={this._submit} />
        {this.renderKeFuView()}
      </AccountPage>
    );
  }

  /**
   * The wrapper keeps a double press from handing in two appeals: the appeal test presses twice
   * during one request and sees a single one sent.
   */
  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { name, idCard } = this.state;
    const res = await appealAPI({ ...this.navigationParams, name, idCard });
    // The button checks only that both fields are filled. A malformed card number such as `1` goes
    // to the server, whose refusal is shown here.
    if (!res.isOk) return toastFailure(res);
    // Pushing from the callback leaves `AppealEnter` and `AppealCheck` on the stack in the appeal
    // test, so going back does not reach the submitted form.
    this.closeAll(() => navigation.push('AppealCheck'));
  });
}

const styles = StyleSheet.create({
  notes: {
    gap: 4,
    marginTop: 28,
    marginBottom: 12,
    padding: 14,
    borderRadius: 8,
    backgroundColor: colors.accentPale,
  },
  note: { color: colors.accentDeep, textAlign: 'left' },
});
