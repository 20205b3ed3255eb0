/*
 * Lists entries under day headings and pages both ways: reaching the end asks for entries after
 * the last one held, and pulling down asks for those before the first. `getDataByApi` picks the
 * request, and the two success handlers join the answer to the held sections at the matching end.
 * An edit elsewhere marks the list as outdated, and the next refresh then replaces it. Subclasses
 * change the request, or the paging as a whole.
 */
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { RouteName } from '@/app/navigation/routeParams';
import type { ListPatch } from '@/components/screens/PagedScreen';
import { colors, commonStyles, pageBgColor } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, SectionListScreen, Text, type Row } from '@/components/uiKit';
import { getScheduleAllAPI, type DaySection, type DaySectionsBody, type ScheduleEntry } from '../api';
import { joinSections } from './joinSections';
import { ScheduleRow, ScheduleSectionHeader } from './scheduleRows';

/**
 * The `action` of a request: the side of the given time on which entries are wanted.
 */
const BEFORE = 1;
const AFTER = 2;

/** Entries by day, from now on. Pulling down adds earlier ones. */
export class AllScheduleScreen<Route extends RouteName = 'AllSchedule'> extends SectionListScreen<
  Route,
  DaySection
> {
  /** An entry has changed, so the days that are held give way to the next answer. */
  private isOutdated = false;

  override onMount() {
    this.listen('editSchedule', () => {
      // Set before the reload, which would otherwise be taken for a pull and ask for earlier
      // entries.
      this.isOutdated = true;
      this.reInit();
    });
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title="所有日程"
        rightTitle="筛选"
        rightTitleStyle={styles.filter}
        rightEvent={this._onFilter}
      />
    );
  }

  override getDataByApi(isMore: boolean) {
    const { list } = this.state;
    if (list.length === 0 || (this.isOutdated && !isMore)) return this.requestEntries(AFTER);
    // With entries from 10:01 to 10:20 held, reaching the end sends AFTER with 10:20, and a pull
    // sends BEFORE with 10:01.
    return isMore
      ? this.requestEntries(AFTER, list.at(-1)?.data.at(-1)?.time)
      : this.requestEntries(BEFORE, list[0]?.data[0]?.time);
  }

  override onRefreshSuccess({ data = [], hasMore, listCount }: DaySectionsBody): ListPatch<DaySection> {
    const held = this.state;
    if (held.list.length === 0 || this.isOutdated) {
      // Cleared only once an answer has come, so if the reload fails, the next pull still replaces
      // the list.
      this.isOutdated = false;
      return { list: data, hasMore: !!hasMore, listCount };
    }
    // A page of earlier entries says nothing about later ones.
    return {
      list: joinSections(data, held.list),
      hasMore: held.hasMore,
      listCount: held.listCount + listCount,
    };
  }

  override onLoadMoreSuccess({ data = [], hasMore, listCount }: DaySectionsBody): ListPatch<DaySection> {
    const held = this.state;
    // This page extends the later end, so here its own `hasMore` counts.
    return { list: joinSections(held.list, data), hasMore: !!hasMore, listCount: held.listCount + listCount };
  }

  override getEmptyText() {
    return '还没有日程';
  }

  override _getSeparatorHeight() {
    return 1;
  }

  override sectionListStyle() {
    return styles.list;
  }

  override _getHeaderComponent() {
    return (
      <View style={[commonStyles.row, styles.hint]}>
        <RotateCw size={12} color={colors.muted} />
        <Text style={styles.hintText}>下拉查看已过期日程</Text>
      </View>
    );
  }

  override renderListFooter() {
    // The notice for an empty list stands in the footer, below the pull-down hint, unless the base
    // class has a footer of its own to show.
    return super.renderListFooter() ?? this.renderEmpty();
  }

  override _renderSectionHeader({ section }: { section: DaySection }) {
    return <ScheduleSectionHeader title={section.title} />;
  }

  /**
   * A property, so a subclass must also assign a property to change the row; a method would be
   * hidden by this one.
   */
  override renderItem = ({ item }: Row<ScheduleEntry>) => <ScheduleRow item={item} isSection canEdit />;

  /**
   * Subclasses override this to ask another source while they keep the paging by time.
   */
  protected requestEntries(action: number, time?: number) {
    return getScheduleAllAPI(action, time);
  }

  /**
   * `isFilter` makes the chooser open the chosen person's schedule instead of returning a choice.
   */
  private readonly _onFilter = () => navigation.push('ChoiceClerk', { isAssign: false, isFilter: true });
}

const styles = StyleSheet.create({
  filter: { color: colors.ink },
  list: { backgroundColor: pageBgColor },
  hint: { justifyContent: 'center', gap: 5, paddingTop: 12, paddingBottom: 2 },
  hintText: { fontSize: 12, color: colors.muted },
});
