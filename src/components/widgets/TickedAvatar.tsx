/*
 * Lays a badge over the lower right corner of an Avatar when ticked is set, and hands the other
 * props on.
 */
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/assets/badges/Badge';
import { Avatar } from './Avatar';

interface Props {
  source?: string;
  diameter: number;
  ticked: boolean;
}

/** An avatar that can carry the real-name tick. */
export function TickedAvatar({ ticked, ...avatar }: Props) {
  return (
    <View>
      <Avatar {...avatar} />
      {ticked && <Badge kind="realName" style={styles.tick} />}
    </View>
  );
}

/**
 * Negative offsets let the tick stick out past the avatar's edge.
 */
const styles = StyleSheet.create({
  tick: { position: 'absolute', right: -2, bottom: -1 },
});
