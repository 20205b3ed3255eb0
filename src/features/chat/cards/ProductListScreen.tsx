/*
 * Lists the owner's works with a tick on each row and sends the ticked ones to the host's chat
 * together. A tap toggles a work in `selectedList`, which decides both the ticks and what the
 * button in the header sends. Sending goes through `handOver`, which also closes the screen.
 */
import { StyleSheet } from 'react-native';
import { HXUtils } from '@/app/host/HXUtils';
import type { Product } from '@/app/records/product';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { BlackCommonNavBar, ListScreen, NetImage, Text, Touchable, type Row } from '@/components/uiKit';
import { RoundTick } from '@/components/widgets/ticks';
import { getHxProductsAPI } from '../cardApi';
import { handOver } from './handOver';

interface State {
  /** In the order in which they were chosen. */
  selectedList: Product[];
}

/** Picks some of the user's own works for the host's chat. */
export class ProductListScreen extends ListScreen<'ProductList', Product, State> {
  override getInitState(): State {
    return { selectedList: [] };
  }

  override renderHeader() {
    // The state is read when the button is tapped, so the choice is the current one. After the
    // first tap `nav.isGone` stops a second sending.
    const send = () => handOver(this.nav, () => HXUtils.sendProducts(this.state.selectedList));
    return (
      <BlackCommonNavBar
        back
        title={`${this.ownerInfo.nickname ?? ''}的作品`}
        rightText="发送"
        issue={send}
      />
    );
  }

  override getDataByApi(isMore: boolean, offset: number) {
    // Without an index the request is for the first page; a further page starts at the offset.
    return getHxProductsAPI({ userId: this.ownerInfo.userId, index: isMore ? offset : undefined });
  }

  override getEmptyText() {
    return '您还未上传作品';
  }

  override _getSeparatorHeight() {
    return 1;
  }

  override renderItem = ({ item, index }: Row<Product>) => {
    // Works are compared by `_id`, so a tick survives a reload that brings new objects for the
    // same works.
    const isChosen = this.state.selectedList.some(({ _id }) => _id === item._id);
    return (
      <Touchable
        accessibilityRole="checkbox"
        aria-checked={isChosen}
        style={[commonStyles.row, styles.row, index === 0 && styles.first]}
        onPress={() => this.toggle(item)}
      >
        <RoundTick ticked={isChosen} />
        <NetImage source={item.images?.[0]} style={styles.picture} />
        <Text numberOfLines={3} style={styles.title}>
          {item.title}
        </Text>
      </Touchable>
    );
  };

  private toggle(work: Product) {
    this.setState(({ selectedList }) => {
      // Removing first tells the two cases apart. With 丙 and 乙 chosen, a tap on 乙 leaves one of
      // two, so the shorter list is kept; a tap on 甲 leaves both, so 甲 is added at the end.
      const others = selectedList.filter(({ _id }) => _id !== work._id);
      return { selectedList: others.length < selectedList.length ? others : [...others, work] };
    });
  }
}

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: pageMargin2, paddingVertical: 10, backgroundColor: colors.white },
  first: { marginTop: 8 },
  picture: { width: 80, height: 80, borderRadius: 6, backgroundColor: colors.ground },
  title: { flex: 1, fontSize: 15, lineHeight: 21, color: colors.ink },
});
