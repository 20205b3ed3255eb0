import { StyleSheet, View, type ViewProps } from 'react-native';
import { gridHelper } from '../format';

/** A row whose children wrap onto further lines. */
export function Grid({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.grid, style]} />;
}

Grid.gridHelper = gridHelper;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
