/*
 * Lists the gallery's search categories as titled groups of chips, with a search bar above. The
 * answer to `getDataByApi` goes through `onRefreshSuccess` into `groups`, which
 * `renderSuccessBody` draws. A chip and a typed word both end in `search`, which pushes the result
 * screen.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { getGallerySearchTagListAPI, type GalleryCategoryGroup } from '@/app/api/gallery';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Chip, Grid, InitScreen, Text } from '@/components/uiKit';
import { GallerySearchHeader } from './GallerySearchHeader';

type State = { groups: GalleryCategoryGroup[] };

/**
 * Compared with the title in the server's answer; a group titled in any other way gets the plain
 * heading.
 */
const HOT_GROUP = '热门分类';

const search = (searchContent = '') => navigation.push('GallerySearchResult', { searchContent });

export class GalleryCateScreen extends InitScreen<'GalleryCate', State> {
  override getInitState(): State {
    return { groups: [] };
  }

  override getDataByApi() {
    return getGallerySearchTagListAPI();
  }

  override onRefreshSuccess({ data }: Envelope<GalleryCategoryGroup[]>) {
    // Anything but an array becomes no groups, because `renderSuccessBody` calls `map` on the
    // value.
    return { groups: Array.isArray(data) ? data : [] };
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <GallerySearchHeader onSearch={search} />;
  }

  /**
   * With the keyboard up, `handled` lets a chip take the first tap; by default that tap would only
   * close the keyboard.
   */
  override renderSuccessBody() {
    return (
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.groups}>
        {this.state.groups.map((group, index) => (
          <CategoryGroup key={index} {...group} />
        ))}
      </ScrollView>
    );
  }
}

/**
 * A group without a `list` still shows its heading.
 */
function CategoryGroup({ title, list }: GalleryCategoryGroup) {
  return (
    <View>
      <Text style={[styles.heading, title === HOT_GROUP && styles.hotHeading]}>{title}</Text>
      <Grid style={styles.chips}>
        {list?.map((category, index) => (
          <Chip
            key={index}
            text={category.title}
            style={styles.chip}
            onPress={() => search(category.title)}
          />
        ))}
      </Grid>
    </View>
  );
}

/**
 * At a window width of 375 a chip is at least trunc(305 / 5) = 61 wide. Five of them, four gaps of
 * 9.5 and the padding of 30 make 373, so they fit side by side.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  groups: { gap: 28, padding: 15, paddingBottom: 40 },
  heading: { marginBottom: 14, fontSize: 16, fontWeight: 'bold', color: colors.black },
  hotHeading: { color: colors.accent },
  chips: { rowGap: 12, columnGap: 9.5 },
  chip: { minWidth: Math.trunc((windowWidth - 70) / 5), paddingHorizontal: 3 },
});
