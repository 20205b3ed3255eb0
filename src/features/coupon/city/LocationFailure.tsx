/*
 * Stands in for the shop list when the location is unknown, and offers two ways on: choosing a
 * city through the caller's onChoose, or asking the host to open the location.
 */
import { StyleSheet, View } from 'react-native';
import { sales } from '@/app/host/sales';
import { logError } from '@/app/log';
import { commonStyles } from '@/components/styles';
import { EmptyState, PillButton } from '@/components/uiKit';

export function LocationFailure({ onChoose }: { onChoose: () => unknown }) {
  // Spread into both buttons to keep them equal in size; a rejected openLocation is only logged.
  const button = { height: 38, style: styles.button };
  return (
    <EmptyState kind="location" width={140} top={4} text={'获取定位失败\n请打开定位权限或选择其他城市'}>
      <View style={[commonStyles.row, styles.buttons]}>
        <PillButton {...button} outlined text="城市选择" onPress={onChoose} />
        <PillButton {...button} text="打开定位" onPress={() => sales.openLocation().catch(logError)} />
      </View>
    </EmptyState>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 15 },
  button: { width: 120 },
});
