/*
 * Lays out one category as a heading with a tag, followed by a white box of article titles that
 * ends in a link to the full list. The link pushes `CommonTypeList` with the name as its title and
 * the `_id` that the screen there sends as `categoryId`.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { ArrowLink, RedTag, Text } from '@/components/uiKit';
import type { TattooKnowCategory } from '../types';
import { TitleRow } from './TitleRow';

interface Props {
  item: TattooKnowCategory;
  index: number;
}

/** A category of knowledge with its featured articles. */
export function KnowCategorySection({ item: { _id, name, list = [] }, index }: Props) {
  // Without a `list` the box holds just the link. `index` affects spacing only: the first heading
  // is 60 high, later ones 70 with 10 of padding on top, which leaves the same 60 for the text.
  return (
    <View style={styles.section}>
      <View style={[commonStyles.row, styles.head, index > 0 && styles.laterHead]}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <RedTag>新人必看</RedTag>
      </View>
      <View style={styles.box}>
        {list.map((article, place) => (
          <TitleRow key={place} item={article} style={styles.article} />
        ))}
        <ArrowLink
          text="查看全部"
          color={colors.accent}
          fontSize={14}
          hitSlop={0}
          style={styles.all}
          onPress={() => navigation.push('CommonTypeList', { title: name, _id })}
        />
      </View>
    </View>
  );
}

/**
 * Each title draws its line below itself, so the last one is also set apart from the link.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: pageMargin2 },
  head: { gap: 8, height: 60 },
  laterHead: { height: 70, paddingTop: 10 },
  name: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: colors.ink },
  box: { borderRadius: 8, backgroundColor: colors.white },
  article: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  all: { height: 53, justifyContent: 'center' },
});
