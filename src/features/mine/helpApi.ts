import { appHttp } from '@/app/http/clients';
import { mapPayload } from '@/app/http/mapPayload';

export interface FaqEntry {
  /** The question. */
  name?: string;
  /** The page with its answer. */
  url?: string;
  /** The questions one level deeper. */
  subList?: FaqEntry[];
  /** Its group's title. */
  title?: string;
}

interface FaqGroup {
  title?: string;
  list?: FaqEntry[];
}

export interface FaqSection extends FaqGroup {
  key?: string;
  data: FaqEntry[];
}

function toSection(group: FaqGroup): FaqSection {
  const list = (group.list ?? []).map((entry) => ({ ...entry, title: group.title }));
  return { ...group, list, key: group.title, data: list };
}

/** The help centre's questions, as list sections. The groups may arrive as a list or keyed in a record. */
export const getCommonProblemAPI = () =>
  mapPayload(appHttp.get<FaqGroup[] | Record<string, FaqGroup>>('new/app/common/problem'), (groups) =>
    Object.values(groups).map(toSection),
  );
