import { StyleSheet } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import type { Manuscript } from '@/app/records/manuscript';
import { ListScreen, type Row } from '@/components/uiKit';
import { ManuscriptCard } from '../components/ManuscriptCard';

/** Manuscripts as two columns of cards. */
export abstract class ManuscriptCardList<Route extends RouteName> extends ListScreen<Route, Manuscript> {
  override renderNumColumns() {
    return 2;
  }

  override getListProps() {
    return { columnWrapperStyle: styles.row };
  }

  override rowHeight() {
    return 250;
  }

  override renderItem = ({ item, index }: Row<Manuscript>) => <ManuscriptCard data={item} index={index} />;
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between' },
});
