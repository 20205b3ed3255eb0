import { splitTags } from '@/app/lists';

/** The groups with fixed tags to choose from. */
export const OFFERED_GROUPS = [
  {
    key: 'partTags',
    title: '部位',
    limit: 2,
    tags: ['颈部', '肩部', '胸部', '腹部', '腰部', '背部', '手臂', '腿部', '手部', '脚部'],
  },
  {
    key: 'styleTags',
    title: '风格',
    limit: 2,
    // prettier-ignore
    tags: ['老传统', '新传统', '欧美写实', '花体字', 'Old School', 'New School', '图腾', '点刺', '水彩', '水墨', '几何'],
  },
] satisfies TagGroup[];

/** The user types these. */
export const ELEMENT_GROUP: TagGroup = { key: 'elementTags', title: '元素', limit: 3, tags: [] };

export interface TagGroup {
  key: keyof TagChoice;
  title: string;
  limit: number;
  tags: string[];
}

export type TagChoice = Record<'partTags' | 'styleTags' | 'elementTags', string[]>;

/** Only the first ":" ends the key: an element may hold more of them. */
function readGroup(text: string) {
  const colon = text.indexOf(':');
  return splitTags(text.slice(colon + 1)).map((tag) => ({ key: text.slice(0, Math.max(colon, 0)), tag }));
}

/** Sorts a work's tags into their groups. Whatever a group does not offer counts as an element. */
export function readTags(tagsStr?: string, titleWithTagsStr?: string): TagChoice {
  const entries: { key?: string; tag: string }[] = titleWithTagsStr
    ? titleWithTagsStr.split('##').flatMap(readGroup)
    : splitTags(tagsStr).map((tag) => ({ tag }));

  const choice: TagChoice = { partTags: [], styleTags: [], elementTags: [] };
  for (const { key, tag } of entries) {
    const offering = OFFERED_GROUPS.find(
      (group) => (key ?? group.key) === group.key && group.tags.includes(tag),
    );
    choice[(offering ?? ELEMENT_GROUP).key].push(tag);
  }
  return choice;
}

export function writeTags(choice: TagChoice) {
  const keys = [...OFFERED_GROUPS, ELEMENT_GROUP]
    .map(({ key }) => key)
    .filter((key) => choice[key].length > 0);
  return {
    tagsStr: keys.flatMap((key) => choice[key]).join('#'),
    titleWithTagsStr: keys.map((key) => `${key}:${choice[key].join('#')}`).join('##'),
  };
}
