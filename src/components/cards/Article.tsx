/*
 * Draws an article as a tappable row, with the cover on the left and the tip, title and visit
 * count beside it. A tap opens `url` in the `WebView` screen and passes the title along.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, pageMargin } from '../styles';
import { NetImage } from '../widgets/NetImage';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

interface Props {
  /**
   * A missing or empty `tip` removes its outlined label, while a missing title or count leaves an
   * empty text in place.
   */
  article: { _id?: string; img?: string; tip?: string; title?: string; url: string; visitCount?: number };
}

const TIP_COLOR = '#ff761f';

/** @public */
export function Article({ article: { img, tip, title, url, visitCount } }: Props) {
  return (
    <Touchable style={styles.card} onPress={() => navigation.push('WebView', { uri: url, title })}>
      <NetImage source={img} style={styles.cover} />
      <View style={styles.texts}>
        {tip ? <Text style={styles.tip}>{tip}</Text> : null}
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.visits}>{visitCount}</Text>
      </View>
    </Touchable>
  );
}

/**
 * The automatic top margin of `visits` takes up the spare height beside the 80-point cover, so the
 * count stays at the bottom with or without a tip.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: pageMargin, padding: pageMargin, backgroundColor: colors.white },
  cover: { width: 80, height: 80, borderRadius: 5 },
  texts: { flex: 1, gap: 8 },
  tip: {
    alignSelf: 'flex-start',
    paddingHorizontal: 7,
    borderWidth: 1,
    borderColor: TIP_COLOR,
    borderRadius: 9,
    fontSize: 10,
    lineHeight: 16,
    color: TIP_COLOR,
  },
  title: { fontSize: 15 },
  visits: { marginTop: 'auto', fontSize: 11, color: colors.muted, textAlign: 'right' },
});
