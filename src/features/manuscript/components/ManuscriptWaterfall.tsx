import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { pictureHeight } from '@/app/pictureSize';
import type { Manuscript } from '@/app/records/manuscript';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { ListWaterFallScreen, type Row } from '@/components/uiKit';
import { ManuscriptResult } from './ManuscriptResult';

const WIDTH = (windowWidth - 37) / 2;
export const CELL_GAP = 9;

const heightOf = ({ image_urls }: Manuscript) => pictureHeight(image_urls?.[0], WIDTH);

function ManuscriptPictureCell({ item, style }: { item: Manuscript; style: StyleProp<ImageStyle> }) {
  return <ManuscriptResult manuscript={item} width={WIDTH} height={heightOf(item)} style={style} />;
}

/** Manuscripts as two columns of bare covers, laid out from the sizes in their addresses. */
export abstract class ManuscriptWaterfall<
  Route extends RouteName = never,
  State extends object = object,
  Props extends object = object,
> extends ListWaterFallScreen<Route, Manuscript, State, Props> {
  cellStyle(): StyleProp<ImageStyle> {
    return styles.cell;
  }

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
    return heightOf(item) + CELL_GAP;
  }

  override renderItem = ({ item }: Row<Manuscript>) => (
    <ManuscriptPictureCell item={item} style={this.cellStyle()} />
  );
}

const styles = StyleSheet.create({
  cell: { borderRadius: 8, borderWidth: StyleSheet.hairlineWidth, borderColor: colors.mist },
});
