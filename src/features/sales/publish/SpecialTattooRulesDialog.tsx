/*
 * Shows the numbered rules for publishing special offers, with one button to agree. It keeps no
 * state: the parent decides when it is visible and what agreeing or closing leads to.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PriceTagBanner } from '@/assets/sales/PriceTagBanner';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';

interface Props {
  visible: boolean;
  onCancel: () => unknown;
  /** Called when the user agrees. */
  custom: () => unknown;
}

const WIDTH = 290;

/**
 * Each text is also the React key of its row, so no two may be the same. The numbers come from the
 * order here.
 */
const RULES = [
  '为保障服务真实有效，仅限签约店和营业认证店铺主理人发布特价',
  '若出现虚假折扣，将永久取消发布特价活动的权限',
];

export function SpecialTattooRulesDialog({ visible, onCancel, custom }: Props) {
  return (
    <DialogFrame visible={visible} style={styles.box} onClose={onCancel}>
      <PriceTagBanner width={WIDTH} />
      <View style={styles.body}>
        <ScrollView contentContainerStyle={styles.rules}>
          {RULES.map((rule, index) => (
            <View key={rule} style={styles.rule}>
              <Text style={[styles.text, styles.number]}>{`${index + 1}、`}</Text>
              <Text style={[styles.text, styles.words]}>{rule}</Text>
            </View>
          ))}
        </ScrollView>
        <PillButton text="同意并开始使用" height={42} style={styles.agree} onPress={custom} />
      </View>
    </DialogFrame>
  );
}

/**
 * The box is never taller than its parent. Since the body may shrink, long rules scroll inside it
 * and the button stays in view below them.
 */
const styles = StyleSheet.create({
  box: { width: WIDTH, maxHeight: '100%', overflow: 'hidden' },
  body: { flexShrink: 1, padding: 20 },
  rules: { gap: 10 },
  rule: { flexDirection: 'row' },
  text: { fontSize: 14, lineHeight: 22 },
  number: { fontWeight: 'bold', color: colors.accent },
  words: { flex: 1 },
  agree: { marginTop: 22 },
});
