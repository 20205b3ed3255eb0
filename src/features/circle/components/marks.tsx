/*
 * Draws three small marks for rows and pictures: a red tag, an unread count and a closing arrow.
 * The count is placed absolutely, 6 beyond its parent's top right corner, so a parent that clips
 * its overflow would cut it off.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/assets/palette';
import { Text } from '@/components/uiKit';

/** A word or two on red, such as "热". */
export function RedTag({ children }: { children: string }) {
  return <Text style={styles.tag}>{children}</Text>;
}

/** Sits on the top right corner of its parent. */
export function UnreadBadge({ count = 0, most = Infinity }: { count?: number; most?: number }) {
  // The negated form also leaves out NaN, since NaN > 0 is false. A test for count <= 0 would be
  // false as well and let NaN be drawn.
  if (!(count > 0)) return null;
  return (
    <View style={styles.badge}>
      <Text style={styles.count}>{Math.min(count, most)}</Text>
    </View>
  );
}

/** Ends a row that leads somewhere. */
export function Arrow({ color = palette.greyLight }: { color?: string }) {
  return <ChevronRight size={15} color={color} />;
}

const styles = StyleSheet.create({
  tag: {
    flexShrink: 0,
    paddingHorizontal: 4,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 15,
    color: palette.white,
    backgroundColor: palette.red,
  },
  badge: {
    position: 'absolute',
    top: -6,
    right: -6,
    minWidth: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: palette.white,
    backgroundColor: palette.red,
  },
  count: { fontSize: 10, lineHeight: 16, fontWeight: '600', color: palette.white, textAlign: 'center' },
});
