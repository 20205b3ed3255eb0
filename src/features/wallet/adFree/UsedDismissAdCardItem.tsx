import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AD_FREE_COLORS } from '@/assets/manuscript/AdFreeCard';
import { dateStrFormat } from '@/components/dateFormat';
import { colors, commonStyles } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';
import { hoursOf } from './rules';
import type { FreeAdCard } from './types';

interface Props {
  data: FreeAdCard;
  /** Replaces the row's side margins and ground. */
  containerStyle?: StyleProp<ViewStyle>;
}

export function UsedDismissAdCardItem({ data, containerStyle }: Props) {
  const hours = hoursOf(data.type);
  return (
    <View style={containerStyle ?? styles.container}>
      <View style={[commonStyles.row, styles.row]}>
        <View style={[styles.dot, { backgroundColor: AD_FREE_COLORS[hours] }]} />
        <View style={commonStyles.fill}>
          <Text style={styles.name}>{`${hours}小时免广告卡`}</Text>
          <Text style={styles.time}>{dateStrFormat(data.updated, 'YYYY.MM.DD HH.mm.ss')}</Text>
        </View>
        <Text style={styles.spent}>-1</Text>
      </View>
      <Divider thickness={1} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { paddingHorizontal: 20, backgroundColor: colors.white },
  row: { height: 66, gap: 12 },
  dot: { width: 14, height: 14, borderRadius: 7 },
  name: { fontSize: 15, color: colors.ink },
  time: { marginTop: 3, fontSize: 12, color: colors.muted },
  spent: { fontSize: 16, fontWeight: '600', color: colors.ink },
});
