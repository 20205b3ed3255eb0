import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { REGISTER_PROTOCOL, SECRET_POLICY } from '@/app/links';
import { navigation } from '@/app/navigation/navigation';
import { colors, maxTextScale } from '@/components/styles';

interface Link {
  text: string;
  page: { uri: string; title: string };
}

interface Props {
  /** The sentence: plain pieces and links. */
  pieces: (string | Link)[];
  linkColor?: string;
  allowFontScaling?: boolean;
  style?: StyleProp<TextStyle>;
}

export const userAgreement = (text = '《用户协议》', title = '用户协议'): Link => ({
  text,
  page: { uri: REGISTER_PROTOCOL, title },
});

export const privacyPolicy = (text = '《隐私政策》'): Link => ({
  text,
  page: { uri: SECRET_POLICY, title: '隐私政策' },
});

/** A sentence whose links open the agreement pages. */
export function AgreementText({ pieces, linkColor = colors.blue, allowFontScaling, style }: Props) {
  return (
    <Text
      allowFontScaling={allowFontScaling}
      maxFontSizeMultiplier={maxTextScale}
      style={[styles.sentence, style]}
    >
      {pieces.map((piece, index) =>
        typeof piece === 'string' ? (
          <Text key={index}>{piece}</Text>
        ) : (
          <Text
            key={index}
            accessibilityRole="link"
            style={{ color: linkColor }}
            onPress={() => navigation.push('WebView', piece.page)}
          >
            {piece.text}
          </Text>
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  sentence: { fontSize: 12, lineHeight: 20, color: colors.muted, textAlign: 'center' },
});
