/*
 * Lays out a captcha form on a grey page: a top view, one row with the input and the send button,
 * a submit button and a bottom view. The base class supplies the captcha state, the props of the
 * input and of the countdown, and `_submit`. A subclass must supply the top view, for which
 * `renderProofHeading` offers a ready heading.
 */
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { AccountPage } from '../components/AccountPage';
import { rootStyles } from '../components/AccountScreen';
import { Banner } from '../components/Banner';
import { SubmitButton } from '../components/buttons';
import { Note } from '../components/texts';
import { CAPTCHA_LENGTH } from '../fields/checks';
import { FieldDivider, FieldInput, FieldRow } from '../fields/parts';
import { replaceNonNumeric } from '@/app/phoneText';
import { CaptchaInputScreen } from './CaptchaInputScreen';
import { SendCaptchaButton } from './resendButtons';

/** In a narrow window the icon would cut the placeholder while the button counts. */
const HAS_ROOM_FOR_ICON = windowWidth >= 360;

/** The captcha screen of the settings: a send button beside the input, and a button that submits. */
export abstract class SendCaptchaScreen<Route extends RouteName> extends CaptchaInputScreen<Route> {
  /**
   * Goes above the page's column, so it spans the window and does not get the column's side
   * margins.
   */
  abstract renderTopView(): ReactNode;

  override getHeaderProps() {
    return { back: true, title: '修改手机号' };
  }

  override rootStyle() {
    return rootStyles.grey;
  }

  /**
   * Only stores the filtered text. A full captcha is not sent from here but waits for a press on
   * the submit button.
   */
  override _onChangeText(text: string) {
    this.setState({ captcha: replaceNonNumeric(text) });
  }

  override renderBody() {
    // The submit button compares this with `CAPTCHA_LENGTH` exactly, so a captcha that is too long
    // disables it just as a short one does.
    const { captcha } = this.state;
    return (
      <AccountPage top={this.renderTopView()} style={styles.column}>
        <FieldRow pill>
          {HAS_ROOM_FOR_ICON && (
            <>
              <MessageSquareText size={17} color={colors.muted} />
              <FieldDivider />
            </>
          )}
          <FieldInput {...this.inputProps} placeholder="请输入验证码" />
          <FieldDivider />
          <SendCaptchaButton {...this.countdownProps} />
        </FieldRow>
        <SubmitButton
          text="确定"
          disabled={captcha.length !== CAPTCHA_LENGTH}
          onPress={() => this._submit(captcha)}
        />
        {this.renderBottomView()}
      </AccountPage>
    );
  }

  /** The heading of a screen that makes sure of the account's present number. */
  protected renderProofHeading({ title, reason, lead }: Record<'title' | 'reason' | 'lead', string>) {
    // The note joins `lead` straight to the country code, with a space only between the code and
    // the number. A `lead` must therefore end in whatever should stand before the code.
    return (
      <>
        <Banner title={title} />
        <View style={styles.heading}>
          <Text style={styles.reason}>{reason}</Text>
          <Note>{`${lead}${this.phone.countryCode} ${this.shownNumber} 收到的验证码`}</Note>
        </View>
      </>
    );
  }
}

/**
 * `column` reaches `AccountPage` as its last style, so this margin of 24 replaces the page's
 * default of 36.
 */
const styles = StyleSheet.create({
  column: { marginHorizontal: 24 },
  heading: { gap: 8, marginVertical: 28, marginHorizontal: 16 },
  reason: { fontSize: 15, fontWeight: '600', color: colors.ink, textAlign: 'center' },
});
