/*
 * Draws an icon disc and two lines of text as the flexible part of a row, so that the caller can
 * put something after it, as GuessLikeEntry does with its arrow.
 */
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';

type Props = { icon: Icon; title: string; line: string };

/** A glyph on an orange disc beside two lines. It takes the room that its row leaves. */
export function IconNotice({ icon: Glyph, title, line }: Props) {
  return (
    <View style={[commonStyles.row, commonStyles.fill]}>
      <View style={[commonStyles.center, styles.disc]}>
        <Glyph size={19} color={colors.white} />
      </View>
      <View style={commonStyles.fill}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.line}>{line}</Text>
      </View>
    </View>
  );
}

/**
 * The disc's radius of 19 is half its side of 38, which makes it round; the two must change
 * together.
 */
const styles = StyleSheet.create({
  disc: { width: 38, height: 38, marginRight: 12, borderRadius: 19, backgroundColor: colors.accent },
  title: { fontSize: 15, fontWeight: '600', color: colors.ink },
  line: { marginTop: 3, fontSize: 12, color: colors.muted },
});
