/*
 * Draws an article as a picture beside its title and counts, and hands the article to
 * `toInformation` when pressed. `ArticleLine` leaves the choice of picture and ground to its
 * caller; `ArticleRow` builds on it with `img` and the look of a card.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { toInformation } from '@/app/navigation/toInformation';
import { colors, pageMargin2 } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { ArticleSummary } from '../types';

interface Props {
  item: ArticleSummary;
  picture?: string;
  /** What stands between the two counts. */
  readsWord?: string;
  style?: StyleProp<ViewStyle>;
}

/** An article with a picture and its counts, on its parent's ground. */
export function ArticleLine({ item, picture, readsWord = '阅读     ', style }: Props) {
  // The caller's style comes last and wins, which is how the card narrows the side padding to 12.
  // Missing counts become 0: 12 visits and no comments read as 12阅读, then 0评论.
  return (
    <Touchable activeOpacity={0.8} style={[styles.line, style]} onPress={() => toInformation(item)}>
      <NetImage source={picture} style={styles.picture} />
      <View style={styles.words}>
        <Text numberOfLines={2} style={styles.title}>
          {item.title}
        </Text>
        <Text
          style={styles.counts}
        >{`${item.visitCount || 0}${readsWord}${item.comment_count || 0}评论`}</Text>
      </View>
    </Touchable>
  );
}

/** The same as a card of a list. */
export function ArticleRow({ item }: Pick<Props, 'item'>) {
  return <ArticleLine item={item} picture={item.img} style={styles.card} />;
}

/**
 * The height of 100 less 12 of padding above and below leaves 76, exactly the picture's height, so
 * these numbers must change together.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12, height: 100, paddingVertical: 12, paddingHorizontal: pageMargin2 },
  card: {
    marginTop: 10,
    marginHorizontal: pageMargin2,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  picture: { width: 76, height: 76, borderRadius: 6, backgroundColor: colors.ground },
  words: { flex: 1, justifyContent: 'space-between', paddingVertical: 2 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '500', color: colors.ink },
  counts: { fontSize: 12, color: colors.muted },
});
