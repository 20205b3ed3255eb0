/*
 * Shows a list of picture addresses in two columns, and a tap opens the picture in the viewer. No
 * request is made: the list is copied from the route into state, and getDataByApi wraps it as a
 * successful response for ListScreen.
 */
import { StyleSheet } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { localSuccess } from '@/app/http/response';
import { scaled, windowWidth } from '@/components/metrics';
import { CommonWithoutBottomLineNavBar, ListScreen, NetImage, Touchable, type Row } from '@/components/uiKit';

/**
 * The viewer gets a list of one, hence index 0 whatever the picture's place in the grid.
 */
function WinningEntryItem({ item, index }: Row<string>) {
  return (
    <Touchable
      accessibilityLabel={`第${index + 1}件获奖作品`}
      activeOpacity={0.8}
      style={[styles.entry, { marginLeft: index % 2 ? 7 : 15 }]}
      onPress={() => showImageViewer({ imageUrls: [item], index: 0, showCover: false })}
    >
      <NetImage source={item} style={styles.picture} />
    </Touchable>
  );
}

/** A tattooist's prize-winning pictures, all of which come with the route. */
export class WinningEntriesScreen extends ListScreen<'WinningEntries', string, { list: string[] }> {
  override getInitState() {
    const { list } = this.navigationParams;
    // Anything but an array in the route becomes an empty list.
    return { list: Array.isArray(list) ? list : [] };
  }

  override needInit() {
    return false;
  }

  override getDataByApi() {
    return Promise.resolve(localSuccess(this.state.list));
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="获奖作品" />;
  }

  override renderNumColumns() {
    return 2;
  }

  override getListProps() {
    return { contentContainerStyle: styles.grid };
  }

  override renderItem = ({ item, index }: Row<string>) => <WinningEntryItem item={item} index={index} />;
}

/**
 * The 37 is made up of 15 at the left, 7 between and 15 at the right: a window of 375 gives
 * pictures 169 wide.
 */
const styles = StyleSheet.create({
  grid: { paddingTop: 10 },
  entry: { marginBottom: 5 },
  picture: { width: (windowWidth - 37) / 2, height: scaled(230), borderRadius: 2 },
});
