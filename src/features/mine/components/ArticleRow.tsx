/*
 * Draws one article as a tappable row, with a picture on the left and the title, an optional label
 * and the read count beside it. A tap passes the article on to toInformation, with its cover added
 * as img.
 */
import { StyleSheet, View } from 'react-native';
import type { FavoriteArticle } from '@/app/api/favorites';
import { toInformation } from '@/app/navigation/toInformation';
import { wholeNumber } from '@/components/countFormat';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, NetImage, Text, Touchable } from '@/components/uiKit';

interface Props {
  item: FavoriteArticle;
  /**
   * Left undefined, the article's cover is drawn; an empty string is kept as it is.
   */
  picture?: string;
  label?: string;
}

export function ArticleRow({ item, picture = item.cover, label }: Props) {
  return (
    <Touchable
      activeOpacity={0.8}
      style={styles.row}
      onPress={() => toInformation({ ...item, img: item.cover })}
    >
      <NetImage source={picture} style={styles.cover} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {item.title}
        </Text>
        <View style={commonStyles.row}>
          {!!label && <Text style={styles.label}>{label}</Text>}
          <Text style={styles.reads}>{`${wholeNumber(item.visitCount)} 阅读`}</Text>
        </View>
      </View>
      <Divider style={styles.line} />
    </Touchable>
  );
}

/**
 * The row's 93 is the cover's 75 plus 9 of padding above and below, so these change together. The
 * divider is positioned absolutely and therefore takes up neither height nor a gap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, height: 93, paddingHorizontal: pageMargin2, paddingVertical: 9 },
  cover: { width: 114, height: 75, borderRadius: 6, backgroundColor: colors.ground },
  texts: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.ink },
  label: {
    paddingHorizontal: 6,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 17,
    color: colors.accent,
    backgroundColor: colors.accentPale,
  },
  reads: { marginLeft: 'auto', fontSize: 11, color: colors.muted },
  line: { position: 'absolute', left: pageMargin2, right: pageMargin2, bottom: 0 },
});
