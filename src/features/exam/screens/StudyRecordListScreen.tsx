/*
 * Shows a user's study records under date headings, one section for each run of neighbouring
 * records from the same day. A refresh asks from 0 and a further page asks from the listCount in
 * state. Both answers go through withRecords, which rebuilds the sections and returns the next
 * state.
 */
import { sentLength } from '@/app/http/encoding';
import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import { dateStrFormat, isSameDate } from '@/components/dateFormat';
import { SectionListScreen, type Row } from '@/components/uiKit';
import { getStudyRecordListAPI } from '../classroomApi';
import { ClassItem } from '../components/ClassItem';
import { ClassroomBar } from '../components/ClassroomBar';
import { ClassroomTitle } from '../components/ClassroomTitle';
import type { ClassStudyRecord } from '../types';

type Day = { title?: string; data: ClassStudyRecord[] };
type Page = Envelope<Listed<ClassStudyRecord>>;

/** The days held with a page's rows added. Only neighbours are grouped, so the server's order stays. */
function withRecords(held: Day[], heldCount: number, { data, hasMore = false }: Page) {
  // A page without data or list counts as empty, so the sections already held survive it.
  const page = data?.list ?? [];
  // Flattening the held days and grouping again lets a page that opens on the last held day join
  // that section.
  const records = [...held.flatMap((day) => day.data), ...page];
  const list: Day[] = [];
  for (const record of records) {
    const last = list.at(-1);
    // Days running 5, 5, 4, 5 give three sections, since a record is compared with the last
    // section alone.
    if (last && isSameDate(last.title, record.created)) last.data.push(record);
    else list.push({ title: record.created, data: [record] });
  }
  return { list, listCount: heldCount + sentLength(page), hasMore };
}

export class StudyRecordListScreen extends SectionListScreen<'StudyRecordList', Day> {
  override renderHeader() {
    return <ClassroomBar title="学习记录" />;
  }

  override getDataByApi(isMore?: boolean) {
    return getStudyRecordListAPI(isMore ? this.state.listCount : 0);
  }

  override onRefreshSuccess(page: Page) {
    return withRecords([], 0, page);
  }

  override onLoadMoreSuccess(page: Page) {
    return withRecords(this.state.list, this.state.listCount, page);
  }

  override _renderSectionHeader({ section }: { section: Day }) {
    return <ClassroomTitle>{dateStrFormat(section.title, 'YYYY年 MM月DD日')}</ClassroomTitle>;
  }

  override renderItem = ({ item }: Row<ClassStudyRecord>) => (
    <ClassItem data={item} btnTitle="立即学习" needShowVisit={false} />
  );
}
