/*
 * Draws a count badge for a count above zero and nothing otherwise. A count above the limit is cut
 * down to it: 120 with most at 99 becomes 99.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { CountBadge } from '@/components/uiKit';

/** Sits on the top right corner of a circle's picture. */
export function UnreadBadge({ count = 0, most = Infinity }: { count?: number; most?: number }) {
  return count > 0 ? <CountBadge text={Math.min(count, most)} style={styles.badge} /> : null;
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -6,
    right: -6,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colors.white,
  },
});
