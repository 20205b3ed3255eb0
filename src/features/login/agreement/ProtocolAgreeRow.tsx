import Check from 'lucide-react-native/icons/check';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Touchable } from '@/components/uiKit';
import { AgreementText, privacyPolicy, userAgreement } from './AgreementText';

interface Props {
  onSelectChange: (isAgree: boolean) => unknown;
  /** For a dark ground. */
  light?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ProtocolAgreeRow({ onSelectChange, light, style }: Props) {
  const [ticked, setTicked] = useState(false);
  const toggle = () => {
    onSelectChange(!ticked);
    setTicked(!ticked);
  };

  return (
    <View style={[commonStyles.row, styles.row, style]}>
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel="勾选同意协议"
        aria-checked={ticked}
        style={styles.target}
        onPress={toggle}
      >
        <View style={[commonStyles.center, styles.circle, ticked && styles.ticked]}>
          {ticked && <Check size={11} strokeWidth={3.5} color={colors.white} />}
        </View>
      </Touchable>
      <AgreementText
        pieces={['已阅读并同意', userAgreement(), '和', privacyPolicy()]}
        linkColor={light ? colors.cream : undefined}
        style={styles.sentence}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center' },
  target: { padding: 8 },
  circle: { width: 16, height: 16, borderRadius: 8, borderWidth: 1, borderColor: colors.muted },
  ticked: { borderColor: colors.accent, backgroundColor: colors.accent },
  sentence: { flexShrink: 1 },
});
