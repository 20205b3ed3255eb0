import { StyleSheet } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { colors } from '@/components/styles';
import { FooterBar, PillButton, Text } from '@/components/uiKit';
import { CartCheckBox } from './CartCheckBox';

interface Props {
  all: boolean;
  /** In yuan, as it is to show. */
  total: string | number;
  canSubmit: boolean;
  onPressAll: () => unknown;
  onSubmit: () => unknown;
}

export function CartFooter({ all, total, canSubmit, onPressAll, onSubmit }: Props) {
  return (
    <FooterBar>
      <CartCheckBox on={all} style={styles.all} onPress={onPressAll}>
        <Text style={styles.label}>全选</Text>
      </CartCheckBox>
      <Text numberOfLines={2} style={[styles.label, styles.sum]}>
        合计：<Text style={styles.total}>{`￥${total}`}</Text>
      </Text>
      <PillButton
        text="立即下单"
        height={38}
        color={canSubmit ? marketColors.action : colors.faint}
        disabled={!canSubmit}
        style={styles.submit}
        onPress={onSubmit}
      />
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  all: { alignSelf: 'stretch', gap: 6 },
  label: { fontSize: 13 },
  sum: { flex: 1, textAlign: 'right' },
  total: { fontSize: 17, fontWeight: '700', color: marketColors.price },
  submit: { width: 100 },
});
