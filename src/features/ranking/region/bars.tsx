import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ListFilter from 'lucide-react-native/icons/list-filter';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles, layers, pageMargin2 } from '@/components/styles';
import { useScrollFade, type ScrollOffset } from '@/components/tabs/FadingTopBar';
import { Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';

export const BAR_HEIGHT = 66;

/** How far the bar under a banner reaches up over it. */
export const BAR_OVERLAP = 15;

const PILL_LOOKS = {
  glass: { color: colors.white, box: { backgroundColor: 'rgba(255,255,255,0.22)', paddingHorizontal: 12 } },
  plain: { color: colors.text, box: { backgroundColor: colors.ground } },
  lit: { color: colors.accent, box: { backgroundColor: colors.accentPale } },
  white: { color: colors.text, box: { backgroundColor: colors.white, height: 36, paddingHorizontal: 20 } },
};

interface PillProps {
  label: string;
  look: keyof typeof PILL_LOOKS;
  icon?: Icon;
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
}

/** A few words before an icon, which is the arrow of a drop-down unless another is given. */
export function Pill({ label, look, icon: Glyph = ChevronDown, style, onPress }: PillProps) {
  const { color, box } = PILL_LOOKS[look];
  return (
    <Touchable style={[commonStyles.row, styles.pill, box, style]} onPress={onPress}>
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {label}
      </Text>
      <Glyph size={12} color={color} />
    </Touchable>
  );
}

/** The city in a pinned bar. It gives way to the bar's other controls. */
export function PinnedCity({
  label,
  isOpen,
  onPress,
}: {
  label: string;
  isOpen: boolean;
  onPress: () => unknown;
}) {
  return (
    <Pill
      label={label}
      look={isOpen ? 'lit' : 'plain'}
      icon={ListFilter}
      style={styles.city}
      onPress={onPress}
    />
  );
}

export function BarRow({ children }: { children: ReactNode }) {
  return <View style={[commonStyles.row, styles.row]}>{children}</View>;
}

/** The white sheet with round top corners that carries the bar under a banner. */
export function BannerSheet({ children }: { children: ReactNode }) {
  return <View style={styles.sheet}>{children}</View>;
}

interface PinnedProps {
  offset: ScrollOffset;
  /** The scroll offset from which it shows. */
  from: number;
  top: number;
  children: ReactNode;
}

/** Takes the place of the bar under the banner once that has scrolled away. */
export function Pinned({ offset, from, top, children }: PinnedProps) {
  const isShowFiltrateTab = useScrollFade(offset, from) === 1;
  return isShowFiltrateTab ? (
    <View testID="pinned-bar" style={[styles.pinned, { top }]}>
      {children}
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  pill: { height: 30, gap: 2, paddingHorizontal: 8, borderRadius: 18 },
  label: { flexShrink: 1, fontSize: 12 },
  city: { flexShrink: 1, marginLeft: 'auto' },
  row: { height: BAR_HEIGHT, gap: 6, paddingHorizontal: 12 },
  sheet: {
    marginTop: -BAR_OVERLAP,
    borderTopLeftRadius: pageMargin2,
    borderTopRightRadius: pageMargin2,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  pinned: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: layers.floatingBar,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
});
