/*
 * Gives lists that load page by page their cursor, day headings and tip band. Subclasses call
 * `cursor` when they build a request and `getTitle` when they draw a row; both read the loaded
 * rows in `state.list`.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { dayTitle } from './customerTexts';
import type { CustomerRecord } from './types';

/** What the two lists share: rows by day, newest first, paged by the time of the last one. */
export abstract class CustomerTab<
  Item extends CustomerRecord,
  State extends object,
  Props extends object = object,
> extends OpenEndedListScreen<never, Item, State, Props> {
  override renderHeader() {
    return null;
  }

  override flatListStyle() {
    return styles.white;
  }

  protected cursor(isMore: boolean) {
    // A refresh sends no time. Otherwise the last row's value goes out as it came, number or text.
    return isMore ? this.state.list.at(-1)?.created : undefined;
  }

  protected getTitle(item: Item, index: number) {
    // At index 0 there is no row before, so `dayTitle` has nothing to compare with and gives a
    // heading.
    return dayTitle(item, this.state.list[index - 1]);
  }

  protected renderTipView(text: string, color: string) {
    return (
      <View style={[commonStyles.row, styles.tip]}>
        <Info size={14} color={color} />
        <Text style={[styles.tipText, { color }]}>{text}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  tip: { gap: 6, paddingHorizontal: pageMargin2, paddingVertical: 9, backgroundColor: colors.accentPale },
  tipText: { flex: 1, fontSize: 12 },
});
