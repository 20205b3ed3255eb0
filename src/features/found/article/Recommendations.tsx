import { StyleSheet, View } from 'react-native';
import { colors, pageBgColor, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { ArticleLine } from '../lists/ArticleRow';
import type { ArticleSummary } from '../types';

interface Props {
  articles?: ArticleSummary[];
}

export const ArticleHeading = ({ children }: { children: string }) => (
  <Text style={styles.heading}>{children}</Text>
);

/** Further reading, between an official article and its comments. */
export function Recommendations({ articles = [] }: Props) {
  return (
    <View style={styles.block}>
      <ArticleHeading>推荐文章</ArticleHeading>
      {articles.map((item, index) => (
        <ArticleLine key={index} item={item} picture={item.cover} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 10, paddingBottom: 8, borderBottomWidth: 8, borderBottomColor: pageBgColor },
  heading: {
    marginTop: 18,
    marginBottom: 4,
    marginHorizontal: pageMargin2,
    fontSize: 17,
    fontWeight: '600',
    color: colors.ink,
  },
});
