/*
 * Lays a red text on a pale band, with an alert glyph before it unless the text is centred.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { Text } from '../widgets/Text';

/** A warning across the top of a form or list. A centred one has no glyph. */
export function TipBand({ text, centred }: { text: string; centred?: boolean }) {
  return (
    <View style={[commonStyles.row, styles.band, centred && styles.tight]}>
      {!centred && <CircleAlert size={15} color={colors.red} />}
      <Text style={[styles.tip, centred && styles.centred]}>{text}</Text>
    </View>
  );
}

/**
 * `tight` follows `band` in the style array, so its side padding of 10 replaces the page margin,
 * while the vertical padding of 9 stays.
 */
const styles = StyleSheet.create({
  band: { gap: 7, paddingVertical: 9, paddingHorizontal: pageMargin2, backgroundColor: '#fff0ef' },
  tip: { flex: 1, fontSize: 12, lineHeight: 18, color: colors.red },
  tight: { paddingHorizontal: 10 },
  centred: { textAlign: 'center' },
});
