import { StyleSheet, View } from 'react-native';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors, commonStyles } from '@/components/styles';
import { Divider, PillButton, Text } from '@/components/uiKit';

interface Props {
  visible?: boolean;
  onCancel: () => unknown;
  create: () => unknown;
}

export function NoShopTipDialog({ visible, onCancel, create }: Props) {
  return (
    <DialogFrame visible={visible} style={styles.box} onBackKey={onCancel}>
      <Text style={styles.title}>未加入店铺</Text>
      <Text style={[styles.tip, styles.orange]}>温馨提示：您还未加入任何店铺，无法使用该功能。</Text>
      <Divider />
      <Text style={styles.way}>
        1.如果你是驻店纹身师或兼职纹身师，请<Text style={styles.orange}>联系主理人</Text>邀请你加入。
      </Text>
      <Text style={styles.way}>2.如果你是店铺主理人，请先创建店铺。</Text>
      <View style={[commonStyles.row, styles.buttons]}>
        <PillButton quiet text="取消" height={38} style={commonStyles.fill} onPress={onCancel} />
        <PillButton
          text="创建店铺"
          height={38}
          color={colors.ink}
          style={commonStyles.fill}
          onPress={create}
        />
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 300, gap: 12, padding: 20 },
  title: { fontSize: 17, fontWeight: '700', color: colors.ink, textAlign: 'center' },
  tip: { fontSize: 12, lineHeight: 19 },
  orange: { color: colors.accent },
  way: { fontSize: 13, lineHeight: 21 },
  buttons: { gap: 12, marginTop: 6 },
});
