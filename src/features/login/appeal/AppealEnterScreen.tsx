/*
 * Shows the conditions of an appeal and starts it with one button. The screen holds no state and
 * sends no request. The country code and number it was opened with go on unchanged, because the
 * next screen compares the typed digits with that number.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors } from '@/components/styles';
import { Horizontal, Text } from '@/components/uiKit';
import { AccountPage } from '../components/AccountPage';
import { AccountScreen } from '../components/AccountScreen';
import { Banner } from '../components/Banner';
import { SubmitButton } from '../components/buttons';

/**
 * Draws one bullet with a separate `Text` for each entry, so lines break where the caller split
 * them. The text doubles as the React key, so the lines of one rule must differ.
 */
function Rule({ lines, color = colors.text }: { lines: string[]; color?: string }) {
  return (
    <Horizontal style={styles.rule}>
      <View style={styles.dot} />
      <View style={styles.lines}>
        {lines.map((line) => (
          <Text key={line} style={[styles.line, { color }]}>
            {line}
          </Text>
        ))}
      </View>
    </Horizontal>
  );
}

/** The start of the appeal, by which a user who has lost the account's number asks for a new one. */
export class AppealEnterScreen extends AccountScreen<'AppealEnter'> {
  override getHeaderProps() {
    return { back: true, title: '账号申诉' };
  }

  override renderBody() {
    const { countryCode, phoneNum } = this.navigationParams;
    return (
      <AccountPage top={<Banner title="申诉前请仔细阅读以下说明" />} style={styles.column}>
        <Rule
          lines={['申诉范围：更换手机号和找回密码时填写密码', '和接收验证码的页面，隐藏原手机号中间几位']}
        />
        <Rule lines={['一个身份证只能申诉一个账号']} color={colors.red} />
        <SubmitButton
          text="开始申诉"
          onPress={() => navigation.push('AppealPhone', { countryCode, phoneNum })}
        />
      </AccountPage>
    );
  }
}

/**
 * The dot starts at 9 and is 6 high, which puts its centre at 12, the middle of the first 24-high
 * line.
 */
const styles = StyleSheet.create({
  column: { marginHorizontal: 30, paddingTop: 16 },
  rule: { gap: 10, marginTop: 16 },
  dot: { width: 6, height: 6, marginTop: 9, borderRadius: 3, backgroundColor: colors.accent },
  lines: { flex: 1 },
  line: { fontSize: 14, lineHeight: 24 },
});
