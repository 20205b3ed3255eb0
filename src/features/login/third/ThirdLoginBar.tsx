import { StyleSheet, View } from 'react-native';
import { SocialIcon } from '@/assets/social/SocialIcon';
import { commonStyles } from '@/components/styles';
import { Divider, Horizontal, Touchable } from '@/components/uiKit';
import { Note } from '../components/texts';
import { useThirdLogins, type Provider, type ThirdLoginProps } from './thirdLogins';

interface RowProps {
  providers: Provider[];
  signIn: (loginType: number) => unknown;
}

const ICON_SIZE = 40;

export function ProviderRow({ providers, signIn }: RowProps) {
  return (
    <Horizontal style={styles.icons}>
      {providers.map(({ type, icon, label }) => (
        <Touchable key={type} accessibilityLabel={label} style={styles.icon} onPress={() => signIn(type)}>
          <SocialIcon kind={icon} size={ICON_SIZE} />
        </Touchable>
      ))}
    </Horizontal>
  );
}

export function ThirdLoginBar(props: ThirdLoginProps) {
  const { providers, signIn } = useThirdLogins('loginByType', props);
  return (
    <View>
      <View style={[commonStyles.row, styles.heading]}>
        <Divider style={styles.rule} />
        <Note>其他方式登录</Note>
        <Divider style={styles.rule} />
      </View>
      <ProviderRow providers={providers} signIn={signIn} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { justifyContent: 'center', gap: 12, marginBottom: 20 },
  rule: { alignSelf: 'center', width: 64 },
  // The buttons come a moment after the first drawing; their room is kept for them.
  icons: { justifyContent: 'center', gap: 28, height: ICON_SIZE + 2 },
  icon: { borderRadius: ICON_SIZE, borderWidth: 1, borderColor: 'rgba(255,255,255,0.25)' },
});
