/*
 * Building blocks for a page where a reason is picked: a titled white section, a radio row and a
 * centred notice. They hold no state, so the choice belongs to the caller, who passes it down as
 * `chosen` and learns of a tap through `onPress`.
 */
import Circle from 'lucide-react-native/icons/circle';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { Divider } from '../widgets/Divider';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

/**
 * Shared by the notice's glyph and its text, which should match.
 */
const NOTICE_COLOR = '#FF4800';

export function Section({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        <Text style={styles.title}>{title}</Text>
      </View>
      {children}
    </View>
  );
}

interface ReasonProps {
  name: string;
  /**
   * The row doesn't know its siblings: the caller has to see that one at a time is chosen. It sets
   * the glyph and colours, and also the checked state that a screen reader announces.
   */
  chosen: boolean;
  onPress: () => unknown;
}

export function ReasonRow({ name, chosen, onPress }: ReasonProps) {
  const Mark = chosen ? CircleCheck : Circle;
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={chosen}
      style={[commonStyles.row, styles.reason]}
      onPress={onPress}
    >
      <Mark size={15} color={chosen ? colors.accent : colors.faint} />
      <Text style={[styles.reasonName, chosen && styles.chosen]}>{name}</Text>
    </Touchable>
  );
}

/**
 * The fragment adds no wrapping view, so the divider and the row are laid out directly by the
 * parent.
 */
export function Notice({ text }: { text: string }) {
  return (
    <>
      <Divider inset={pageMargin2} />
      <View style={[commonStyles.row, styles.notice]}>
        <CircleAlert size={14} color={NOTICE_COLOR} />
        <Text style={styles.noticeText}>{text}</Text>
      </View>
    </>
  );
}

/**
 * `flexShrink` on the notice text lets a long text give way to the row's width, while a short one
 * keeps its own width and stays centred together with its glyph.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 12, backgroundColor: colors.white },
  titleRow: {
    justifyContent: 'center',
    height: 50,
    paddingLeft: pageMargin2,
    borderTopWidth: 1,
    borderColor: colors.ground,
  },
  title: { fontSize: 14, fontWeight: '500', color: '#353535' },
  reason: { height: 40, paddingHorizontal: pageMargin2 },
  reasonName: { marginLeft: 10, fontSize: 14, color: colors.secondary },
  chosen: { color: colors.accent },
  notice: { justifyContent: 'center', height: 45 },
  noticeText: { flexShrink: 1, marginLeft: 5, fontSize: 13, color: NOTICE_COLOR },
});
