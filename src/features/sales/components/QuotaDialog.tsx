import { StyleSheet } from 'react-native';
import type { SpecialTattooQuota } from '@/app/records/specialTattoo';
import { colors } from '@/components/styles';
import { CommonDialog, Text } from '@/components/uiKit';

interface Props {
  visible: boolean;
  /** Without it the dialog speaks of the limit on the number of offers. */
  quota?: SpecialTattooQuota;
  onCancel: () => unknown;
  onConfirm: () => unknown;
}

const WEEKLY_LIMIT = 1;

/** Says which limit holds, and points to the user's own offers. */
export function QuotaDialog({ quota, ...dialog }: Props) {
  const [lead, tail] =
    quota?.publicLimit === WEEKLY_LIMIT
      ? [`每周只能发布${quota.weeklyPublicLimit ?? ''}次特价活动\n可前往`, '查看特价信息']
      : ['您的特价信息发布数量已达到上限\n请前往', '进行管理'];
  return (
    <CommonDialog
      {...dialog}
      containerStyle={styles.box}
      renderTitleView={() => (
        <Text style={styles.text}>
          {lead}
          <Text style={styles.name}>{'"我的特价"'}</Text>
          {tail}
        </Text>
      )}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 280 },
  text: { marginVertical: 26, marginHorizontal: 15, fontSize: 15, lineHeight: 26, textAlign: 'center' },
  name: { color: colors.accent },
});
