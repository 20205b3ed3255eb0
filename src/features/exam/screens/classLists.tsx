/*
 * Holds the paged class lists of the classroom, which differ in their filter, header and spacing.
 * The base class merges the filter from getParams with the offset, requests the page and draws
 * each row as a ClassItem. Subclasses take their filter from props when embedded in a tab, or from
 * the navigation parameters when they are screens.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import type { Row } from '@/components/uiKit';
import { getClassListAPI, type ClassListQuery } from '../classroomApi';
import { ClassItem } from '../components/ClassItem';
import { ClassroomBar } from '../components/ClassroomBar';
import type { TattooClass } from '../types';

/** A paged list of the classes that `getParams` selects. */
export abstract class BaseClassListScreen<
  Route extends RouteName,
  Props extends object = object,
> extends OpenEndedListScreen<Route, TattooClass, object, Props> {
  /**
   * Called anew for each page, so it must keep giving the same filter while a list grows, or pages
   * of different lists would mix.
   */
  abstract getParams(): ClassListQuery;

  override getDataByApi(isMore: boolean, offset: number) {
    // The first page sends no index; with three rows held, the next sends 3.
    return getClassListAPI({ ...this.getParams(), index: isMore ? offset : undefined });
  }

  override flatListStyle(): StyleProp<ViewStyle> {
    return styles.list;
  }

  override renderItem = ({ item }: Row<TattooClass>) => <ClassItem data={item} />;
}

/** One category's page of the classroom home. */
export class ClassCateTabList extends BaseClassListScreen<never, { categoryId: string }> {
  override getParams() {
    return { categoryId: this.props.categoryId };
  }

  override renderHeader() {
    return null;
  }
}

export class CateClassListScreen extends BaseClassListScreen<'CateClassList'> {
  override getParams() {
    return { categoryId: this.navigationParams.categoryId };
  }

  override renderHeader() {
    return <ClassroomBar title={this.navigationParams.name} />;
  }
}

export class TeacherClassListScreen extends BaseClassListScreen<'TeacherClassList'> {
  override getParams() {
    return { teacherId: this.navigationParams.teacherId };
  }

  override renderHeader() {
    return <ClassroomBar title={this.navigationParams.name} />;
  }

  /**
   * Replaces the base style, so the 20 of top margin does not apply here.
   */
  override flatListStyle() {
    return styles.flush;
  }
}

const styles = StyleSheet.create({
  list: { marginTop: 20 },
  flush: { paddingTop: 10 },
});
