/*
 * Obtains one code and fires it as `ScanResults`, then closes itself. The camera and the text
 * field are two views of the same page, switched by `isTyping`, and both end in `barcodeReceived`.
 * What is done with the code is up to the listeners, which compare `from` with their own name.
 */
import { StyleSheet, View } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { toastError } from '@/app/toast';
import { colors, commonStyles } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  Input,
  NavBarWithoutBottomLine,
  PillButton,
  Screen,
  Text,
} from '@/components/uiKit';
import { ScannerView } from './ScannerView';

/**
 * `content` belongs to the screen and not to the field, so typed text is still there after a
 * switch to the camera and back.
 */
type State = { isTyping: boolean; content: string };

/** Takes a coupon's code, by the camera or typed, and hands it to the page that asked. */
export class CodeScanningScreen extends Screen<'CodeScanning', State> {
  override getInitState() {
    return { isTyping: false, content: '' };
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar position back theme="black" title="扫码核销" style={styles.bar} />;
  }

  override renderBody() {
    // Only one of the two views is mounted, so no camera view runs while the user types.
    if (this.state.isTyping) return this.renderTyping();
    return <ScannerView onCode={this.barcodeReceived} onType={() => this.setState({ isTyping: true })} />;
  }

  private renderTyping() {
    const button = { height: 44, style: commonStyles.fill };
    return (
      <View style={styles.typing}>
        <Input
          multiline
          autoFocus
          accessibilityLabel="券码"
          value={this.state.content}
          style={styles.field}
          onChangeText={(content) => this.setState({ content })}
        />
        <Text style={styles.hint}>
          请输入使用的<Text style={styles.stressed}>代金劵或折扣劵</Text>
        </Text>
        <View style={[commonStyles.row, styles.buttons]}>
          <PillButton
            {...button}
            outlined
            text="切换扫码"
            color={colors.white}
            onPress={() => this.setState({ isTyping: false })}
          />
          <PillButton {...button} text="确定" onPress={this._confirm} />
        </View>
      </View>
    );
  }

  /**
   * An empty field brings a toast and keeps the page open. The text is not trimmed: '1234  5678'
   * goes out with both blanks, and blanks alone count as a code.
   */
  private readonly _confirm = () =>
    this.state.content ? this.barcodeReceived(this.state.content) : toastError('请输入代金券或折扣券');

  // The camera reports a code many times a second, and goes on until the host has closed the page.
  private readonly barcodeReceived = (code: string) => {
    // Lets only the first code through. If 12345678 is reported twice and then 58201946, the first
    // report closes the page and the other two end here.
    if (this.nav.isGone) return;
    // An empty code is sent as null and without `from`, so `writeOffScans` passes over it on every
    // page.
    EventBus.fire('ScanResults', code ? { data: code, from: this.navigationParams.from } : { data: null });
    this.close();
  };
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.slate },
  bar: { backgroundColor: 'transparent' },
  typing: { marginTop: NavBarWithoutBottomLine.totalHeight + 48, marginHorizontal: 32 },
  field: { height: 56, padding: 16, borderRadius: 8, fontSize: 18, backgroundColor: colors.white },
  hint: { marginTop: 14, fontSize: 13, color: colors.white, textAlign: 'center' },
  stressed: { color: colors.accent },
  buttons: { gap: 15, marginTop: 36 },
});
