/*
 * Shows the manuscript categories in titled groups as the suggestions of a search screen. The
 * groups are requested on mount and kept in state, from which `renderSuggestions` draws them. A
 * tap on a category opens `MSCatalogueTwice` with its name.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Grid, Text, Touchable } from '@/components/uiKit';
import { getSearchCategoryListAPI } from '../listApi';
import type { ManuscriptCategoryGroup } from '../types';
import { ManuscriptSearchBase, type SearchState } from './ManuscriptSearchBase';

interface State extends SearchState {
  /**
   * Undefined until a usable answer arrives, and for as long as none does; no group is drawn then.
   */
  hotTypeList?: ManuscriptCategoryGroup[];
}

/**
 * Compared with the group's title as received; a title worded differently only loses the special
 * colour.
 */
const HOT_GROUP = '热门分类';

export class MSCatalogueScreen extends ManuscriptSearchBase<'MSCatalogue', State> {
  override onMount() {
    // The array check protects `map` in `renderSuggestions`, which would throw on a body of
    // another shape. A failed request changes no state.
    void getSearchCategoryListAPI().then(
      ({ isOk, data: { data } }) => isOk && Array.isArray(data) && this.setState({ hotTypeList: data }),
    );
  }

  override getListFooterNoMoreText() {
    return '';
  }

  override renderSuggestions() {
    return (
      <View style={styles.groups}>
        {this.state.hotTypeList?.map((group, index) => (
          <CategoryGroup key={index} {...group} />
        ))}
      </View>
    );
  }
}

/**
 * A group may come without a list and then shows only its heading. The category's title is renamed
 * to `name` because the group's own `title` is in scope.
 */
function CategoryGroup({ title, list }: ManuscriptCategoryGroup) {
  return (
    <View>
      <Text style={[styles.heading, title === HOT_GROUP && styles.hotHeading]}>{title}</Text>
      <Grid>
        {list?.map(({ title: name, recommend }, index) => (
          <Touchable
            key={index}
            style={[commonStyles.center, styles.pill]}
            onPress={() => navigation.push('MSCatalogueTwice', { name })}
          >
            <Text style={[styles.name, !!recommend && styles.hotName]}>{name}</Text>
          </Touchable>
        ))}
      </Grid>
    </View>
  );
}

/**
 * On a window 375 wide, `minWidth` is trunc(305 / 5) = 61. Five such pills with their margins and
 * the side padding of `groups` take 305 + 50 + 20 = 375. Longer names widen their pill.
 */
const styles = StyleSheet.create({
  groups: { gap: 14, paddingTop: 14, paddingBottom: 50, paddingHorizontal: 10 },
  heading: { marginBottom: 14, marginLeft: 5, fontSize: 16, fontWeight: '600', color: colors.ink },
  hotHeading: { color: colors.accentDeep },
  pill: {
    minWidth: Math.trunc((windowWidth - 70) / 5),
    height: 30,
    marginHorizontal: 5,
    marginBottom: 12,
    paddingHorizontal: 17,
    borderRadius: 15,
    backgroundColor: colors.ground,
  },
  name: { fontSize: 13, color: colors.ink },
  hotName: { color: colors.red },
});
