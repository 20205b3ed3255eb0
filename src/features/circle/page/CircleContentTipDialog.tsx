import { StyleSheet } from 'react-native';
import { ContentRules, RulesHeading } from '@/assets/circle/ContentRules';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { PillButton } from '@/components/uiKit';

interface Props {
  visible: boolean;
  know: () => unknown;
  /** Android's back key: the user has thought better of posting. */
  onCancel: () => unknown;
}

export function CircleContentTipDialog({ visible, know, onCancel }: Props) {
  return (
    <DialogFrame visible={visible} style={styles.card} onBackKey={onCancel}>
      <RulesHeading />
      <ContentRules />
      <PillButton text="我知道了" height={42} color={colors.ink} style={styles.button} onPress={know} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 292,
    height: 353,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: 24,
    overflow: 'hidden',
  },
  button: { width: 253 },
});
