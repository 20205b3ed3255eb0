import ImageIcon from 'lucide-react-native/icons/image';
import { StyleSheet, View, type TextInputProps } from 'react-native';
import { colors } from '@/components/styles';
import { IconButton, Input, PillButton } from '@/components/uiKit';
import { useGrowingField } from '@/platform/growingField';

interface Props {
  text: string;
  hint: Pick<TextInputProps, 'placeholder' | 'accessibilityLabel'>;
  onChangeText: (text: string) => void;
  onPicture: () => unknown;
  onSend: () => unknown;
}

const ONE_LINE = 36;
const MAX_HEIGHT = 100;

export function MessageBar({ text, hint, onChangeText, onPicture, onSend }: Props) {
  const growing = useGrowingField(text, ONE_LINE, MAX_HEIGHT);
  return (
    <View style={styles.bar}>
      <IconButton
        icon={ImageIcon}
        label="发送图片"
        size={26}
        strokeWidth={1.6}
        color={colors.secondary}
        style={styles.picture}
        onPress={onPicture}
      />
      <Input
        {...growing}
        {...hint}
        multiline
        value={text}
        style={[styles.input, growing.style]}
        onChangeText={onChangeText}
      />
      <PillButton text="发送" height={ONE_LINE} color={colors.blue} onPress={onSend} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  picture: { height: ONE_LINE },
  input: {
    flex: 1,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 18,
    fontSize: 15,
    lineHeight: 20,
    backgroundColor: colors.ground,
  },
});
