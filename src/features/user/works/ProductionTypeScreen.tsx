import { StyleSheet, View } from 'react-native';
import { getTagCategoryList, type ProductTagCategory } from '@/app/api/products';
import type { Envelope } from '@/app/http/response';
import { colors, pageMargin2 } from '@/components/styles';
import { Body, Chip, CommonWithoutBottomLineNavBar, Grid, InitScreen, Text } from '@/components/uiKit';
import { openWorksByTag } from './openWorksByTag';

interface State {
  categories?: ProductTagCategory[];
}

/** The tags of one user's works, by category. */
export class ProductionTypeScreen extends InitScreen<'ProductionType', State> {
  override onMount() {
    this.listen('productChanged', this.reInit);
  }

  override getDataByApi() {
    return getTagCategoryList({ userId: this.navigationParams.userId });
  }

  override onRefreshSuccess({ data }: Envelope<ProductTagCategory[]>) {
    return { categories: Array.isArray(data) ? data : [] };
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="作品分类" />;
  }

  override renderSuccessBody() {
    const { userId } = this.navigationParams;
    return (
      <Body contentContainerStyle={styles.body}>
        {this.state.categories?.map(({ title, list }, index) => (
          <View key={index}>
            <Text style={styles.title}>{title}</Text>
            <Grid style={styles.chips}>
              {list?.map(({ tag, num }, place) => (
                <Chip key={place} text={tag} count={num} onPress={() => openWorksByTag(userId, tag)} />
              ))}
            </Grid>
          </View>
        ))}
      </Body>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  body: { gap: 28, padding: pageMargin2 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  chips: { marginTop: 14, gap: 10 },
});
