import { View, type StyleProp, type ViewStyle } from 'react-native';
import { AgreementText, privacyPolicy, userAgreement } from './AgreementText';

/** Says that sending a form accepts the agreements. */
export function ProtocolTips({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={style}>
      <AgreementText pieces={['点击上方"提交"按钮，即表示你同意']} />
      <AgreementText
        pieces={[userAgreement('《用户服务协议》', '注册使用协议'), privacyPolicy('及《隐私政策》')]}
      />
    </View>
  );
}

/** Says that signing in accepts the agreements. */
export function ProtocolTips2() {
  return (
    <AgreementText pieces={['登录即代表同意', userAgreement('用户协议'), '和', privacyPolicy('隐私政策')]} />
  );
}
