/*
 * Draws one conversation as a row: the avatar, then two lines with name and time above message and
 * unread count. The row keeps no state; its taps go straight to the caller's handlers.
 */
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, CountBadge, Divider, Text, Touchable } from '@/components/uiKit';

interface Props {
  avatar?: string;
  /**
   * Sets the avatar's size and also where the rule below starts: at 50 that is 62 past the page
   * margin, in line with the name.
   */
  diameter: number;
  name?: string;
  time: string;
  lastMessage?: string;
  /**
   * 99 is shown as it is and 100 as "99+"; 0 or a missing count shows no badge.
   */
  unread?: number;
  onPress: () => unknown;
  onLongPress?: () => void;
}

/** A conversation in a list: with whom, when, and what was said last. */
export function RoomRow({ avatar, diameter, name, time, lastMessage, unread = 0, ...handlers }: Props) {
  return (
    <Touchable {...handlers} style={[commonStyles.row, styles.row]}>
      <Avatar diameter={diameter} source={avatar} />
      <View style={styles.lines}>
        <View style={[commonStyles.row, styles.line]}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.time}>{time}</Text>
        </View>
        <View style={[commonStyles.row, styles.line]}>
          <Text numberOfLines={1} style={styles.message}>
            {lastMessage}
          </Text>
          {unread > 0 && <CountBadge text={unread > 99 ? '99+' : unread} style={styles.badge} />}
        </View>
      </View>
      <Divider style={[styles.rule, { left: pageMargin2 + diameter + GAP }]} />
    </Touchable>
  );
}

/**
 * Shared by the row's gap and the rule's inset, which must agree. It has to stand above `styles`,
 * which reads it while the module loads.
 */
const GAP = 12;

/**
 * The rule is positioned absolutely, so it adds neither a gap nor width to the row.
 */
const styles = StyleSheet.create({
  row: { gap: GAP, paddingHorizontal: pageMargin2, paddingVertical: 12, backgroundColor: colors.white },
  lines: { flex: 1, gap: 4 },
  line: { minHeight: 18, gap: 10 },
  name: { flex: 1, fontSize: 15, fontWeight: '600', color: colors.ink },
  time: { fontSize: 11, color: colors.muted },
  message: { flex: 1, fontSize: 13, color: colors.muted },
  badge: { paddingHorizontal: 4 },
  rule: { position: 'absolute', right: 0, bottom: 0 },
});
