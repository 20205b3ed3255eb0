/*
 * Loads the rules of the activity and shows them as a numbered list under a fixed title. The base
 * screen asks getDataByApi, and onRefreshSuccess turns the answer into state, from which
 * renderBody draws the lines. The customer service dialog runs beside this on its own flag, so it
 * opens whether or not the rules have arrived.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { passesLogin } from '@/app/loginGate';
import { colors } from '@/components/styles';
import { InitScreen, KeFuWxDialog, NavBar, Text } from '@/components/uiKit';
import { getRule } from '../api';
import { NumberedLines } from '../components/NumberedLines';

type State = { data?: string[]; showsKeFu: boolean };

export class ActivityRulesScreen extends InitScreen<'ActivityRules', State> {
  override getInitState(): State {
    return { showsKeFu: false };
  }

  override rootStyle() {
    return styles.page;
  }

  override getHeaderProps() {
    // The handler is passed bare, so it has to be an arrow field that keeps its own `this`.
    return { title: '活动规则', back: true, wx: true, onWX: this._customerService };
  }

  override getDataByApi() {
    return getRule();
  }

  override onRefreshSuccess({ data }: Envelope<string[]>) {
    return { data };
  }

  // Without the rules the title stands alone.
  override renderBody() {
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.title}>活动规则</Text>
        <NumberedLines lines={this.state.data} textStyle={styles.rule} />
      </ScrollView>
    );
  }

  override renderFloatViews() {
    return (
      <KeFuWxDialog
        visible={this.state.showsKeFu}
        value={this.app.setting?.signTattooistKefuWx}
        onCancel={() => this.setState({ showsKeFu: false })}
      />
    );
  }

  /**
   * A visitor who does not pass the login check leaves the flag alone, and the dialog stays shut.
   */
  private readonly _customerService = () => passesLogin() && this.setState({ showsKeFu: true });
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { gap: 16, padding: 20, paddingBottom: 20 + NavBar.IphoneXTH },
  title: { fontSize: 20, fontWeight: 'bold', color: colors.ink },
  rule: { fontSize: 15, lineHeight: 26, color: colors.text },
});
