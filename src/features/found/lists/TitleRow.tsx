/*
 * Draws an article as a single line of title, with a flame if the caller asks for one, and opens
 * the article on a press. `TitleRow` does not read `hot` itself, so a caller that omits `isHot`
 * gets no flame.
 */
import Flame from 'lucide-react-native/icons/flame';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { toInformation } from '@/app/navigation/toInformation';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import type { ArticleSummary } from '../types';

interface Props {
  item: ArticleSummary;
  isHot?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An article by its title alone. */
export function TitleRow({ item, isHot, style }: Props) {
  return (
    <Touchable style={[commonStyles.row, styles.row, style]} onPress={() => toInformation(item)}>
      <Text numberOfLines={1} style={styles.title}>
        {item.title}
      </Text>
      {isHot && (
        <View accessibilityRole="image" accessibilityLabel="热门">
          <Flame size={15} color={colors.red} fill={colors.accentSoft} />
        </View>
      )}
    </Touchable>
  );
}

/** A row of one category's list. */
export function KnowCategoryArticleRow({ item, index }: { item: ArticleSummary; index: number }) {
  // Any nonzero `hot` lights the flame here, whereas `TattooKnowBlock` requires exactly 1. The
  // first row gets `false` as its style, which React Native ignores, so lines appear only between
  // rows.
  return (
    <View style={styles.ground}>
      <TitleRow item={item} isHot={Boolean(item.hot)} style={index > 0 && styles.ruled} />
    </View>
  );
}

/**
 * The title may shrink, so a long one is cut short and leaves the flame its room.
 */
const styles = StyleSheet.create({
  row: { gap: 6, height: 49, marginHorizontal: pageMargin2 },
  title: { flexShrink: 1, fontSize: 15 },
  ground: { backgroundColor: colors.white },
  ruled: { borderTopWidth: 1, borderTopColor: colors.line },
});
