import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { pictureHeight } from '@/app/pictureSize';
import type { Manuscript } from '@/app/records/manuscript';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { ListWaterFallScreen, NoResults, type Row } from '@/components/uiKit';
import { ManuscriptResult } from './ManuscriptResult';

const WIDTH = (windowWidth - 37) / 2;
const GAP = 9;

const heightOf = ({ image_urls }: Manuscript) => pictureHeight(image_urls?.[0], WIDTH);

/** The manuscripts that a search has found, as a waterfall of bare pictures inside another screen. */
export abstract class ManuscriptResultsScreen<Props extends object> extends ListWaterFallScreen<
  never,
  Manuscript,
  object,
  Props
> {
  override renderNumColumns() {
    return 2;
  }

  override preferColumnWidth() {
    return WIDTH;
  }

  override sideInset() {
    return 9.5;
  }

  override heightForItem(item: Manuscript) {
    return heightOf(item) + GAP;
  }

  override rootStyle() {
    return styles.white;
  }

  override flatListStyle(): StyleProp<ViewStyle> {
    return styles.white;
  }

  override renderHeader() {
    return null;
  }

  override renderEmpty() {
    return <NoResults />;
  }

  override renderItem = ({ item }: Row<Manuscript>) => (
    <ManuscriptResult manuscript={item} width={WIDTH} height={heightOf(item)} style={styles.picture} />
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  picture: { borderRadius: 4 },
});
