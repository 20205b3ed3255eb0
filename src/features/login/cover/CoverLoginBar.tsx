/*
 * Offers the ways to log in from the cover: WeChat and the phone as big buttons, the other
 * providers in a row below. Outside accounts go through `signIn`. The phone button asks the
 * carrier for a token and logs in with it, or opens the number input if there is none. A login
 * ends in the app for a registered number and in the guide for a new one.
 */
import Smartphone from 'lucide-react-native/icons/smartphone';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isLocalFailure } from '@/app/http/response';
import { useNav, type ScreenNav } from '@/app/navigation/ScreenNav';
import { oneKeyLogin as askCarrier, OneKeyMode } from '@/app/phoneGate';
import { store } from '@/app/store/store';
import { toastFailure } from '@/app/toast';
import { SocialIcon } from '@/assets/social/SocialIcon';
import { useOneAtATime } from '@/components/hooks';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { oneKeyLogin } from '../actions';
import { DEFAULT_COUNTRY_CODE } from '../countryCodes';
import { enterApp, ownHome } from '../enterApp';
import { ProviderRow } from '../third/ThirdLoginBar';
import { useThirdLogins, type ThirdLoginProps } from '../third/thirdLogins';
import { ThirdType } from '../types';

async function loginByToken(nav: ScreenNav, token: string) {
  const res = await store.asyncDispatch(oneKeyLogin(token));
  // Only a local failure is toasted here; after any other the function ends silently and the cover
  // stays open.
  if (!res.isOk) return isLocalFailure(res) && toastFailure(res);
  const { register, phone } = res.data.data ?? {};
  // Just a `register` of 1 enters the app. Any other answer goes on to the guide with the number
  // the server returned.
  if (register === 1) return enterApp(nav, ownHome(), '登录成功！');

  // The token serves as the captcha when the guide registers the number.
  const info = { token, phone, phoneNum: phone, countryCode: String(DEFAULT_COUNTRY_CODE), captcha: token };
  nav.push('Guide', { isThird: false, info });
}

interface ButtonProps {
  text: string;
  icon: ReactNode;
  look: ViewStyle;
  onPress: () => unknown;
}

function BigButton({ text, icon, look, onPress }: ButtonProps) {
  return (
    <Touchable activeOpacity={0.8} style={[commonStyles.row, styles.button, look]} onPress={onPress}>
      {icon}
      <Text style={styles.label}>{text}</Text>
    </Touchable>
  );
}

export function CoverLoginBar(props: ThirdLoginProps) {
  const nav = useNav();
  const { providers, signIn, attempts } = useThirdLogins('coverLoginByType', props);
  // Kept apart from `attempts`: this guards the login request itself, while `attempts` tells
  // whether a carrier's answer still counts.
  const login = useOneAtATime(loginByToken);

  /** Tries the number of the phone in hand first. The carrier's page asks for the agreements itself, and may never answer. */
  async function byPhone() {
    // Begun before the wait, so that a carrier's page that never answers does not block the next
    // press.
    const isCurrent = attempts.begin();
    // A rejection, an empty answer and an answer without a token all end as no token, which leads
    // to the number input.
    const token = (await askCarrier(OneKeyMode.login).catch(() => null))?.token;
    // Must come after the wait: an answer that belongs to an outdated attempt may neither log in
    // nor open a screen.
    if (!isCurrent()) return;
    if (token) await login(nav, token);
    else if (!nav.isCovered) nav.push('LoginPhoneInput');
  }

  // May be undefined. The big button is then left out, and the filter below removes nothing from
  // the row.
  const weChat = providers.find(({ type }) => type === ThirdType.weChat);
  return (
    <View style={styles.bar}>
      {weChat && (
        <BigButton
          text={weChat.label}
          icon={<SocialIcon kind="wechat" size={32} />}
          look={styles.weChat}
          onPress={() => signIn(weChat.type)}
        />
      )}
      <BigButton
        text="手机号登录"
        icon={<Smartphone size={19} color={colors.white} />}
        look={styles.phone}
        onPress={byPhone}
      />
      <ProviderRow providers={providers.filter((provider) => provider !== weChat)} signIn={signIn} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', justifyContent: 'flex-end', gap: 14, minHeight: 178, marginHorizontal: 40 },
  button: { justifyContent: 'center', height: 48, borderRadius: 24 },
  weChat: { gap: 2, backgroundColor: '#2dc26b' },
  phone: {
    gap: 7,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,0.35)',
    backgroundColor: 'rgba(255,255,255,0.08)',
  },
  label: { fontSize: 16, fontWeight: '600', color: colors.white },
});
