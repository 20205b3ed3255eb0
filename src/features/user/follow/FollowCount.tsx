/*
 * Shows how many users or shops are followed; until a count is known it reads 0, as in 共关注0家店铺.
 */
import { StyleSheet } from 'react-native';
import { colors, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';

export function FollowCount({ count, unit }: { count?: number; unit: '位用户' | '家店铺' }) {
  return <Text style={styles.text}>{`共关注${count ?? 0}${unit}`}</Text>;
}

const styles = StyleSheet.create({
  text: { marginHorizontal: pageMargin2, marginTop: 14, marginBottom: 4, fontSize: 13, color: colors.muted },
});
