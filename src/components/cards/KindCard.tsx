/*
 * Draws a card for one choice on a page, and a coloured disc that can serve as its picture.
 * `KindCard` puts the given node on the left, the texts in the middle and the optional arrow after
 * them, and reports a tap through `onPress`. It keeps no state, so remembering the choice is up to
 * the page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { Arrow } from '../widgets/Arrow';
import type { Icon } from '../widgets/IconButton';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

interface Props {
  /**
   * Drawn as it comes, so it has to bring its own size; `KindGlyph` measures 50 by 50.
   */
  picture: ReactNode;
  title: string;
  line: string;
  /** A caution under the line. */
  note?: string;
  /** In the top right corner. */
  badge?: string;
  hasArrow?: boolean;
  onPress: () => unknown;
}

/** One of the kinds among which a page lets the user choose. It brings its own margins. */
export function KindCard({ picture, title, line, note, badge, hasArrow, onPress }: Props) {
  // The `!!` turns an empty `note` or `badge` into false, so that no bare string becomes a child
  // outside a text element.
  return (
    <Touchable style={[commonStyles.row, styles.card]} onPress={onPress}>
      {picture}
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.line}>{line}</Text>
        {!!note && <Text style={styles.note}>{note}</Text>}
      </View>
      {hasArrow && <Arrow />}
      {!!badge && <Text style={styles.badge}>{badge}</Text>}
    </Touchable>
  );
}

/** The picture of a kind that has no drawing of its own. */
export function KindGlyph({ icon: Glyph, color }: { icon: Icon; color: string }) {
  // `icon` is renamed to `Glyph` because JSX takes a lower-case tag for a built-in element, not
  // for a variable.
  return (
    <View style={[commonStyles.center, styles.disc, { backgroundColor: color }]}>
      <Glyph size={25} color={colors.white} />
    </View>
  );
}

/**
 * The badge is positioned absolutely and takes no room in the row, so a long title can run beneath
 * it. Its top right radius repeats the card's 12 and must change together with it.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 108,
    gap: 14,
    marginTop: pageMargin2,
    marginHorizontal: pageMargin2,
    paddingVertical: 20,
    paddingHorizontal: pageMargin2,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 2px 14px rgba(0,0,0,0.1)',
  },
  disc: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 18, fontWeight: '600', color: colors.ink },
  line: { fontSize: 13, lineHeight: 19, color: colors.secondary },
  note: { fontSize: 11, color: colors.accent },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 10,
    borderTopRightRadius: 12,
    borderBottomLeftRadius: 12,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 22,
    color: colors.white,
    backgroundColor: colors.red,
  },
});
