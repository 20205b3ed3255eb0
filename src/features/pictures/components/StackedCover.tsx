import { StyleSheet, View } from 'react-native';
import { commonStyles } from '@/components/styles';
import { SetCover } from './SetCover';

type Props = { cover?: string; size: number; radius: number; edgeColor: string };

/** A cover with the edge of a further picture showing behind it. */
export function StackedCover({ cover, size, radius, edgeColor }: Props) {
  return (
    <View style={commonStyles.row}>
      <SetCover cover={cover} size={size} radius={radius} />
      <View style={[styles.edge, { height: size - 2 * radius - 4, backgroundColor: edgeColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  edge: { width: 6, borderTopRightRadius: 6, borderBottomRightRadius: 6 },
});
