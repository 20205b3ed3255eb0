import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CornerRibbon, type RibbonKind } from '@/assets/training/CornerRibbon';
import { Ripples } from '@/assets/training/ornaments';
import { feedShowCreateTime } from '@/components/format';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { placeText } from '../texts';
import type { Place } from '../types';

interface Props {
  ribbon: RibbonKind;
  /** Without it only the card's own buttons answer. */
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The white panel of a post in a list, under the ribbon of its kind. */
export function CardFrame({ ribbon, onPress, style, children }: Props) {
  return (
    <Touchable holdsButtons activeOpacity={0.85} style={styles.card} onPress={onPress}>
      <View style={[styles.panel, style]}>
        <Ripples style={styles.ornament} />
        {children}
      </View>
      <CornerRibbon kind={ribbon} style={styles.ribbon} />
    </Touchable>
  );
}

/** A card's last line: how long ago at the left, where at the right. */
export function CardFoot({ time, place }: { time?: string; place?: Place }) {
  const where = placeText(place);
  return (
    <View style={[commonStyles.row, styles.foot]}>
      <Text style={styles.time}>{feedShowCreateTime(time)}</Text>
      {!!where && (
        <Text numberOfLines={1} style={styles.place}>
          {where}
        </Text>
      )}
    </View>
  );
}

/** Looks like a button, and leaves the tap to the card or row around it. */
export function CardLabel({ text, color = colors.green }: { text: string; color?: string }) {
  return (
    <View style={[commonStyles.center, styles.label, { backgroundColor: color }]}>
      <Text style={styles.labelText}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: pageMargin2, marginTop: 10, paddingTop: 5 },
  panel: {
    gap: 12,
    padding: pageMargin2,
    paddingTop: 28,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  ornament: { position: 'absolute', top: -56, left: -50 },
  ribbon: { position: 'absolute', top: 0, left: 0 },
  foot: { justifyContent: 'space-between', gap: 10 },
  time: { fontSize: 12, color: colors.muted },
  place: {
    flexShrink: 1,
    paddingHorizontal: 9,
    overflow: 'hidden',
    borderRadius: 11,
    backgroundColor: colors.ground,
    fontSize: 11,
    lineHeight: 22,
    color: colors.secondary,
  },
  label: { width: 76, height: 32, borderRadius: 16 },
  labelText: { fontSize: 13, fontWeight: '600', color: colors.white },
});
